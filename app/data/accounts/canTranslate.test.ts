import { canTranslate } from './canTranslate';

const organization = { featuresEnabled__translation: true } as never;

it.each([
  ['uk', 'uk-UA', false],
  ['de', 'de-DE', false],
  ['de', 'de', false],
  ['de', 'uk-UA', true],
  ['tlh', 'en', false],
  ['de', null as never, true], // as some back ends say that there is none
])('a text in "%s" is translated for who reads "%s": %s', (lang, language, answer) => {
  expect(canTranslate(lang, { language, organization })).toBe(answer);
  expect(canTranslate(lang, { language })).toBe(false);
});
