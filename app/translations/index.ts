import { languageSettings } from 'app/platform/device';
import type { Messages } from 'app/utils/messages';

import { catalogs, fetchCatalog, type AppLocale } from './catalogs';

export type { AppLocale };

export const appLocales = Object.keys(catalogs) as AppLocale[];

const isAppLocale = (code: string): code is AppLocale => Object.hasOwn(catalogs, code);

export function defaultLocaleOf({
  appleLocale,
  systemIdentifier,
}: ReturnType<typeof languageSettings>): AppLocale {
  const [code = ''] = (appleLocale ?? systemIdentifier ?? '').split('_');
  return isAppLocale(code) ? code : 'en';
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

/** None for a language that the app doesn't speak. */
export function messagesOf(locale: string): Messages | undefined {
  return isAppLocale(locale) ? translationMessages[locale] : undefined;
}

/** Ends when the texts of a language can be read. Nothing where they can be at once. */
export function messagesUnderWay(locale: string): Promise<unknown> | undefined {
  return isAppLocale(locale) ? fetchCatalog(locale) : undefined;
}
