import type { IntlShape } from 'react-intl';

import { Regex } from './regex';
import type { Amount } from './types';

type Formatter = Pick<IntlShape, 'formatNumber'>;

const { allUnicodeLetterCharacters: letters, currencySymbols: symbols } = Regex.collections;

/** Its amounts are stored in `currency`; divided by the rate, they are in that of the organisation. */
export interface Currencies {
  currency: string;
  globalCurrency: string;
  exchangeRate: number;
}

/** As the user's language writes it. A code that no currency can have is shown as it is. */
export function formatMoney({ formatNumber }: Formatter, amount: Amount, currency = ''): string {
  if (/^[a-z]{3}$/i.test(currency)) {
    return formatNumber(Number(amount), { style: 'currency', currency });
  }
  const decimals = { minimumFractionDigits: 2, maximumFractionDigits: 2 };
  return `${formatNumber(Number(amount), decimals)} ${currency}`.trim();
}

/** With the symbol in front, if the currency has one: its code is to stand behind. */
export function moneyText(intl: Formatter, amount: Amount, currency: string): string {
  const text = formatMoney(intl, amount, currency).replace(letters, '');
  return symbolIn(text) + text.replace(symbols, '').trim();
}

/** "€1,500.00 EUR", "1,500.00 CHF" */
export const moneyWithCode = (intl: Formatter, amount: Amount, currency: string): string =>
  `${moneyText(intl, amount, currency)} ${currency}`;

export const currencySymbol = (intl: Formatter, currency: string): string =>
  symbolIn(formatMoney(intl, 0, currency));

const symbolIn = (text: string) => text.match(symbols)?.[0] ?? '';

/** The amount in the organisation's currency; nothing when it is in that already, or has no rate. */
export function convert(amount: Amount, currencies: Currencies): number | undefined {
  const { currency, globalCurrency, exchangeRate } = currencies;
  if (currency === globalCurrency || !exchangeRate) return undefined;
  return Number(amount) / exchangeRate;
}
