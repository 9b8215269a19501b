import { isSame } from 'app/utils/isSame';

/**
 * What a person did to a text to which colleagues add lines too, such as an item's notes. Laid over the
 * text that the back end has by now, it takes away no line that she never saw.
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
  const [[seen, ...left], ...others] = later.edits as [string[], ...TextChange['edits']];
  // Another screen may have shown an older text.
  if (last.at(-1) !== seen) return { edits: [...earlier.edits, ...later.edits] };
  return { edits: [...earlier.edits.slice(0, -1), [...last, ...left], ...others] };
}

export const applyTextChange = (text: string, { edits }: TextChange): string =>
  edits.reduce((present, [seen, ...left]) => {
    const [there, found, ...versions] = [present, seen, ...left].map(linesOf) as Texts;
    // Nobody else has touched what an earlier try may have brought.
    if (versions.some((version) => isSame(version, there))) return versions.at(-1)!.join('\n');
    const base = lastSent(there, found, versions) ?? found;
    return merge(base, there, versions.at(-1)!).join('\n');
  }, text);

/**
 * What a text lacks of a change that was sent, as a change that does it once more; nothing where all of it
 * can be seen.
 */
export function lostText(text: string, { edits }: TextChange): TextChange | undefined {
  const [added, removed] = [new Set<string>(), new Set<string>()];
  const versions = edits.map((edit) => edit.map((version) => written(linesOf(version))));
  for (const edit of versions) {
    for (const [i, left] of edit.slice(1).entries()) {
      // What she wrote and took away again an earlier save may have brought.
      for (const line of without(edit[i]!, left)) {
        added.delete(line);
        removed.add(line);
      }
      for (const line of without(left, edit[i]!)) {
        removed.delete(line);
        added.add(line);
      }
    }
  }
  const there = linesOf(text);
  const missing = without([...added], there);
  const kept = without(there, [...removed]);
  if (missing.length === 0 && kept.length === there.length) return undefined;
  const last = versions.at(-1)!.at(-1)!;
  const whole = [...last, ...without(missing, last)];
  return findTextChange(text, merge(without(whole, missing), kept, whole).join('\n'));
}

const without = (lines: string[], others: string[]) =>
  lines.filter((line) => !others.includes(line));

export const isTextChange = (value: unknown): value is TextChange =>
  Array.isArray((Object(value) as Partial<TextChange>).edits);

type Texts = [there: string[], found: string[], ...versions: string[][]];

/**
 * Of the lines that both had before them those stay that neither took away or changed. What both wrote
 * in one place stands one below the other.
 */
function merge(before: string[], there: string[], left: string[]): string[] {
  const [theirs, hers] = [compare(before, there), compare(before, left)];
  return theirs.added.flatMap((lines, i) => [
    ...lines,
    ...hers.added[i]!,
    ...(theirs.kept.has(i) && hers.kept.has(i) ? [before[i]!] : []),
  ]);
}

/**
 * The answer to an earlier try may have been lost. Then colleagues have gone on from the version that it
 * brought: the one with most changes that are all there.
 */
function lastSent(there: string[], found: string[], versions: string[][]): string[] | undefined {
  const theirs = compare(written(found), written(there));
  let [sent, most]: [string[] | undefined, number] = [undefined, 1];
  for (const version of versions) {
    const hers = compare(written(found), written(version));
    const added = hers.added.flat();
    const count = added.length + written(found).length - hers.kept.size;
    const isThere =
      holds(theirs.added.flat(), added) && [...theirs.kept].every((i) => hers.kept.has(i));
    if (isThere && count >= most) [sent, most] = [version, count];
  }
  return sent;
}

const linesOf = (text: string) => (text === '' ? [] : text.split(/\r?\n/));

/** Without blank lines, which all look the same. */
const written = (lines: string[]) => lines.filter((line) => line.trim() !== '');

/** Whether all these lines stand there, in their order. */
function holds(lines: string[], wanted: string[]): boolean {
  let found = 0;
  for (const line of lines) if (line === wanted[found]) found++;
  return found === wanted.length;
}

/**
 * Which of the lines are still there, by their numbers, and what was added before each of them and at
 * the end. A line that was changed counts as taken away, and as added in its place.
 */
function compare(before: string[], after: string[]): { kept: Set<number>; added: string[][] } {
  // How many lines the rests of both have in common, at most.
  const common = [...before, ''].map(() => new Uint16Array(after.length + 1));
  for (let i = before.length - 1; i >= 0; i--) {
    for (let j = after.length - 1; j >= 0; j--) {
      common[i]![j] =
        before[i] === after[j]
          ? common[i + 1]![j + 1]! + 1
          : Math.max(common[i + 1]![j]!, common[i]![j + 1]!);
    }
  }
  const kept = new Set<number>();
  const added: string[][] = [...before, ''].map(() => []);
  let [i, place] = [0, 0];
  for (const [j, line] of after.entries()) {
    while (i < before.length && line !== before[i] && common[i + 1]![j]! > common[i]![j + 1]!) i++;
    if (i < before.length && line === before[i]) {
      kept.add(i++);
      place = i;
    } else added[place]!.push(line);
  }
  return { kept, added };
}
