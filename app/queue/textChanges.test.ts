/*
 * Checks how one person's edits to a shared text are laid over what colleagues have made of it
 * meanwhile. Small tables fix the outcome of single merges and of repeated sends, and seeded
 * random stories then look for cases that nobody listed. `findTextChange` makes a change,
 * `joinTextChanges` adds later ones to it, and `applyTextChange` may then meet a text that holds
 * part of it already.
 */
import { dice } from '../../tests/support/story/dice';
import { editNotes, notesIn } from '../../tests/support/story/notes';
import {
  applyTextChange,
  findTextChange,
  joinTextChanges,
  lostText,
  type TextChange,
} from './textChanges';

/** Each letter is a line, and each dot a blank one. */
const text = (letters: string) => [...letters.replaceAll('.', ' ')].join('\n').replaceAll(' ', '');

// The columns are the back end's text, what she found, what she left and the result. In the first
// row both add below a, and the colleague's line stays on top: a, c, b.
test.each([
  ['both add a line', 'ac', 'a', 'ab', 'acb'],
  ['both write the first', 'c', '', 'b', 'cb'],
  ['both change one line', 'Az', 'az', 'Bz', 'ABz'],
  ['one changes a line, the other adds one below', 'ac', 'a', 'B', 'Bc'],
  ['one changes a line, the other adds one above', 'ca', 'a', 'B', 'cB'],
  ['one takes away what the other changes', 'Az', 'az', 'z', 'Az'],
  ['each takes a line away', 'ac', 'abc', 'bc', 'c'],
  ['one takes all away', 'ac', 'a', '', 'c'],
  ['paragraphs stay whole', 'a.c.z', 'a', 'a.b.z', 'a.c.z.b.z'],
])('%s', (_, there, seen, left, expected) => {
  const change = findTextChange(text(seen), text(left));
  expect(applyTextChange(text(there), change)).toBe(text(expected));
});

test.each([
  ['a blank line', 'az', ['a.z']],
  ['a line moved across a blank one', '.b', ['b.']],
  ['a blank line and then more', 'a', ['a.', 'a.b']],
])('%s is there once, although the answer was lost', (_, seen, versions) => {
  const all = [seen, ...versions].map(text);
  const changes = versions.map((__, i) => findTextChange(all[i]!, all[i + 1]!));
  const sent = applyTextChange(all[0]!, changes[0]!);
  // The joined change keeps the version in between. In the last row the sent text matches that
  // version, which becomes the base; measured from a alone, the blank line would come twice.
  expect(applyTextChange(sent, changes.reduce(joinTextChanges))).toBe(all.at(-1));
});

test('of two who write at random nobody loses a line or has it twice, though answers get lost', () => {
  for (let seed = 1; seed <= 2000; seed++) {
    const chance = dice(seed);
    let [there, shown] = ['', ''];
    let hers: string[] = [];
    let theirs: string[] = [];
    let waiting: TextChange | undefined;
    const send = () => {
      if (waiting) there = applyTextChange(there, waiting);
    };
    for (let step = 0; step < 10; step++) {
      switch (chance.pick(['she writes', 'she writes', 'they write', 'answered', 'lost'])) {
        case 'she writes': {
          const { notes, own } = editNotes(shown, hers, `hers ${step}`, chance);
          const change = findTextChange(shown, notes);
          waiting = waiting ? joinTextChanges(waiting, change) : change;
          [shown, hers] = [notes, own];
          break;
        }
        case 'they write':
          ({ notes: there, own: theirs } = editNotes(there, theirs, `theirs ${step}`, chance));
          break;
        case 'answered':
          send();
          [shown, waiting] = [there, undefined];
          break;
        // The back end has the change now, but `waiting` stays, so the next send lays it over a
        // text that holds it already.
        default:
          send();
      }
    }
    send();
    expect([seed, notesIn(there)]).toEqual([seed, [...hers, ...theirs].sort()]);
  }
});

test('a line that she has replaced since goes again where a colleague has put it back', () => {
  const change = { edits: [[text('a'), text('ab'), text('aB')]] } satisfies TextChange;
  const again = lostText(text('abc'), change)!;
  // Her b became B, so b counts as removed and B as missing. The merge gives a, c, B, hence the
  // comparison by notes and not by order.
  expect(notesIn(applyTextChange(text('abc'), again))).toEqual(notesIn(text('aBc')));
});

test.each([
  ['she sets it back', 'Leak!', ['Leak?', 'Leak!', 'Leak?'], 'Leak?'],
  ['a colleague writes below', 'Leak\nOil', ['', 'Leak', 'Leak!'], 'Leak!\nOil'],
] as const)(
  'a sign that she changes after a lost answer counts: %s',
  (_, there, edit, expected) => {
    expect(applyTextChange(there, { edits: [[...edit]] })).toBe(expected);
  },
);
