import { partsOf, type Parts } from './partsOf';

/** What a language does on purpose, so that it is no fault. */
export interface Habits {
  /** The double quotation marks that it uses. */
  quotes: string;
  /** The ids of texts that stay English, and of those in which the options of a plural do. */
  english: string[];
  englishOptions: string[];
  /** The ids of texts that leave out values or line breaks of the English ones. */
  shorter: string[];
}

/** What is wrong with a translation, in words that go on after its id. */
export function faultsOf(
  id: string,
  original: string,
  text: string,
  language: string,
  habits: Habits,
): string[] {
  const from = partsOf(original);
  const to = partsOf(text);
  const faults: string[] = [];

  const unknown = [...to.values].filter((value) => !from.values.has(value));
  if (unknown.length > 0) faults.push(`takes {${unknown.join('}, {')}}, which nobody gives it`);
  if (!habits.shorter.includes(id)) {
    const lacking = [...from.values].filter((value) => !to.values.has(value));
    if (lacking.length > 0) faults.push(`lacks {${lacking.join('}, {')}}`);
    if (linesIn(from) !== linesIn(to)) faults.push('has other line breaks than the English text');
  }

  const selects = [...from.selects].sort().join('; ');
  if (selects !== [...to.selects].sort().join('; ')) faults.push(`needs the options ${selects}`);
  faults.push(...to.plurals.flatMap((plural) => faultsOfPlural(plural, language)));

  const isEnglish = from.words === to.words && from.optionWords === to.optionWords;
  if (isEnglish !== habits.english.includes(id)) {
    faults.push(isEnglish ? `is still English: "${text}"` : `stays English: "${original}"`);
  }
  if (habits.englishOptions.includes(id) && from.optionWords !== to.optionWords) {
    faults.push(`keeps the English options of "${original}"`);
  }
  const strange = text.match(/["„“”«»「」『』]/g)?.find((mark) => !habits.quotes.includes(mark));
  if (strange && !isEnglish) faults.push(`uses ${strange} in place of ${habits.quotes}`);
  return faults;
}

const linesIn = ({ words }: Parts) => words.split('\n').length;

function faultsOfPlural({ value, options, hidesOne }: Parts['plurals'][number], language: string) {
  const rules = new Intl.PluralRules(language);
  const forms: string[] = rules.resolvedOptions().pluralCategories;
  const faults = options
    .filter((option) => !option.startsWith('=') && !forms.includes(option))
    .map((option) => `has the option "${option}", which ${language} never takes`);
  if (!options.includes('other')) faults.push(`needs the option "other" for {${value}}`);

  // French takes `one` for 0 too, Russian for 21.
  const isOneForOthers = [0, 21].some((count) => rules.select(count) === 'one');
  if (hidesOne && isOneForOthers) faults.push('shows no number for "one"; write "=1" for it');
  return faults;
}
