import { openText, sealText } from 'app/platform/cipher';

const LENGTH = 4; // bytes before each piece that tell how long it is

/**
 * Seals texts one by one, each when it is asked for: a long text sealed at once would block the app.
 * Each piece is sealed with its place, and the last one as the last: so none can be moved or cut off unnoticed.
 */
export function* sealPieces(texts: Iterable<string>, key: string): Generator<Promise<Uint8Array>> {
  let place = 0;
  let last = '';
  for (const text of texts) {
    if (last) yield sealPiece(last, key, placeOf(place++));
    last = text;
  }
  yield sealPiece(last, key, placeOf(place, true));
}

/** Opens what `sealPieces` has sealed; fails if the key is another one or any piece was changed. */
export async function openPieces(bytes: Uint8Array, key: string): Promise<string[]> {
  const pieces = [...split(bytes)];
  return Promise.all(
    pieces.map((piece, i) => openText(piece, key, placeOf(i, i === pieces.length - 1))),
  );
}

const placeOf = (place: number, isLast = false) => `${place}${isLast ? ', the last' : ''}`;

async function sealPiece(text: string, key: string, place: string): Promise<Uint8Array> {
  const sealed = await sealText(text, key, place);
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
    if (end > bytes.length) throw new Error('This text was not sealed in pieces, or is cut off');
    yield bytes.subarray(start, end);
  }
}
