import { readingOf } from 'app/utils/readsAs';

/**
 * What a person did to a text to which colleagues add lines too, such as an item's notes. The change is laid
 * over the text that the back end has by now, so that no line is lost that she never saw.
 */
export interface TextChange {
  /** The text as she found it, and as she left it each time she saved. */
  edits: [seen: string, ...left: string[]][];
}

export const findTextChange = (seen: string, left: string): TextChange => ({
  edits: [[seen, left]],
});

/** Two changes, one after the other, as a single one. */
export function joinTextChanges(earlier: TextChange, later: TextChange): TextChange {
  const last = earlier.edits.at(-1)!;
  const [first, ...others] = later.edits as [string[], ...TextChange['edits']];
  const [seen, ...left] = first as [string, ...string[]];
  // Another screen may have shown an older text.
  if (!isAlike(linesOf(last.at(-1)!), linesOf(seen))) {
    return { edits: [...earlier.edits, ...later.edits] };
  }
  const news = last.at(-1) === seen ? left : first;
  return { edits: [...earlier.edits.slice(0, -1), [...last, ...news], ...others] };
}

export const applyTextChange = (text: string, { edits }: TextChange): string =>
  edits.reduce((present, edit) => {
    if (present === edit[0]) return edit.at(-1)!; // quick: screens ask for each letter
    const [there, found, ...versions] = [present, ...edit].map(linesOf) as Texts;
    // Nobody else has changed the text since she found it, or since an earlier try brought one of her versions.
    // The lines that read the same may still differ in a sign, which she has changed.
    const untouched = [found, ...versions].find((version) => isAlike(version, there));
    const base = untouched ?? lastSent(there, found, versions) ?? found;
    return textOf(
      merge(base, there, versions.at(-1)!, withOtherSigns([found, ...versions].flat())),
    );
  }, text);

/**
 * What a text lacks of a change that was sent, as a change that does the missing part once more; nothing where
 * the text lacks nothing.
 */
export function lostText(text: string, { edits }: TextChange): TextChange | undefined {
  let [added, removed]: [Line[], Line[]] = [[], []];
  const versions = edits.map((edit) => edit.map((version) => written(linesOf(version))));
  for (const edit of versions) {
    for (const [i, left] of edit.slice(1).entries()) {
      // A line that she wrote and took away again may be there from an earlier save.
      const [news, gone] = [without(left, edit[i]!), without(edit[i]!, left)];
      added = [...without(without(added, gone), news), ...news];
      removed = [...without(removed, news), ...gone];
    }
  }
  const there = linesOf(text);
  const missing = without(added, there);
  const kept = without(there, removed);
  if (missing.length === 0 && kept.length === there.length) return undefined;
  const last = versions.at(-1)!.at(-1)!;
  const whole = [...last, ...without(missing, last)];
  return findTextChange(text, textOf(merge(without(whole, missing), kept, whole)));
}

export const isTextChange = (value: unknown): value is TextChange =>
  Array.isArray((Object(value) as Partial<TextChange>).edits);

/** Lines are the same if they read the same: the back end may keep them a little differently. */
interface Line {
  text: string;
  reading: string;
}

type Texts = [there: Line[], found: Line[], ...versions: Line[][]];

const linesOf = (text: string): Line[] =>
  text === '' ? [] : text.split(/\r?\n/).map((line) => ({ text: line, reading: readingOf(line) }));

const textOf = (lines: Line[]) => lines.map(({ text }) => text).join('\n');

const isAlike = (a: Line[], b: Line[]) =>
  a.length === b.length && a.every(({ reading }, i) => reading === b[i]!.reading);

function without(lines: Line[], others: Line[]): Line[] {
  const gone = new Set(others.map(({ reading }) => reading));
  return lines.filter(({ reading }) => !gone.has(reading));
}

/** Without blank lines, which all look the same. */
const written = (lines: Line[]) => lines.filter(({ reading }) => reading !== '');

/** The readings of the lines of which she has changed no more than a sign: they occur in several forms. */
function withOtherSigns(lines: Line[]): Set<string> {
  const last = new Map(lines.map(({ reading, text }) => [reading, text]));
  return new Set(lines.flatMap(({ reading, text }) => (last.get(reading) === text ? [] : reading)));
}

/**
 * Of the lines of `before` those stay that neither she nor her colleagues took away or changed. Lines that both
 * wrote in one place stand one below the other. Of the lines with these `signs` hers count.
 */
function merge(before: Line[], there: Line[], left: Line[], signs = new Set<string>()): Line[] {
  const [theirs, hers] = [compare(before, there), compare(before, left)];
  return theirs.added.flatMap((lines, i) => {
    const [their, own] = [theirs.kept.get(i), hers.kept.get(i)];
    const kept = their && own && [signs.has(own.reading) ? own : their];
    return [...lines, ...hers.added[i]!, ...(kept ?? [])];
  });
}

/**
 * The answer to an earlier try may have been lost, and colleagues may have gone on from the version that arrived.
 * Finds this version: the one with most changes, all of which are there.
 */
function lastSent(there: Line[], found: Line[], versions: Line[][]): Line[] | undefined {
  const theirs = compare(written(found), written(there));
  let [sent, most]: [Line[] | undefined, number] = [undefined, 1];
  for (const version of versions) {
    const hers = compare(written(found), written(version));
    const added = hers.added.flat();
    const count = added.length + written(found).length - hers.kept.size;
    const isThere =
      holds(theirs.added.flat(), added) && [...theirs.kept.keys()].every((i) => hers.kept.has(i));
    if (isThere && count >= most) [sent, most] = [version, count];
  }
  return sent;
}

/** Whether all these lines stand there, in their order. */
function holds(lines: Line[], wanted: Line[]): boolean {
  let found = 0;
  for (const { reading } of lines) if (reading === wanted[found]?.reading) found++;
  return found === wanted.length;
}

/**
 * Which lines of `before` are still in `after`, by their numbers and as they stand there, and what was added
 * before each of them and at the end. A changed line counts as taken away, and as added in its place.
 */
function compare(before: Line[], after: Line[]): { kept: Map<number, Line>; added: Line[][] } {
  const isSame = (i: number, j: number) => before[i]!.reading === after[j]!.reading;
  // How many lines the rests of both have in common, at most.
  const common = [...before, ''].map(() => new Uint16Array(after.length + 1));
  for (let i = before.length - 1; i >= 0; i--) {
    for (let j = after.length - 1; j >= 0; j--) {
      common[i]![j] = isSame(i, j)
        ? common[i + 1]![j + 1]! + 1
        : Math.max(common[i + 1]![j]!, common[i]![j + 1]!);
    }
  }
  const kept = new Map<number, Line>();
  const added: Line[][] = [...before, ''].map(() => []);
  let [i, place] = [0, 0];
  for (const [j, line] of after.entries()) {
    while (i < before.length && !isSame(i, j) && common[i + 1]![j]! > common[i]![j + 1]!) i++;
    if (i < before.length && isSame(i, j)) {
      kept.set(i++, line);
      place = i;
    } else added[place]!.push(line);
  }
  return { kept, added };
}
