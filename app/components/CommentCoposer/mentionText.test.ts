/*
 * Tests the pure functions behind mentions: typing, choosing a person, finding the keyword, and
 * turning the text into a draft and back.
 */
import {
  caretAfter,
  draftOf,
  edited,
  EMPTY,
  keywordAt,
  mention,
  textOf,
  type MentionText,
} from './mentionText';

/**
 * Blanks, brackets and parentheses in the name would trip code that used it as a pattern or ended
 * it at a blank.
 */
const anna = { id: 'a1', name: 'Anna [QM] (a)' };
const bernd = { id: 'b2', name: 'Bernd' };
const people = [anna, bernd];
const nameOf = (wanted: string) => people.find(({ id }) => id === wanted)!.name;

/** Types the text, choosing "@a" and "@b" from the suggestions. */
function write(text: string): MentionText {
  let value = EMPTY;
  for (const [piece] of text.matchAll(/@a|@b|[^@]+|@/g)) {
    value = edited(value, value.text + piece);
    const person = { '@a': anna, '@b': bernd }[piece];
    if (person) ({ value } = mention(value, value.text.length - 2, value.text.length, person));
  }
  return value;
}

it('names people by their ids in what is sent, and by their names when it comes back', () => {
  const value = write('Ask @aor @b, @a');
  expect(value.text).toBe('Ask @Anna [QM] (a) or @Bernd , @Anna [QM] (a) ');
  const draft = draftOf(value);
  expect(draft).toEqual({ content: 'Ask @a1 or @b2 , @a1', accounts: ['a1', 'b2', 'a1'] });
  // Drafts are compared, not texts, because `draftOf` trims the blank after the last mention.
  expect(draftOf(textOf(draft, nameOf))).toEqual(draft);
});

it.each([
  ['typing before it', 'x @Bernd y', ['b2']],
  ['the same character before it', '@@Bernd y', ['b2']],
  ['typing behind it', '@Bernds y', ['b2']],
  ['a letter less in it', '@Bern y', []],
  ['a letter more in it', '@Beernd y', []],
  ['another text', 'Hello', []],
])('of "@Bernd y", %s leaves the mention or makes it text', (_, text, accounts) => {
  expect(draftOf(edited(write('@by'), text)).accounts).toEqual(accounts);
});

it('one of two equal mentions can be deleted', () => {
  const both = write('@b@b');
  // Both mentions would land at 0: the first is untouched and the second moves from 7 back by 7.
  // The overlap check keeps one.
  expect(edited(both, '@Bernd ').mentions).toEqual([{ ...bernd, start: 0 }]);
});

it.each([
  ['@', ''],
  ['Hello @be', 'be'],
  ['@Anna Al', 'Anna Al'],
  ['@Anna Albers ', undefined],
  ['@ ', undefined],
  ['mail@example', undefined],
  ['@anna@example', 'anna@example'],
  ['@anna and @be', 'be'],
  ['田中さん、@be', 'be'],
  ['@田中さんと＠鈴木', '鈴木'],
  ['@田中　裕', '田中　裕'],
  ['(@be', 'be'],
  ['“@be', 'be'],
  ['Hello', undefined],
])('after %j the suggestions are for %j', (text, keyword) => {
  // Without mentions the pattern alone decides: one blank may belong to a name, so "Anna Al" is
  // searched, but a second blank ends it.
  expect(keywordAt({ text, mentions: [] }, text.length)).toBe(keyword);
});

it('a chosen name is not looked for again; a new one may stand amid the text', () => {
  const value = write('@b');
  expect(keywordAt(value, value.text.length)).toBeUndefined();
  const text = '@be @Bernd ';
  const amid = mention(edited(value, text), 0, 3, anna);
  expect(amid.value.text).toBe('@Anna [QM] (a)  @Bernd ');
  expect(amid.caret).toBe('@Anna [QM] (a) '.length);
  expect(draftOf(amid.value).accounts).toEqual(['a1', 'b2']);
});

// In "aa" to "aaa" both ends match fully; the start is counted first, which leaves nothing for the
// end and puts the caret at 3.
it.each([
  ['ab', 'axb', 2],
  ['ab', 'a', 1],
  ['', 'abc', 3],
  ['aa', 'aaa', 3],
])('from %j to %j the caret is at %i', (before, after, caret) => {
  expect(caretAfter(before, after)).toBe(caret);
});
