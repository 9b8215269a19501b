import { decodeText } from './decodeText';

const long = 'plain text, '.repeat(1000);

it.each(['', 'a', 'abcde', `${long}é`, `é${long}`, long, 'Größe 5 µm, 日本語 and 🙂'])(
  'gives back text as it was encoded, whatever its length and letters',
  (text) => {
    const bytes = new TextEncoder().encode(text);
    expect(decodeText(bytes)).toBe(text);
    const within = new Uint8Array(bytes.length + 3);
    within.set(bytes, 3);
    expect(decodeText(within.subarray(3))).toBe(text);
  },
);
