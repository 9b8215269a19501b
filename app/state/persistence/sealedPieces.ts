import { openText, sealText } from 'app/platform/cipher';

const LENGTH = 4; // bytes before each piece that tell how long it is
const END = '.';

/**
 * Seals texts one by one, each when it is asked for: a long text sealed at once would block the app.
 * Each is bound to its place, and the last one says so, so that none can be moved or cut off.
 */
export function* sealPieces(texts: Iterable<string>, key: string): Generator<Promise<Uint8Array>> {
  let place = 0;
  for (const text of texts) yield sealPiece(text, key, place++);
  yield sealPiece(END, key, place);
}

/** The whole text; fails unless it was sealed like that, with this key. */
export async function openPieces(bytes: Uint8Array, key: string): Promise<string> {
  const texts = await Promise.all(
    [...split(bytes)].map((piece, place) => openText(piece, key, String(place))),
  );
  if (texts.pop() !== END) throw new Error('The end of the text is missing');
  return texts.join('');
}

async function sealPiece(text: string, key: string, place: number): Promise<Uint8Array> {
  const sealed = await sealText(text, key, String(place));
  const piece = new Uint8Array(LENGTH + sealed.length);
  new DataView(piece.buffer).setUint32(0, sealed.length);
  piece.set(sealed, LENGTH);
  return piece;
}

function* split(bytes: Uint8Array): Generator<Uint8Array> {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.length);
  for (let end = 0; end < bytes.length;) {
    const start = end + LENGTH;
    end = start + view.getUint32(start - LENGTH);
    yield bytes.subarray(start, end);
  }
}
