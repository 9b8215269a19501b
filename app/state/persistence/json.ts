const PIECE = 100_000; // characters that are written, sealed and stored at once: a small part of a frame

/** The JSON of a value in plain ASCII: a single umlaut would double the time to decode it at the start. */
export const asciiJson = (value: unknown): string =>
  JSON.stringify(value).replace(
    /[^\0-\x7f]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

/**
 * The same in pieces, each made when it is asked for, so that the app goes on in between. Only for
 * values that nobody changes in place, such as the state: the text is that of one moment.
 */
export const jsonPieces = (value: object): Generator<string> => inPieces(textsOf(value, 3));

/** Joins many short texts into a few long ones. */
export function* inPieces(texts: Iterable<string>): Generator<string> {
  let waiting: string[] = [];
  let length = 0;
  for (const text of texts) {
    waiting.push(text);
    length += text.length;
    if (length < PIECE) continue;
    yield waiting.join('');
    [waiting, length] = [[], 0];
  }
  if (length > 0) yield waiting.join('');
}

/** Slices, their tables and the records in them are written one by one, what lies deeper in one go. */
function* textsOf(value: unknown, depth: number): Generator<string> {
  if (depth === 0 || typeof value !== 'object' || value === null || Array.isArray(value)) {
    yield asciiJson(value);
    return;
  }
  let separator = '{';
  for (const [key, field] of Object.entries(value)) {
    if (field === undefined || typeof field === 'function') continue;
    yield `${separator}${asciiJson(key)}:`;
    yield* textsOf(field, depth - 1);
    separator = ',';
  }
  yield separator === '{' ? '{}' : '}';
}
