import { reconcilePersistedState } from './reconcile';
import { writeJson } from './writeJson';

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

test('the record is written in ASCII with what JSON.stringify says, and the app goes on meanwhile', async () => {
  const record = {
    id: 1,
    text: 'é"\u2028😀',
    none: undefined,
    list: [undefined, { a: NaN }],
    no: null,
  };
  const records = Array.from({ length: 30_000 }, (_, i) => [`id ${i}`, { ...record, i }]);
  const state = {
    data: { ideas: Object.fromEntries(records), empty: {} },
    a: [],
    b: undefined,
    c: 0,
  };
  let turns = 0;
  const timer = setInterval(() => turns++, 0);
  const text = new TextDecoder().decode(await writeJson(state));
  clearInterval(timer);
  expect(JSON.stringify(JSON.parse(text)) === JSON.stringify(state)).toBe(true);
  expect(/[^\0-\x7f]/.test(text)).toBe(false);
  expect(turns).toBeGreaterThan(1);
});
