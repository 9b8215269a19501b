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

/**
 * The number that a text forms; else null. People write "2.5" and "2,5" in every language, which only
 * decides where both readings make sense: "1.000" is a thousand in German, and one in English.
 */
export function numberIn(text: string, intl: Formatter): number | null {
  const plain = text
    .normalize('NFKC') // Asian keyboards have wide digits, too
    .trim()
    .replace(/^[-−–] ?/, '-');
  const [own, other] =
    decimalSign(intl) === ',' ? [WITH_COMMA, WITH_POINT] : [WITH_POINT, WITH_COMMA];
  const parts = own.exec(plain) ?? other.exec(plain);
  if (!parts || !/\d/.test(plain)) return null;
  const [, whole = '', , decimals = ''] = parts;
  const number = Number(`${whole.replace(/[^-\d]/g, '')}.${decimals}`);
  return Number.isFinite(number) ? number + 0 : null; // which makes -0 a plain 0
}

// Three by three, digits may be grouped with the other sign, a blank or an apostrophe.
const WITH_COMMA = /^(-?(?:\d*|[1-9]\d{0,2}([.\s'’])\d{3}(?:\2\d{3})*))(?:,(\d*))?$/;
const WITH_POINT = /^(-?(?:\d*|[1-9]\d{0,2}([,\s'’])\d{3}(?:\2\d{3})*))(?:\.(\d*))?$/;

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
