import Fuse from 'fuse.js';

/** With more of it a search for "grant" finds Anna too. */
const TOLERANCE = 0.4;

/**
 * The items whose text is like the term, the best match first. Typing errors are forgiven near the
 * start of a text; what holds the term letter for letter is found wherever it stands, and comes first.
 * Of several texts the one that is most like it decides.
 */
export function searchFuzzily<Item>(
  items: Item[],
  term: string,
  textsOf: (item: Item) => string | (string | null | undefined)[],
): Item[] {
  const texts = items.flatMap((item, i) =>
    [textsOf(item)].flat().flatMap((text) => (text ? [{ text, i }] : [])),
  );
  const holdsTerm = containsTerm(term);
  const literal = new Set(texts.flatMap(({ text, i }) => (holdsTerm(text) ? [i] : [])));
  const similar = new Fuse(texts, { keys: ['text'], threshold: TOLERANCE }).search(term);
  const found = new Set([...similar.map(({ item }) => item.i), ...literal]);
  return [...found]
    .sort((a, b) => Number(literal.has(b)) - Number(literal.has(a)))
    .map((i) => items[i]!);
}

/** Letter case doesn't count, nor does the space that keyboards put after a word. */
export function containsTerm(term: string): (text: string) => boolean {
  const wanted = withoutCase(term.trim());
  return (text) => withoutCase(text).includes(wanted);
}

/** Turkish has an "i" and an "ı", each with a capital of its own; here all four are one letter. */
const withoutCase = (text: string) =>
  text.toLowerCase().replaceAll('i\u0307', 'i').replaceAll('ı', 'i');
