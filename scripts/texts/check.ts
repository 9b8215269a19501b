/**
 * Compares the English texts with those that were agreed on (`english.json`), and each translation
 * with its English text.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';

import agreedTexts from './english.json';
import { faultsOf, type Habits } from './faultsOf';
import { declaredTexts, translationsInto } from './readTexts';

const faults: string[] = [];
/** The languages that lack the same texts. English fills these gaps until somebody has translated them. */
const gaps = new Map<string, string[]>();
const english = new Map<string, string>();

for (const { id, english: text, file } of declaredTexts()) {
  const known = english.get(id) ?? text;
  if (known !== text) faults.push(`${file}: "${id}" reads "${known}" elsewhere`);
  english.set(id, text);
}

for (const [scope, texts] of Object.entries(agreedTexts)) {
  for (const [key, agreed] of Object.entries(texts)) {
    const text = english.get(`${scope}.${key}`);
    if (text !== agreed) faults.push(`en: "${scope}.${key}" reads "${text}", not "${agreed}"`);
  }
}

const languages = readdirSync('app/translations')
  .flatMap((file) => file.match(/^..(?=\.ts$)/) ?? [])
  .filter((language) => language !== 'en');
for (const language of languages) {
  const translations = translationsInto(language);
  const file = `scripts/texts/languages/${language}.json`;
  const habits: Habits = {
    quotes: '"',
    english: [],
    englishOptions: [],
    shorter: [],
    ...(existsSync(file) && JSON.parse(readFileSync(file, 'utf8'))),
  };
  const say = (id: string, fault: string) => faults.push(`${language}: "${id}" ${fault}`);

  const missing = [...english.keys()].filter((id) => !translations.get(id));
  const gap = `${missing.length} (${someOf(missing)})`;
  if (missing.length > 0) gaps.set(gap, [...(gaps.get(gap) ?? []), language]);
  for (const [id, text] of translations) {
    const original = english.get(id);
    if (original === undefined) say(id, 'is no text of the app');
    else if (text)
      faultsOf(id, original, text, language, habits).forEach((fault) => say(id, fault));
  }
}

if (gaps.size > 0) {
  const lines = [...gaps].map(([gap, lacking]) => `${lacking.join(', ')}: ${gap}`);
  console.warn(`Not translated yet, and shown in English:\n${lines.join('\n')}`);
}
if (faults.length > 0) {
  console.error(faults.join('\n'));
  process.exitCode = 1;
}

function someOf(ids: string[]): string {
  const first = ids.slice(0, 5).join(', ');
  return ids.length > 5 ? `${first}, …` : first;
}
