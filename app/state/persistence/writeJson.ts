const LONGEST_STRETCH = 8; // milliseconds: half a frame

/**
 * The JSON of a value, written in short stretches between which the app goes on. Only for values that
 * nobody changes in place, such as the state: the text is that of one moment. Characters beyond ASCII
 * are escaped: a single umlaut would double the time that it takes to decode the text at the next start.
 */
export async function writeJson(value: object): Promise<Uint8Array> {
  const encoder = new TextEncoder();
  const pieces: Uint8Array[] = []; // joining texts of this size would take longer than all the rest
  let start = performance.now();
  for (const piece of piecesOf(value, 3)) {
    pieces.push(encoder.encode(toAscii(piece)));
    if (performance.now() - start < LONGEST_STRETCH) continue;
    await new Promise((resolve) => setTimeout(resolve, 0));
    start = performance.now();
  }
  return join(pieces);
}

function join(pieces: Uint8Array[]): Uint8Array {
  const all = new Uint8Array(pieces.reduce((length, piece) => length + piece.length, 0));
  let end = 0;
  for (const piece of pieces) {
    all.set(piece, end);
    end += piece.length;
  }
  return all;
}

/** The JSON of a value that is small enough to be written in one go. */
export const asciiJson = (value: unknown): string => toAscii(JSON.stringify(value));

const BEYOND_ASCII = /[^\0-\x7f]/g;

const toAscii = (json: string) => json.replace(BEYOND_ASCII, escape);

const escape = (character: string) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`;

/** Slices, their tables and the records in them are written one by one, what lies deeper in one go. */
function* piecesOf(value: unknown, depth: number): Generator<string> {
  if (depth === 0 || typeof value !== 'object' || value === null || Array.isArray(value)) {
    yield JSON.stringify(value);
    return;
  }
  let separator = '{';
  for (const [key, field] of Object.entries(value)) {
    if (field === undefined || typeof field === 'function') continue;
    yield `${separator}${JSON.stringify(key)}:`;
    yield* piecesOf(field, depth - 1);
    separator = ',';
  }
  yield separator === '{' ? '{}' : '}';
}
