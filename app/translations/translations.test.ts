/*
 * Checks how a catalog's gaps are filled, which locale the device settings select, and that each
 * app locale has both messages and a date locale.
 */
import { dayjs, setDateLanguage } from 'app/utils/dates';
import { messageCatalog } from 'app/utils/messages';

import { appLocales, defaultLocaleOf, formatTranslationMessages, translationMessages } from '.';

// Jest hoists this above the imports, so the catalog code sees two English keys: x overlaps the
// German catalog, z does not.
jest.mock('./en', () => ({
  __esModule: true,
  default: { x: [{ type: 0, value: 'X' }], z: [{ type: 0, value: 'Z' }] },
}));

const german = messageCatalog({ x: '', y: 'Ypsilon' });

// x takes the English text, y stays although English lacks it, and z is left out.
it('fills the gaps of a catalog with English, and adds nothing', () => {
  const messages = formatTranslationMessages('de', german, 'en');
  expect(messages).toEqual({ x: [{ type: 0, value: 'X' }], y: german.y });
});

it('leaves the gaps of the device language to the formatter', () => {
  expect(formatTranslationMessages('de', german, 'de')).toEqual(german);
});

// The separator matters: pt_BR gives pt, but pt-BR falls back to en.
it.each([
  [{ systemIdentifier: 'pt_BR' }, 'pt'],
  [{ systemIdentifier: 'pt-BR' }, 'en'],
  [{ systemIdentifier: 'zh_CN' }, 'en'],
  [{ appleLocale: 'de_AT', appleLanguages: ['fr-FR'] }, 'de'],
  [{ appleLanguages: ['fr-FR'] }, 'en'],
])('a device with %o speaks %s', (settings, locale) => {
  expect(defaultLocaleOf(settings)).toBe(locale);
});

it.each(appLocales)('%s has its texts and its dates', (locale) => {
  expect(translationMessages[locale]).toBeInstanceOf(Object);
  // This changes dayjs's global locale, which carries over into the next case.
  setDateLanguage(locale);
  expect(dayjs.locale()).toBe(locale);
});
