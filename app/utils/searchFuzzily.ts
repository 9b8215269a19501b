import Fuse from 'fuse.js';

/** With more of it a search for "grant" finds Anna too. */
const TOLERANCE = 0.4;

/**
 * The items whose text is like the term, the best match first. Typing errors are forgiven near the
 * start of a text; what holds the term letter for letter is found wherever it stands, and comes first.
 */
export function searchFuzzily<Item>(
  items: Item[],
  term: string,
  textOf: (item: Item) => string,
): Item[] {
  const texts = items.map(textOf);
  const isLiteral = texts.map(containsTerm(term));
  const similar = new Fuse(texts, { threshold: TOLERANCE }).search(term);
  const found = new Set(similar.map(({ refIndex }) => refIndex));
  isLiteral.forEach((is, i) => is && found.add(i));
  return [...found]
    .sort((a, b) => Number(isLiteral[b]) - Number(isLiteral[a]))
    .map((i) => items[i]!);
}

/** Letter case doesn't count. */
export function containsTerm(term: string): (text: string) => boolean {
  const wanted = withoutCase(term);
  return (text) => withoutCase(text).includes(wanted);
}

/** Turkish has an "i" and an "ı", each with a capital of its own; here all four are one letter. */
const withoutCase = (text: string) =>
  text.toLowerCase().replaceAll('i\u0307', 'i').replaceAll('ı', 'i');
