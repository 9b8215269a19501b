import type { Account } from 'app/data/accounts/types';
import { recordOf, type Read, type Related } from 'app/data/framework';
import type { Site } from 'app/data/sites/types';
import { AppValues } from 'app/utils/appValues';
import type { Currencies } from 'app/utils/money';

/**
 * The currencies of an item's amounts, as the back end has sent them. Until it has, they count in the
 * currency of the item's site, as they will then.
 */
export function currenciesOf(
  { organization }: Partial<Read<Account>>,
  site: Related<Site> | undefined,
  sent: Partial<Currencies> = {},
): Currencies {
  const own = recordOf(organization)?.currency || AppValues.defaultCurrency;
  if (!sent.currency) {
    const currency = recordOf(site)?.currency || own;
    return { currency, globalCurrency: currency, exchangeRate: 1 };
  }
  return {
    currency: sent.currency,
    globalCurrency: sent.globalCurrency || own,
    exchangeRate: sent.exchangeRate ?? 1,
  };
}
