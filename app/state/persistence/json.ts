import { isRecord } from 'app/utils/isRecord';

type Fields = Record<string, unknown>;

const PIECE = 100_000; // characters that are written, sealed and stored at once: a small part of a frame

/** The JSON of a value in plain ASCII: a single umlaut would double the time to decode it at the start. */
export const asciiJson = (value: unknown): string =>
  JSON.stringify(value).replace(
    /[^\0-\x7f]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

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

const DEPTH = 3; // slices, their tables and the records in them are written one by one

/**
 * The JSON of a state in pieces, each made when it is asked for, so that the app goes on in between.
 * Each piece is an object by itself with some of the records, so that reading needs no long text either. Only for
 * a state that nobody changes in place: all pieces have to show the same moment.
 */
export function* jsonPieces(state: object): Generator<string> {
  let texts: string[] = [];
  let length = 0;
  let open: string[] = []; // the slice and the table of the last record
  for (const [path, record] of recordsOf(state, [])) {
    const differs = open.findIndex((name, depth) => name !== path[depth]);
    const shared = differs < 0 ? open.length : differs;
    const start = length > 0 ? `${'}'.repeat(open.length - shared)},` : '{';
    const names = path.slice(shared).map((name) => `${asciiJson(name)}:`);
    const text = `${start}${names.join('{')}${record}`;
    texts.push(text);
    length += text.length;
    open = path.slice(0, -1);
    if (length < PIECE) continue;
    yield texts.join('') + '}'.repeat(open.length + 1);
    [texts, length, open] = [[], 0, []];
  }
  if (length > 0) yield texts.join('') + '}'.repeat(open.length + 1);
}

function* recordsOf(value: object, path: string[]): Generator<[path: string[], json: string]> {
  for (const [key, field] of Object.entries(value)) {
    if (field === undefined || typeof field === 'function') continue;
    const way = [...path, key];
    const holdsRecords = way.length < DEPTH && isRecord(field) && Object.keys(field).length > 0;
    if (holdsRecords) yield* recordsOf(field, way);
    else yield [way, asciiJson(field)];
  }
}

/** The state that these pieces hold; fails when one is something else. */
export function parsePieces(pieces: string[]): Fields {
  const state: Fields = {};
  for (const piece of pieces) {
    const part: unknown = JSON.parse(piece);
    if (!isRecord(part)) throw new Error('The saved state is no record');
    layInto(state, part, DEPTH - 1);
  }
  return state;
}

function layInto(whole: Fields, part: Fields, depth: number): void {
  for (const key in part) {
    const [before, field] = [whole[key], part[key]];
    if (depth > 0 && isRecord(before) && isRecord(field)) layInto(before, field, depth - 1);
    else whole[key] = field;
  }
}
