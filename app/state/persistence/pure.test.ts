/*
 * Checks the steps between the running state and its saved form: the merge at a start, the record
 * of recent changes, the JSON pieces and their sealing. The last three tests write with one
 * function and read with its counterpart, so a change of format has to reach both.
 */
import { makeKey } from 'app/platform/cipher';

import { jsonPieces, parsePieces } from './json';
import { createRecent, parseRecent } from './recent';
import { reconcilePersistedState } from './reconcile';
import { openPieces, sealPieces } from './sealedPieces';

test('the starting state is laid over the stored one key by key, lists place by place', () => {
  const stored = {
    appState: { a: 'stored', b: 'stored', c: { d: 1, e: 1 }, f: 1, list: [1, 2, 3], other: [1, 2] },
    session: { current: 'stored' },
  };
  const starting = {
    appState: { a: '', b: undefined, c: { d: 0 }, f: null, list: [9], other: [], new: true },
    session: { current: '' },
  };
  expect(reconcilePersistedState(stored, starting as never)).toEqual({
    appState: {
      a: '',
      b: 'stored',
      c: { d: 0, e: 1 },
      f: null,
      list: [9, 2, 3],
      other: [1, 2],
      new: true,
    },
    session: { current: 'stored' },
  });
});

test('what changes while a new "root" is written stays in "recent" after it', () => {
  const records = Object.fromEntries(
    ['a1', 'a2', 'b1', 'c1', 'd1'].map((name) => [name, { name }]),
  );
  // The first letter is the id, so a1 and a2 are two versions of record a.
  const stateOf = (...names: string[]) =>
    ({
      data: { tesks: Object.fromEntries(names.map((name) => [name[0], records[name]])) },
    }) as never;
  const recent = createRecent(1);
  const read = (state: never) => parseRecent([...recent.textOf(state)], 1);
  read(stateOf('a1', 'b1', 'c1'));
  // Holds the lines of a, b and c. The later state replaces a, removes c and adds d, so only the
  // line of b is still the held one and goes once the root is in place.
  const forgetSaved = recent.beginRoot();
  const now = stateOf('a2', 'b1', 'd1');
  for (const isInPlace of [false, true]) {
    if (isInPlace) forgetSaved();
    const saved = read(now);
    expect(
      [...saved.changes.values()]
        .map(([, , id]) => id)
        .sort()
        .join(''),
    ).toBe(isInPlace ? 'acd' : 'abcd');
    // Each pass builds a new root, because open puts the changes into the tables of the root it
    // gets.
    expect(createRecent(1).open(stateOf('a1', 'b1', 'c1'), saved)).toMatchObject(now);
  }
});

test('the state is written in short pieces, in ASCII, with what JSON.stringify says', () => {
  const record = {
    id: 1,
    text: 'é"\u2028😀',
    none: undefined,
    list: [undefined, { a: NaN }],
    no: null,
  };
  const records = Array.from({ length: 5000 }, (_, i) => [`id ${i}`, { ...record, i }]);
  const state = {
    data: { ideas: Object.fromEntries(records), empty: {} },
    a: [],
    b: undefined,
    c: 0,
  };
  const pieces = [...jsonPieces(state)];
  expect(JSON.stringify(parsePieces(pieces)) === JSON.stringify(state)).toBe(true);
  expect(/[^\0-\x7f]/.test(pieces.join(''))).toBe(false);
  // The 5000 records come to more than 400,000 characters, so a single piece would fail here.
  expect(Math.max(...pieces.map(({ length }) => length))).toBeLessThan(110_000);
});

test('sealed pieces open as they were written only: none is missing, moved or of another text', async () => {
  const key = await makeKey();
  const seal = (...texts: string[]) => Promise.all(sealPieces(texts, key));
  const open = (pieces: Uint8Array[]) => openPieces(new Uint8Array(Buffer.concat(pieces)), key);
  const [one, two, three] = await seal('one', 'two', 'three');
  expect(await open([one!, two!, three!])).toEqual(['one', 'two', 'three']);
  // The second text keeps 'other' from being sealed as the last: it carries place 0 and must fail
  // at place 1.
  const [other] = await seal('other', 'two');
  for (const pieces of [
    [one, two],
    [two, three],
    [two, one, three],
    [one, two, three, three],
    [one, other, three],
  ]) {
    await expect(open(pieces as Uint8Array[])).rejects.toThrow();
  }
  // Nine bytes are the 4 that tell the length and 5 of the sealed text.
  await expect(open([one!, two!, three!.subarray(0, 9)])).rejects.toThrow();
});
