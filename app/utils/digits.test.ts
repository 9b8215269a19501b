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
  ['ja', '１，５００．５０', '1500'],
  ['en', '5 m²', '5'],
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
  ['de', '3.5', 3.5],
  ['en', '1,5', 1.5],
  ['de', '1.000', 1000],
  ['en', '1.000', 1],
  ['de', '01.500', 1500],
  ['de', '0.500', 0.5],
  ['en', '1,000', 1000],
  ['en', '0,125', 0.125],
  ['en', '1,2345', 1.2345],
  ['de', '1.000,5', 1000.5],
  ['de', '1,000.5', 1000.5],
  ['en', '1.234.567,5', 1234567.5],
  ['fr', '1 234 567,5', 1234567.5],
  ['en', "1'000.5", 1000.5],
  ['de', '1.000.00', null],
  ['de', '1,000,5', null],
  ['de', '1.000 000', null],
  ['de', '1,2,3', null],
  ['en', '0', 0],
  ['en', '-0', 0],
  ['en', '−5', -5],
  ['en', '- 5.', -5],
  ['en', '5-', null],
  ['ja', '２．５', 2.5],
  ['en', '9'.repeat(400), null],
  ['en', '', null],
  ['en', '-', null],
  ['en', '.', null],
  ['en', '5e3', null],
])('in %s "%s" stands for %p', (locale, text, number) => {
  expect(numberIn(text, createIntl({ locale }))).toBe(number);
});

test.each(['en', 'de', 'fr', 'ru'])('in %s a number is written as it is read', (locale) => {
  const intl = createIntl({ locale });
  expect(plainNumber(-12345.678, intl)).toMatch(/^-12345[.,]678$/);
  for (const number of [-12345.678, 1000, 1.125, 0.001]) {
    expect(numberIn(plainNumber(number, intl), intl)).toBe(number);
    const grouped = intl.formatNumber(number, { maximumFractionDigits: 3 });
    expect(numberIn(grouped, intl)).toBe(number);
  }
});

test.each([
  [',', '.', '12,', '12', '12.'],
  ['.', ',', '3.', '3', '3,'],
  ['.', '.', '3.', '3', '3.'],
  [',', '.', '12,5', '12.', '12.5'],
  // What was pasted may group its digits so.
  [',', '.', '1,234', '', '1,234'],
  ['.', ',', '1.500', '12,5', '1.500'],
  ['.', ',', '1.500.', '1.500', '1.500,'],
  [',', '.', '12', '12,', '12'],
])('where keys have "%s" and "%s" is read, "%s" after "%s" is "%s"', (key, sign, ...texts) => {
  const [typed, before, result] = texts;
  const phone = localization.getLocales()[0];
  jest.spyOn(localization, 'getLocales').mockReturnValue([{ ...phone, decimalSeparator: key }]);
  expect(withSign(sign, typed, before)).toBe(result);
});
