import type { IntlShape } from 'react-intl';

import { numberPadSign } from 'app/platform/device';

type Formatter = Pick<IntlShape, 'formatNumber'>;

/**
 * The digits of a whole number that somebody typed or pasted, grouped or not: what follows the
 * decimal sign of their language is cut off, so that "12.50" never becomes 1250.
 */
export function digitsOf(text: string, intl: Formatter): string {
  const [whole = ''] = narrow(text).split(decimalSign(intl));
  return whole.replace(/\D/g, '').replace(/^0+(?=\d)/, '');
}

/**
 * The number that a text forms; else null. People write "2.5" and "2,5" in every language, which only
 * decides where both readings make sense: "1.000" is a thousand in German, and one in English.
 */
export function numberIn(text: string, intl: Formatter): number | null {
  const plain = narrow(text)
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
const WITH_COMMA = /^(-?(?:\d*|0*[1-9]\d{0,2}([.\s'’])\d{3}(?:\2\d{3})*))(?:,(\d*))?$/;
const WITH_POINT = /^(-?(?:\d*|0*[1-9]\d{0,2}([,\s'’])\d{3}(?:\2\d{3})*))(?:\.(\d*))?$/;

/** Asian keyboards have wide digits and signs, too: "１．５" becomes "1.5". */
export const narrow = (text: string): string =>
  text.replace(/[！-～]/g, (wide) => String.fromCharCode(wide.charCodeAt(0) - 0xfee0));

/**
 * A text to which one key was added, with the decimal sign by which it is read: a phone of another
 * region may have no key for that.
 */
export function withSign(sign: string, text: string, before: string): string {
  const key = numberPadSign() ?? sign;
  const late = before.replace(sign, key); // still in the field if somebody types fast
  const typed = text.startsWith(late) ? before + text.slice(late.length) : text;
  if (addedTo(before, typed) !== key) return typed;
  const at = [...typed].findIndex((character, i) => character !== before[i]);
  return typed.slice(0, at) + sign + typed.slice(at + 1);
}

/** The new part of a text, between its old beginning and its old end. */
export function addedTo(before: string, text: string): string {
  const most = Math.min(before.length, text.length);
  let start = 0;
  while (start < most && before[start] === text[start]) start++;
  let end = 0;
  while (end < most - start && before.at(-1 - end) === text.at(-1 - end)) end++;
  return text.slice(start, text.length - end);
}

/** All digits of a number, ungrouped, as `numberIn` reads them. */
export const plainNumber = (value: number, { formatNumber }: Formatter): string =>
  formatNumber(value, { useGrouping: false, maximumFractionDigits: 20 });

export const decimalSign = ({ formatNumber }: Formatter) =>
  formatNumber(1.5).replace(/\p{Nd}/gu, '');
