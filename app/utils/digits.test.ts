import { createIntl } from 'react-intl';

import { digitsOf } from './digits';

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
