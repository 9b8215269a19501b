import Fuse from 'fuse.js';

/** With more of it a search for "grant" finds Anna too. */
const TOLERANCE = 0.4;

type Texts = (string | null | undefined)[];

/**
 * Searches in what `textsOf` gives of each item. The texts are made plain once, not at each key: that takes
 * long for thousands of people.
 */
export function searchIn<Item extends object>(textsOf: (item: Item) => Texts) {
  const known = new WeakMap<Item, string[]>();

  function plainTextsOf(item: Item): string[] {
    let texts = known.get(item);
    if (!texts) {
      texts = textsOf(item).flatMap((text) => (text ? plain(text) : []));
      known.set(item, texts);
    }
    return texts;
  }

  /** Tells which items hold the term. */
  function containing(term: string): (item: Item) => boolean {
    const wanted = plain(term);
    return (item) => !wanted || plainTextsOf(item).some((text) => text.includes(wanted));
  }

  /**
   * The items with a text like the term, the best match first. Typing errors are forgiven near the start
   * of a text; what holds the term letter for letter is found wherever it stands, and comes first. Of
   * several texts the one that is most like it decides.
   */
  function fuzzily<One extends Item>(items: One[], term: string): One[] {
    const holders = new Map<string, One[]>(); // many have the same first name
    for (const item of items) {
      for (const text of plainTextsOf(item)) {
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

/** For all that has a name. */
export const nameSearch = searchIn(({ name }: { name: string }) => [name]);

/**
 * Letter case, accents, and the kinds of apostrophes and blanks don't count. Capitals, because the
 * Turkish "i" and "ı" have the same one, and "ß" has "SS".
 */
const plain = (text: string): string =>
  (IS_PLAIN.test(text) ? text.toUpperCase() : withoutAccents(text)).replace(/[\s,]+/g, ' ').trim();

/** Most texts are, and with accents it takes far longer. */
const IS_PLAIN = /^[ -~]*$/;

const withoutAccents = (text: string): string =>
  text
    .replace(/[‘’ʼ´`′＇]/g, "'")
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '')
    .normalize('NFC')
    .toUpperCase()
    .replace(/[ŁØĐÆŒ]/g, (letter) => WHOLE[letter]!);

/** These don't come apart into a letter and an accent. */
const WHOLE: Record<string, string> = { Ł: 'L', Ø: 'O', Đ: 'D', Æ: 'AE', Œ: 'OE' };
