import type { IntlShape } from 'react-intl';

/**
 * The digits of a whole number that somebody typed or pasted, grouped or not: what follows the
 * decimal sign of their language is cut off, so that "12.50" never becomes 1250.
 */
export function digitsOf(text: string, { formatNumber }: Pick<IntlShape, 'formatNumber'>): string {
  const decimalSign = formatNumber(1.5).replace(/\p{Nd}/gu, '');
  const [whole = ''] = text.split(decimalSign);
  return whole.replace(/\D/g, '').replace(/^0+(?=\d)/, '');
}
