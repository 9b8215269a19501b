/**
 * `npm run texts`: all texts of the app as JSON, with the names of the values that each one takes.
 * `npm run texts -- fr`: those that have no French yet.
 */
import { partsOf } from './partsOf';
import { declaredTexts, translationsInto } from './readTexts';

const [language] = process.argv.slice(2);
const done = language ? translationsInto(language) : new Map<string, string>();

const texts = new Map(declaredTexts().map((text) => [text.id, text]));
const rows = [...texts.values()]
  .filter(({ id }) => !done.get(id))
  .map(({ id, english, file }) =>
    JSON.stringify({ id, english, values: [...partsOf(english).values], file }),
  );
console.log(`[\n${rows.join(',\n')}\n]`);
