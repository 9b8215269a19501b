import { faultsOf } from './faultsOf';

const habits = { quotes: '«»', english: ['kept'], englishOptions: ['half'], shorter: ['short'] };
const images = 'Add {max, plural, one {one image} other {up to # images}}';

it.each([
  ['id', 'Hello, {name}!', 'fr', 'Bonjour {nom}', ['takes {nom}', 'lacks {name}']],
  ['id', 'Hello, {name}!', 'fr', 'Bonjour “{name}”', ['uses “']],
  ['id', 'Hello, {name}!', 'fr', 'Bonjour «{name}»', []],
  ['id', 'Failed.\n\n{details}', 'fr', 'Raté. {details}', ['has other line breaks']],
  ['short', 'Failed.\n\n{details}', 'fr', 'Raté.', []],
  ['id', 'Save', 'fr', 'Save', ['is still English']],
  ['kept', 'Save', 'fr', 'Enregistrer', ['stays English']],
  [
    'id',
    '{is, select, true {on} false {off}}',
    'fr',
    '{is, select, vrai {oui} other {non}}',
    ['needs'],
  ],
  ['id', images, 'fr', '{max, plural, one {une image} other {# images}}', ['shows no number']],
  ['id', images, 'fr', '{max, plural, =1 {une image} other {# images}}', []],
  ['id', images, 'de', '{max, plural, one {ein Bild} other {# Bilder}}', []],
  ['id', images, 'ja', '{max, plural, one {#枚} other {#枚}}', ['has the option "one"']],
  ['id', images, 'ru', '{max, plural, few {#} many {#}}', ['needs the option "other"']],
  ['half', images, 'fr', 'Ajoutez {max, plural, =1 {one image} other {up to # images}}', []],
  ['half', images, 'fr', 'Ajoutez {max, plural, =1 {une image} other {# images}}', ['keeps']],
])('%s: "%s" in %s as "%s"', (id, english, language, text, expected) => {
  const faults = faultsOf(id, english, text, language, habits);
  expect(faults).toEqual(expected.map((fault) => expect.stringContaining(fault)));
});
