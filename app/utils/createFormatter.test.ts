import { createFormatter } from './createFormatter';
import { DAY_FORMAT, setDateLanguage } from './dates';

afterAll(() => setDateLanguage('en'));

it.each([
  ['en', 'May 02, 2027'],
  ['de', '02. Mai 2027'],
  ['zu', 'Mey 02, 2027'], // browsers have none of its months
])('writes a day in the words of %s', (language, expected) => {
  setDateLanguage(language);
  expect(createFormatter(language).formatDate(new Date(2027, 4, 2), DAY_FORMAT)).toBe(expected);
});
