import type { RootState } from 'app/state/store';
import { isRecord } from 'app/utils/isRecord';
import { isSame } from 'app/utils/isSame';

import { UNSAVED } from './constants';
import { asciiJson, inPieces } from './json';

type Fields = Record<string, unknown>;

/** Slices with tables, which hold their records, often thousands, under ids. */
const TABLED = ['data', 'drafts', 'media', 'queue'];

/** The first line: the state without its tables, and what is to become of the "root" beside it. */
interface Head {
  /** The form of the whole state. Records that "root" has in an older form are repeated in the lines here. */
  form: number;
  state: Fields;
  /** Nothing of "root" counts any more. */
  isAlone?: boolean;
  /** The account for which "root" is still to be put aside. */
  rootOwner?: string;
}

/** Each further line: slice, table and id of a record, and what it is now, unless it was removed. */
type Change = [slice: string, table: string, id: string, record?: unknown];

/** The text is made when the line is first written. */
interface Line {
  change: Change;
  text?: string;
}

interface SavedRecent extends Head {
  changes: Map<string, Change>; // by their lines
}

/** Of a form that comes after the present one, only the head can be read. */
export function parseRecent(pieces: string[], presentForm: number): SavedRecent {
  const [first = '', ...lines] = pieces.join('').split('\n');
  const head = JSON.parse(first) as Head;
  const readable = head.form > presentForm ? [] : lines;
  return { ...head, changes: new Map(readable.map((line) => [line, JSON.parse(line) as Change])) };
}

/**
 * The second saved record, so small that it is written at once. It holds the state without its tables, and
 * every record of the tables that was changed or removed since "root" was written. It still fits when a newer
 * "root" takes the place of that one.
 */
export function createRecent(form: number) {
  let changed = new Map<string, Line>(); // by slice, table and id
  let noted: Fields = {}; // the last state of which all records are in "root" or in a line
  let isAlone = false;
  let size = 0;

  const keyOf = ([slice, table, id]: Change) => `${slice} ${table} ${id}`;
  const put = (change: Change, text?: string) => changed.set(keyOf(change), { change, text });

  function note(state: Fields): void {
    for (const slice of TABLED) {
      const tables = (state[slice] ?? {}) as Fields;
      const notedTables = (noted[slice] ?? {}) as Fields;
      for (const table in { ...notedTables, ...tables }) {
        const [now = {}, before = {}] = [tables[table], notedTables[table]];
        if (now === before || !isRecord(now) || !isRecord(before)) continue;
        for (const id in now) if (!isSame(now[id], before[id])) put([slice, table, id, now[id]]);
        for (const id in before) if (!(id in now)) put([slice, table, id]);
      }
    }
    noted = state;
  }

  function* write(head: Omit<Head, 'form'>, lines: Line[]): Generator<string> {
    yield asciiJson({ form, ...head });
    size = 0;
    for (const line of lines) {
      line.text ??= asciiJson(line.change);
      size += line.text.length;
      yield `\n${line.text}`;
    }
  }

  return {
    /** Goes on from the two saved records, and gives the state that they hold together. */
    open(root: Fields, recent?: SavedRecent): Fields {
      isAlone = Boolean(recent?.isAlone);
      noted = isAlone ? {} : { ...root };
      changed = new Map();
      for (const [text, change] of recent?.changes ?? []) {
        put(change, text);
        const [slice, table, id, record] = change;
        const tables = (noted[slice] ??= {}) as Record<string, Fields>;
        const records = (tables[table] ??= {});
        if (record === undefined) delete records[id];
        else records[id] = record;
      }
      const state = { ...noted };
      for (const [slice, rest] of Object.entries((recent?.state ?? {}) as Record<string, Fields>)) {
        state[slice] = TABLED.includes(slice)
          ? Object.assign({}, rest, noted[slice], withoutTables(rest))
          : rest;
      }
      return state;
    },

    /** The record that holds this state, together with the "root" on the device. */
    textOf(state: RootState): Iterable<string> {
      note(state as unknown as Fields);
      const rest = Object.entries(state)
        .filter(([slice]) => !UNSAVED.includes(slice))
        .map(([slice, value]) => [slice, TABLED.includes(slice) ? withEmptyTables(value) : value]);
      return inPieces(write({ state: Object.fromEntries(rest), isAlone }, [...changed.values()]));
    },

    /** Forgets all, and gives a record that says so, whatever is in "root". */
    empty(rootOwner?: string): Iterable<string> {
      [changed, noted, isAlone] = [new Map(), {}, true];
      return write({ state: {}, isAlone, rootOwner }, []);
    },

    /** How many characters a new "root" would save in the next "recent". */
    size: () => size,

    /** To be called when a new "root" is begun; the result, once that "root" is in place. */
    beginRoot(): () => void {
      const held = new Map(changed);
      return () => {
        isAlone = false;
        for (const [key, line] of held) if (changed.get(key) === line) changed.delete(key);
      };
    },
  };
}

/** Keeps empty tables, so that a later version finds each of them. */
const withEmptyTables = (slice: Fields): Fields =>
  Object.fromEntries(
    Object.entries(slice).map(([name, value]) => [name, isRecord(value) ? {} : value]),
  );

const withoutTables = (slice: Fields): Fields =>
  Object.fromEntries(Object.entries(slice).filter(([, value]) => !isRecord(value)));
