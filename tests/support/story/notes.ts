// Notes to which the person and colleagues add lines. Each changes and removes only lines of their own.
import type { Dice } from './dice';
import { markOf } from './words';

interface Edit {
  notes: string;
  /** The marks of the editor's own lines in the notes after the edit. */
  own: string[];
  does: string;
}

export function editNotes(notes: string, own: string[], words: string, dice: Dice): Edit {
  const { below, pick, happens } = dice;
  const lines = notes === '' ? [] : notes.split('\n');
  const others = (line: string) => own.filter((one) => one !== markOf(line));
  const line = pick(lines.filter((one) => own.includes(markOf(one))));
  if (!line || happens(0.6)) {
    const place = happens(0.5) ? lines.length : below(lines.length + 1);
    lines.splice(place, 0, ...(happens(0.3) ? ['', words] : [words]));
    return { notes: lines.join('\n'), own: [...own, markOf(words)], does: `notes "${words}"` };
  }
  const place = lines.indexOf(line);
  if (happens(0.3)) {
    lines.splice(place, 1);
    return { notes: lines.join('\n'), own: others(line), does: `takes the note "${line}" away` };
  }
  lines[place] = words;
  const does = `makes "${words}" of the note "${line}"`;
  return { notes: lines.join('\n'), own: [...others(line), markOf(words)], does };
}

/** The marks of all lines of the notes, sorted. */
export const notesIn = (text: string): string[] =>
  text.split('\n').filter(Boolean).map(markOf).sort();
