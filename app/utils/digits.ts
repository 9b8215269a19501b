import type { IntlShape } from 'react-intl';

import { numberPadSign } from 'app/platform/device';

type Formatter = Pick<IntlShape, 'formatNumber'>;

/**
 * The digits of a whole number that somebody typed or pasted, grouped or not: what follows the
 * decimal sign of their language is cut off, so that "12.50" never becomes 1250.
 */
export function digitsOf(text: string, intl: Formatter): string {
  const [whole = ''] = text.split(decimalSign(intl));
  return whole.replace(/\D/g, '').replace(/^0+(?=\d)/, '');
}

/** The number that a text forms with the decimal sign of its writer's language; else null. */
export function numberIn(text: string, intl: Formatter): number | null {
  const [whole = '', decimals = '', ...more] = text.trim().split(decimalSign(intl));
  const isNumber =
    /^-?\d*$/.test(whole) && /^\d*$/.test(decimals) && /\d/.test(whole + decimals) && !more.length;
  return isNumber ? Number(`${whole}.${decimals}`) : null;
}

/**
 * A text to which one key was added, with the decimal sign by which it is read: a phone of another
 * region may have no key for that.
 */
export function withSign(sign: string, typed: string, before: string): string {
  const key = numberPadSign();
  return key && typed.length === before.length + 1 ? typed.replace(key, sign) : typed;
}

/** All digits of a number, ungrouped, as `numberIn` reads them. */
export const plainNumber = (value: number, { formatNumber }: Formatter): string =>
  formatNumber(value, { useGrouping: false, maximumFractionDigits: 20 });

export const decimalSign = ({ formatNumber }: Formatter) =>
  formatNumber(1.5).replace(/\p{Nd}/gu, '');
