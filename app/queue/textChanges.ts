/**
 * What a person did to a text to which colleagues add lines too, such as an item's notes: how she found
 * it and how she left it, edit by edit. Laid over the text that the back end has by now, it takes away
 * no line that she never saw.
 */
export interface TextChange {
  edits: { seen: string; left: string }[];
}

export const findTextChange = (seen: string, left: string): TextChange => ({
  edits: [{ seen, left }],
});

/** Nobody knows which of the edits have arrived if an answer was lost, so each stays for itself. */
export const joinTextChanges = (earlier: TextChange, later: TextChange): TextChange => ({
  edits: [...earlier.edits, ...later.edits],
});

export const applyTextChange = (text: string, { edits }: TextChange): string =>
  edits.reduce((present, edit) => withEdit(present, edit), text);

export const isTextChange = (value: unknown): value is TextChange =>
  Array.isArray((Object(value) as Partial<TextChange>).edits);

/**
 * Of the lines that she saw those stay that neither she nor a colleague took away or changed. What both
 * wrote in one place stands one below the other.
 */
function withEdit(text: string, { seen, left }: TextChange['edits'][number]): string {
  const before = linesOf(seen);
  const theirs = compare(before, linesOf(text));
  const hers = compare(before, linesOf(left));
  return theirs.added
    .flatMap((lines, i) => [
      ...together(lines, hers.added[i]!),
      ...(theirs.kept.has(i) && hers.kept.has(i) ? [before[i]!] : []),
    ])
    .join('\n');
}

const linesOf = (text: string) => (text === '' ? [] : text.split(/\r?\n/));

/** What stands there already has arrived earlier, or a colleague has seen the same. */
function together(theirs: string[], hers: string[]): string[] {
  if (holds(theirs, hers)) return theirs;
  return holds(hers, theirs) ? hers : [...theirs, ...hers];
}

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
