import { isRecord } from './isRecord';
import { readsAs } from './readsAs';

/**
 * Whether the back end's copy of something has all that was sent for it. A text may read the same and still
 * lack a sign that was changed: then it is as it was `before`, where that is known.
 */
export function holds(copy: unknown, sent: unknown, before?: unknown): boolean {
  if (Array.isArray(sent)) {
    const isAsLong = Array.isArray(copy) && copy.length === sent.length;
    return isAsLong && sent.every((one, i) => holds(copy[i], one, Object(before)[i]));
  }
  if (isRecord(copy) && isRecord(sent)) {
    const fields = Object.entries(sent).filter(([, value]) => value !== undefined);
    return fields.every(([field, value]) => holds(copy[field], value, Object(before)[field]));
  }
  const [there, wanted] = [plain(copy), plain(sent)];
  if (there === wanted) return true;
  const areTexts = typeof there === 'string' && typeof wanted === 'string';
  return areTexts && there !== plain(before) && readsAs(there, wanted);
}

/** What is sent as an id comes back as a record, or the other way round, and what is sent blank as nothing. */
const plain = (value: unknown) =>
  (isRecord(value) ? (value._id ?? value.id ?? value) : value) ?? '';
