/* eslint-disable @typescript-eslint/no-require-imports -- languages load when first needed, at once */
import type { Messages } from 'app/utils/messages';

/** Only the catalogs that are asked for are run. */
export const catalogs = {
  en: () => require('./en').default,
  de: () => require('./de').default,
  es: () => require('./es').default,
  fr: () => require('./fr').default,
  it: () => require('./it').default,
  ja: () => require('./ja').default,
  ko: () => require('./ko').default,
  pt: () => require('./pt').default,
  ru: () => require('./ru').default,
  tr: () => require('./tr').default,
  uk: () => require('./uk').default,
  zu: () => require('./zu').default,
} satisfies Record<string, () => Messages>;

export type AppLocale = keyof typeof catalogs;

/** Phones have all languages on board: nothing to wait for. */
export const fetchCatalog = (_: AppLocale): Promise<unknown> | undefined => undefined;
