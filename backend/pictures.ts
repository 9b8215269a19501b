// Sample photos, drawn when they are first asked for: no picture has to be kept in the repository.
import { crc32, deflateSync } from 'node:zlib';

const WIDTH = 480;
const HEIGHT = 360;

/** A small landscape as a PNG file; each number has colours of its own. */
export function drawPicture(number: number): Uint8Array<ArrayBuffer> {
  const [sky, hill] = [colour(number * 47), colour(number * 47 + 160)];
  const sun = { x: WIDTH * (0.2 + ((number * 0.23) % 0.6)), y: HEIGHT * 0.3 };
  const rows = Buffer.alloc(HEIGHT * (1 + WIDTH * 3)); // each row starts with its filter, 0
  for (let y = 0, at = 0; y < HEIGHT; y++) {
    at++;
    for (let x = 0; x < WIDTH; x++) {
      const isHill = y > HEIGHT * (0.65 + 0.12 * Math.sin(x / 70 + number));
      const isSun = Math.hypot(x - sun.x, y - sun.y) < 32;
      const light = isSun ? 1.5 : isHill ? 0.7 : 0.8 + (0.4 * y) / HEIGHT;
      for (const part of isHill ? hill : sky) rows[at++] = Math.min(255, part * light);
    }
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(WIDTH, 0);
  header.writeUInt32BE(HEIGHT, 4);
  header.set([8, 2], 8); // 8 bits for each of red, green and blue
  const signature = Buffer.from('\x89PNG\r\n\x1a\n', 'latin1');
  return new Uint8Array(
    Buffer.concat([
      signature,
      chunk('IHDR', header),
      chunk('IDAT', deflateSync(rows)),
      chunk('IEND', Buffer.alloc(0)),
    ]),
  );
}

function colour(hue: number): number[] {
  return [0, 120, 240].map((turn) => 150 + 60 * Math.cos((((hue - turn) % 360) * Math.PI) / 180));
}

function chunk(name: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(name), data]);
  const [size, sum] = [Buffer.alloc(4), Buffer.alloc(4)];
  size.writeUInt32BE(data.length);
  sum.writeUInt32BE(crc32(body));
  return Buffer.concat([size, body, sum]);
}
