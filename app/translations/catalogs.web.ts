import { lateScript } from 'app/platform/lateScript.web';
import type { Messages } from 'app/utils/messages';

import type { AppLocale } from './catalogs';
import english from './en';

/** In a browser each language is a script of its own. Only the one in use is loaded. */
const scripts = {
  de: lateScript(() => import('./de')),
  es: lateScript(() => import('./es')),
  fr: lateScript(() => import('./fr')),
  it: lateScript(() => import('./it')),
  ja: lateScript(() => import('./ja')),
  ko: lateScript(() => import('./ko')),
  pt: lateScript(() => import('./pt')),
  ru: lateScript(() => import('./ru')),
  tr: lateScript(() => import('./tr')),
  uk: lateScript(() => import('./uk')),
  zu: lateScript(() => import('./zu')),
} satisfies Record<Exclude<AppLocale, 'en'>, unknown>;

/** As long as a catalog isn't there it is as empty as the English one. */
export const catalogs = {
  en: () => english,
  ...Object.fromEntries(
    Object.entries(scripts).map(([code, { get }]) => [code, () => get()?.default ?? english]),
  ),
} as Record<AppLocale, () => Messages>;

const PATIENCE = 8000;

/** Ends without the catalog when the network stays away: better an English app than none. */
export function fetchCatalog(locale: AppLocale): Promise<unknown> | undefined {
  if (locale === 'en' || scripts[locale].get()) return undefined;
  return Promise.race([
    scripts[locale].load(),
    new Promise((resolve) => setTimeout(resolve, PATIENCE)),
  ]);
}
