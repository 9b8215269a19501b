import { languageSettings } from 'app/platform/device';
import type { Messages } from 'app/utils/messages';

import { catalogs, type AppLocale } from './catalogs';

export { fetchCatalog, type AppLocale } from './catalogs';

export const appLocales = Object.keys(catalogs) as AppLocale[];

/** English in place of a language that the app doesn't speak. */
export const appLocaleOf = (code: string): AppLocale =>
  Object.hasOwn(catalogs, code) ? (code as AppLocale) : 'en';

export function defaultLocaleOf({
  appleLocale,
  systemIdentifier,
}: ReturnType<typeof languageSettings>): AppLocale {
  const [code = ''] = (appleLocale ?? systemIdentifier ?? '').split('_');
  return appLocaleOf(code);
}

/** The device's language where the app speaks it, else English. */
export const DEFAULT_LOCALE = defaultLocaleOf(languageSettings());

/** A catalog with English in its gaps. In the device's own language they stay: the formatter fills them. */
export function formatTranslationMessages(
  locale: string,
  catalog: Messages,
  defaultLocale: string = DEFAULT_LOCALE,
): Messages {
  const gaps = Object.keys(catalog).filter((id) => !catalog[id]);
  if (gaps.length === 0 || locale === defaultLocale) return catalog;
  const english = catalogs.en();
  const fillers = gaps.flatMap((id) => (english[id] ? [[id, english[id]]] : []));
  return { ...catalog, ...Object.fromEntries(fillers) };
}

/** The texts of each language, put together when they are read. */
export const translationMessages = Object.defineProperties(
  {},
  Object.fromEntries(
    appLocales.map((locale) => {
      const get = () => formatTranslationMessages(locale, catalogs[locale]());
      return [locale, { enumerable: true, get }];
    }),
  ),
) as Readonly<Record<AppLocale, Messages>>;
