/*
 * Tests both ways to search: the tolerant one, with its ranking, and the plain test whether a text
 * contains a term. Names go through the ready-made `nameSearch`; one case builds its own search to
 * give each person several texts.
 */
import { nameSearch, searchIn } from './searchFuzzily';

const named = (...names: string[]) => names.map((name) => ({ name }));
const find = (names: string[], term: string) =>
  nameSearch.fuzzily(named(...names), term).map(({ name }) => name);

const titles = [
  'A lamp that shows from far away, even at night and in the rain, when the north gate is open',
  'Forklift blocks the way',
  'A course for the people who write C++',
];

// "north gate" stands some seventy characters into its title, too far for the tolerant search, and
// is found because the title contains it. "C++" and "(" are taken as plain text, not as patterns.
it.each([
  ['forklfit', ['Forklift blocks the way']],
  ['NORTH GATE', [titles[0]]],
  ['C++', [titles[2]]],
  ['(', []],
])('%s finds %j', (term, found) => {
  expect(find(titles, term)).toEqual(found);
});

it('puts what holds the term before what is only like it', () => {
  const names = ['Karl Cotti', 'Hans Peter Conti', 'Conti'];
  expect(find(names, 'conti')).toEqual(['Conti', 'Hans Peter Conti', 'Karl Cotti']);
});

it('goes by the best of several texts', () => {
  const people = named('Alfred Lang', 'Bernd Albers', 'Lars Berg');
  // With the single words as texts of their own, "albrs" is compared with "Albers" alone and not
  // just with the full name.
  const { fuzzily } = searchIn(({ name }: { name: string }) => [name, ...name.split(' ')]);
  expect(fuzzily(people, 'albrs')[0]).toEqual(people[1]);
});

it.each([
  ['istanbul', 'İstanbul'],
  ['IŞIK', 'Montaj ışık hattı'],
  ['İBRAHİM', 'ibrahim@example.com'],
  ['ian', 'Ian'],
  ['conti ', 'Carla Conti'],
  ['jose', 'José'],
  ['JOSÉ', 'Jose\u0301'],
  ['Артем', 'Артём'],
  ['O’Brien', "Sean O'Brien"],
  ['D`Angelo', 'Seán D`Angelo'],
  ['lukasz weiss', 'Łukasz Weiß'],
  ['田中　裕樹', '田中 裕樹'],
  ['ﾀﾅｶ', 'タナカ'],
  ['', ''],
])('%s is in %s', (term, name) => {
  expect(nameSearch.containing(term)({ name })).toBe(true);
});

// Taking accents apart splits these characters too. They are put together again before the
// comparison, or か would be found in が.
it.each([
  ['か', 'が'],
  ['가', '각'],
])('%s is not in %s', (term, name) => {
  expect(nameSearch.containing(term)({ name })).toBe(false);
});
