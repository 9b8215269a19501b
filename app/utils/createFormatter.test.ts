/*
 * Checks that createFormatter writes dates in the given language and in the time zone of the
 * moment.
 */
import { travelTo } from '../../tests/support/timeZone';

import { createFormatter } from './createFormatter';
import { DAY_FORMAT, setDateLanguage } from './dates';

afterAll(() => setDateLanguage('en'));
afterEach(() => jest.restoreAllMocks());

// Date counts months from zero, so the 4 below is May.
it.each([
  ['en', 'May 02, 2027'],
  ['de', '02. Mai 2027'],
  ['zu', 'Mey 02, 2027'], // browsers have none of its months
])('writes a day in the words of %s', (language, expected) => {
  setDateLanguage(language);
  expect(createFormatter(language).formatDate(new Date(2027, 4, 2), DAY_FORMAT)).toBe(expected);
});

it('follows its reader into another time zone', () => {
  const midnightInBerlin = '2027-01-04T23:00:00.000Z';
  travelTo('America/New_York', 300);
  // Kept across the second journey: the changed offset must renew its inner formatter.
  const formatter = createFormatter('en');
  expect(formatter.formatDate(midnightInBerlin, DAY_FORMAT)).toBe('Jan 04, 2027');
  travelTo('Europe/Berlin', -60);
  expect(formatter.formatDate(midnightInBerlin, DAY_FORMAT)).toBe('Jan 05, 2027');
});
