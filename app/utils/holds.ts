import { isRecord } from './isRecord';

/** Whether the back end's copy of something has all that was sent for it. */
export function holds(copy: unknown, sent: unknown): boolean {
  if (Array.isArray(sent)) {
    const isAsLong = Array.isArray(copy) && copy.length === sent.length;
    return isAsLong && sent.every((one, i) => holds(copy[i], one));
  }
  if (!isRecord(sent)) return plain(copy) === plain(sent);
  const fields = Object.entries(sent).filter(([, value]) => value !== undefined);
  return isRecord(copy) && fields.every(([field, value]) => holds(copy[field], value));
}

/** What is sent as an id comes back as a record, and what is sent blank as nothing. */
const plain = (value: unknown) => (isRecord(value) ? (value._id ?? value.id) : value) ?? '';
