/** Units of a currency for one euro. */
const RATES: Record<string, number> = { EUR: 1, USD: 1.1, UAH: 44, PLN: 4.4 };

/** Units of `currency` for one unit of `base`. */
export function exchangeRate(currency: string, base: string): number {
  return (RATES[currency] ?? 1) / (RATES[base] ?? 1);
}
