/*
 * Pairs a sent text with the copy that a back end kept, and states whether both count as the same.
 */
import { readsAs } from './readsAs';

test.each([
  ['Oil & water ', 'Oil &amp; water', true],
  ['Oil & water', 'Oil &amp;amp; water', true],
  ['It’s “new”', 'It&#x27;s &quot;new&quot;', true],
  ['Öl  läuft aus 👍', 'O\u0308l la\u0308uft aus ????', true],
  ['Öl', '&Ouml;l', true],
  ['Öl', 'Ol', true],
  ['Leak?', 'Leak!', true], // whoever asks has to look whether a sign was changed
  ['15 mm', '1.5 mm', false],
  ['Pump 1-2', 'Pump 12', false],
  ['Pump 1 – 2-3', 'Pump 1 &ndash; 2-3', true],
  ['👍', '&#128077;', true],
  ['👍', '??', true],
  ['–', '-', true],
  ['👍', '👎', false],
  ['👍', '', false],
  ['???', '👍', false],
  ['???', '!!!', false],
  ['漏れ', '??', false],
  ['-', 'Oil', false],
  ['漏れています。', '漏れています', true],
  ['かき', 'がき', false],
  ['ที่นี่', 'ที่นั่น', false],
  ['की', 'का', false],
])('what was sent as "%s" and is kept as "%s" reads the same: %s', (sent, copy, isSame) => {
  // The table names the sent text first, the function takes the copy first. Swapped, the rows with
  // "??" would fail, since question marks may stand for an emoji but not the reverse.
  expect(readsAs(copy, sent)).toBe(isSame);
});
