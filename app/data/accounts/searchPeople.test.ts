import { peopleSearch } from './searchPeople';

it.each([
  ['jurgen mul', 'Jürgen', 'Müller'],
  ['Müller, Jürgen', 'Jürgen', 'Müller'],
  ['田中裕樹', '裕樹', '田中'],
  ['김민준', '민준', '김'],
])('"%s" is %s %s', (terms, displayname, familyname) => {
  const isFound = peopleSearch.containing(terms);
  expect(isFound({ displayname, familyname, email: 'a@example.com' })).toBe(true);
});
