import { isRecord } from './isRecord';
import { readsAs } from './readsAs';

/**
 * Whether the back end's copy of something has all that was sent. Texts only have to read the same, as back ends
 * tidy them up. `before` is the copy from before: a text that is still the same as there lacks a changed sign.
 */
export function holds(copy: unknown, sent: unknown, before?: unknown): boolean {
  if (Array.isArray(sent) && sent.length > 0) {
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

/** An id may come back as a record, a record as its id, and an empty text or list as null. */
function plain(value: unknown): unknown {
  if (isRecord(value)) return value._id ?? value.id ?? value;
  return Array.isArray(value) && value.length === 0 ? '' : (value ?? '');
}
