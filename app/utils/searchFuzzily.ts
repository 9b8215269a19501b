import Fuse from 'fuse.js';

/** With more of it a search for "grant" finds Anna too. */
const TOLERANCE = 0.4;

/** A character that nobody types. The texts of an item are made plain in one go, with this between them. */
const BETWEEN = '\x7f';

type Texts = (string | null | undefined)[];

/**
 * Searches in the texts that `textsOf` gives for each item. These are made plain once, and not at each key, which
 * would take long for thousands of people.
 */
export function searchIn<Item extends object>(textsOf: (item: Item) => Texts) {
  const known = new WeakMap<Item, string>();

  function plainTextsOf(item: Item): string {
    let texts = known.get(item);
    if (texts === undefined) {
      texts = plain(textsOf(item).filter(Boolean).join(BETWEEN));
      known.set(item, texts);
    }
    return texts;
  }

  /** Gives the function that tells whether an item contains the term. */
  function containing(term: string): (item: Item) => boolean {
    const wanted = plain(term);
    return (item) => !wanted || plainTextsOf(item).includes(wanted);
  }

  /**
   * The items with a text like the term, the best match first. Typing errors are forgiven near the start of a
   * text. A text that contains the term letter for letter, at any place, comes first. If an item has several
   * texts, the one most like the term decides.
   */
  function fuzzily<One extends Item>(items: One[], term: string): One[] {
    const holders = new Map<string, One[]>(); // many have the same first name
    for (const item of items) {
      for (const text of plainTextsOf(item).split(BETWEEN)) {
        const others = holders.get(text);
        if (others) others.push(item);
        else holders.set(text, [item]);
      }
    }
    const similar = new Fuse([...holders.keys()], { threshold: TOLERANCE, isCaseSensitive: true })
      .search(plain(term))
      .flatMap((found) => holders.get(found.item)!);
    const holdsTerm = containing(term);
    return [...new Set([...similar.filter(holdsTerm), ...items.filter(holdsTerm), ...similar])];
  }

  return { containing, fuzzily };
}

/** Searches records by their `name`. */
export const nameSearch = searchIn(({ name }: { name: string }) => [name]);

/**
 * Letter case, accents, and the kinds of apostrophes and blanks don't count. Capitals, because the
 * Turkish "i" and "ı" have the same one, and "ß" has "SS".
 */
const plain = (text: string): string =>
  (IS_PLAIN.test(text) ? text.toUpperCase() : withoutAccents(text)).replace(/[\s,]+/g, ' ').trim();

/** Texts without accents, as most are, can be made plain in a far quicker way. */
const IS_PLAIN = /^[ -_a-\x7f]*$/;

const withoutAccents = (text: string): string =>
  text
    .replace(/[‘’ʼ´`′＇]/g, "'")
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '')
    .normalize('NFC')
    .toUpperCase()
    .replace(/[ŁØĐÆŒ]/g, (letter) => WHOLE[letter]!);

/** Letters that can't be taken apart into a plain letter and an accent. */
const WHOLE: Record<string, string> = { Ł: 'L', Ø: 'O', Đ: 'D', Æ: 'AE', Œ: 'OE' };
