import { Data, dataReducer } from 'app/data';
import { entity as idea } from 'app/data/tesks/entity';
import type { ImprovementIdea } from 'app/data/tesks/types';
import {
  createResourceActionTypes,
  DATA_ACTION_TYPES,
  type DataState,
  normalise,
  type Read,
  readRecord,
  toCamel,
  without,
  withRecords,
} from '.';
import { TABLES } from './tables';

const empty = dataReducer(undefined, { type: 'start' });
const { SAVE, UPDATE, SET, DELETE } = DATA_ACTION_TYPES;

test('the slice has every table, all but the objectives reached through the hub', () => {
  expect(Object.keys(empty).sort()).toEqual(Object.keys(TABLES).sort());
  expect([...Object.keys(Data), 'objectives'].sort()).toEqual(Object.keys(empty).sort());
  for (const key of Object.keys(empty)) expect(toCamel(key)).toBe(key);
});

const saved =
  'accountProfiles accounts attributes businessUnits challenges checklists comments countries findings objectives organizations photos quickActions routineDefinitions routines sessions siteAttributes sites streamItems teams tesks';
const kinds = [...saved.split(' '), 'groups', 'notifications'];

// Which of these tables each generic action changes, and in which it leaves nothing of what was stored.
test.each([
  [SAVE, saved, ''],
  [
    UPDATE,
    'accountProfiles accounts attributes businessUnits challenges checklists comments countries groups objectives organizations photos quickActions sessions siteAttributes sites streamItems tesks',
    'comments groups',
  ],
  [SET, 'challenges streamItems tesks', 'challenges streamItems tesks'],
  [DELETE, '', ''],
])('%s reaches the tables that take it', (type, taking, replaced) => {
  const stored = { old: { _id: 'old', id: 'old', account: 'one' } };
  const state = Object.fromEntries(kinds.map((key) => [key, stored]));
  const arriving = { new: { _id: 'new', id: 'new', account: 'other' } };
  const payload = Object.fromEntries(kinds.map((key) => [key, arriving]));
  const next = dataReducer(state as unknown as DataState, { type, payload });
  const tables = Object.entries(next).filter(([key]) => key in state);
  expect(
    tables
      .filter(([, table]) => 'new' in table)
      .map(([key]) => key)
      .sort(),
  ).toEqual(taking.split(' ').filter(Boolean));
  expect(
    tables
      .filter(([, table]) => !('old' in table))
      .map(([key]) => key)
      .sort(),
  ).toEqual(replaced.split(' ').filter(Boolean));
  expect(dataReducer(next, { type, payload: {} })).toBe(next);
  expect(dataReducer(next, { type })).toBe(next);
});

test('a record that arrives again without a field has lost it', () => {
  const save = (photo: object) => ({ type: SAVE, payload: { photos: { p: photo } } });
  const state = dataReducer(empty, save({ id: 'p', url: 'u' }));
  expect(dataReducer(state, save({ id: 'p' })).photos).toEqual({ p: { id: 'p' } });
});

test('records stay in the order in which they came, through changes and removals', () => {
  const first = withRecords({ b: 1 }, { a: 1, c: 1 });
  const later = withRecords(without(first, 'b', 'unknown'), { d: 1, a: 2 });
  expect(Object.entries(withRecords(later, { b: 3, 7: 1 }))).toEqual(
    Object.entries({ 7: 1, a: 2, c: 1, d: 1, b: 3 }),
  );
  expect(first).toEqual({ b: 1, a: 1, c: 1 });
  expect(withRecords(later, { a: 2 })).toBe(later);
});

describe('normalising', () => {
  test('keeps what is no record where it is: ids, paths, null and absent fields', () => {
    const record = {
      _id: 'a',
      owner: 'me',
      coach: null,
      collaborators: [{ _id: 'you', site: { _id: 's' } }, 'me'],
      cycle: { relatePhotos: [{ id: 'p' }, '/docs/new.jpg'], experimentPhotos: null },
    };
    expect(normalise(record, idea)).toEqual({
      result: 'a',
      tables: {
        tesks: {
          a: {
            _id: 'a',
            owner: 'me',
            coach: null,
            collaborators: ['you', 'me'],
            cycle: { relatePhotos: ['p', '/docs/new.jpg'], experimentPhotos: null },
          },
        },
        accounts: { you: { _id: 'you', site: 's' } },
        sites: { s: { _id: 's' } },
        photos: { p: { id: 'p' } },
      },
    });
    expect(record.cycle.relatePhotos[0]).toEqual({ id: 'p' });
  });

  test('lays copies of one record over each other in the order in which they come', () => {
    const record = {
      _id: 'a',
      owner: { _id: 'me', displayname: 'Ann', email: 'e' },
      coach: { _id: 'me', displayname: 'Anna' },
    };
    expect(normalise([record], [idea]).tables.accounts).toEqual({
      me: { _id: 'me', displayname: 'Anna', email: 'e' },
    });
  });

  test('refuses nothing at all', () => {
    expect(() => normalise(undefined, idea)).toThrow('no record');
    expect(normalise([], [idea]).tables).toEqual({});
  });
});

test('a related record that is not stored stays an id until it arrives', () => {
  const tesks = { a: { _id: 'a', owner: 'me' } };
  const before = { ...empty, tesks } as unknown as DataState;
  expect(readRecord(before, idea, 'a')).toEqual(tesks.a);
  const after = { ...before, accounts: { me: { _id: 'me' } } } as unknown as DataState;
  const read = readRecord(after, idea, 'a') as Read<ImprovementIdea>;
  expect(read.owner).toEqual({ _id: 'me' });
  expect(readRecord(before, idea, 'a')).toEqual(tesks.a);
});

test('types are named after the resource', () => {
  expect(toCamel('site_attributes-of')).toBe('siteAttributes-Of');
  expect(createResourceActionTypes('sites')).toEqual({
    SAVE: 'app/data/SAVE_SITE',
    DELETE: 'app/data/DELETE_SITE',
    UPDATE: 'app/data/UPDATE_SITE',
  });
});
