import { containsTerm, searchFuzzily } from './searchFuzzily';

const titles = [
  'A lamp that shows from far away, even at night and in the rain, when the north gate is open',
  'Forklift blocks the way',
  'A course for the people who write C++',
];

it.each([
  ['forklfit', ['Forklift blocks the way']],
  ['NORTH GATE', [titles[0]]],
  ['C++', [titles[2]]],
  ['(', []],
])('%s finds %j', (term, found) => {
  expect(searchFuzzily(titles, term, (title) => title)).toEqual(found);
});

it('puts what holds the term before what is only like it', () => {
  const names = ['Karl Cotti', 'Hans Peter Conti', 'Conti'];
  expect(searchFuzzily(names, 'conti', (name) => name)).toEqual([
    'Conti',
    'Hans Peter Conti',
    'Karl Cotti',
  ]);
});

it('goes by the best of several texts', () => {
  const names = ['Alfred Lang', 'Bernd Albers', 'Lars Berg'].map((name) => [
    name,
    ...name.split(' '),
  ]);
  expect(searchFuzzily(names, 'albrs', (texts) => texts)[0]).toEqual(names[1]);
});

it.each([
  ['istanbul', 'İstanbul'],
  ['IŞIK', 'Montaj ışık hattı'],
  ['İBRAHİM', 'ibrahim@example.com'],
  ['ian', 'Ian'],
  ['conti ', 'Carla Conti'],
])('%s is in %s', (term, text) => {
  expect(containsTerm(term)(text)).toBe(true);
});
