/**
 * Compares the English texts with those that were agreed on (`english.json`), and each translation
 * with its English text.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';

import agreedTexts from './english.json';
import { faultsOf, type Habits } from './faultsOf';
import { declaredTexts, translationsInto } from './readTexts';

const faults: string[] = [];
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

const languages = readdirSync('app/translations').flatMap(
  (file) => file.match(/^..(?=\.ts$)/) ?? [],
);
for (const language of languages) {
  const translations = translationsInto(language);
  if (translations.size === 0) continue; // English, and what nobody has begun

  const file = `scripts/texts/languages/${language}.json`;
  const habits: Habits & { isUnfinished?: boolean } = {
    quotes: '"',
    english: [],
    englishOptions: [],
    shorter: [],
    ...(existsSync(file) && JSON.parse(readFileSync(file, 'utf8'))),
  };
  const say = (id: string, fault: string) => faults.push(`${language}: "${id}" ${fault}`);

  const missing = [...english.keys()].filter((id) => !translations.get(id));
  if (!habits.isUnfinished) missing.forEach((id) => say(id, 'is missing'));
  for (const [id, text] of translations) {
    const original = english.get(id);
    if (original === undefined) say(id, 'is no text of the app');
    else faultsOf(id, original, text, language, habits).forEach((fault) => say(id, fault));
  }
}

if (faults.length > 0) {
  console.error(faults.join('\n'));
  process.exitCode = 1;
}
