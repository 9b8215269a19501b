import { appLocales } from 'app/translations';

it('brings plural rules for every language of the app', () => {
  // What the phones' engine lacks.
  Object.assign(Intl, { PluralRules: undefined, Locale: undefined });
  jest.requireActual('./polyfill');

  const forms = (language: string) =>
    [0, 1, 2, 5].map((count) => new Intl.PluralRules(language).select(count)).join();
  expect(Object.fromEntries(appLocales.map((language) => [language, forms(language)]))).toEqual({
    en: 'other,one,other,other',
    de: 'other,one,other,other',
    es: 'other,one,other,other',
    fr: 'one,one,other,other',
    it: 'other,one,other,other',
    ja: 'other,other,other,other',
    ko: 'other,other,other,other',
    pt: 'one,one,other,other',
    ru: 'many,one,few,many',
    tr: 'other,one,other,other',
    uk: 'many,one,few,many',
    zu: 'one,one,other,other',
  });
});
