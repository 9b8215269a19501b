import * as localization from 'expo-localization';
import { createIntl } from 'react-intl';

import { digitsOf, numberIn, plainNumber, withSign } from './digits';

test.each([
  ['en', '', ''],
  ['en', '1,2345', '12345'],
  ['en', '00', '0'],
  ['en', '05', '5'],
  ['en', '12.50', '12'],
  ['en', '$ 1,200.00', '1200'],
  ['de', '1.234,50 €', '1234'],
  ['fr', '12 345,6', '12345'],
  ['en', 'abc', ''],
])('in %s "%s" is "%s"', (locale, text, digits) => {
  expect(digitsOf(text, createIntl({ locale }))).toBe(digits);
});

test.each([
  ['en', '3.5', 3.5],
  ['de', '3,5', 3.5],
  ['de', '-0,25', -0.25],
  ['de', ' 3, ', 3],
  ['de', ',5', 0.5],
  ['de', '3.5', null],
  ['de', '1.000', null],
  ['de', '1,2,3', null],
  ['en', '1,5', null],
  ['en', '0', 0],
  ['en', '', null],
  ['en', '-', null],
  ['en', '.', null],
  ['en', '5e3', null],
])('in %s "%s" stands for %p', (locale, text, number) => {
  expect(numberIn(text, createIntl({ locale }))).toBe(number);
});

test('a number is written as it is read', () => {
  const german = createIntl({ locale: 'de' });
  expect(plainNumber(-12345.678, german)).toBe('-12345,678');
});

test.each([
  [',', '.', '12,', '12', '12.'],
  ['.', ',', '3.', '3', '3,'],
  ['.', '.', '3.', '3', '3.'],
  // What was pasted may group its digits so.
  [',', '.', '1,234', '', '1,234'],
  [',', '.', '12', '12,', '12'],
])('where keys have "%s" and "%s" is read, "%s" after "%s" is "%s"', (key, sign, ...texts) => {
  const [typed, before, result] = texts;
  const phone = localization.getLocales()[0]!;
  jest.spyOn(localization, 'getLocales').mockReturnValue([{ ...phone, decimalSeparator: key }]);
  expect(withSign(sign, typed, before)).toBe(result);
});
