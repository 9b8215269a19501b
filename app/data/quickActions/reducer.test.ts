import type { Given, Stored } from 'app/data/framework';
import { DATA_ACTION_TYPES } from 'app/data/framework';
import { deleteLocal, likeLocal, saveSingle, unlikeLocal, updateLocal } from './actions';
import { reducer } from './reducer';
import type { QuickAction } from './types';

const photo = (id: string) => ({ id, url: `https://files/${id}` });

const stored = {
  id: 'a',
  name: 'Old',
  notes: 'n',
  challenge: 'c',
  beforePhase: { situation: 'wet', situationTypes: [], media: ['p1', '/docs/before.jpg'] },
  afterPhase: { solution: '', media: [photo('p2')], suggestedTags: ['t'] },
  reviewPhase: {
    revenue: { capturedValue: 1, calculatedValue: 1 },
    timeTracking: { timeInvested: 10, timeReductionByMonth: 20 },
  },
  team: { owner: 'me', coach: 'x', collaborators: ['y'] },
  location: { organization: 'o', site: 's', tags: ['t'] },
  totalShares: 2,
} as unknown as Stored<QuickAction>;

/** As `updateLocal` leaves it when nothing changes: media as ids. */
const same = { ...stored, afterPhase: { ...stored.afterPhase, media: ['p2'] } };

test.each([
  [
    'the situation',
    { beforePhase: { situation: 'dry' } },
    { beforePhase: { ...same.beforePhase, situation: 'dry' } },
  ],
  [
    'an emptied text',
    { beforePhase: { situation: '' } },
    { beforePhase: { ...same.beforePhase, situation: '' } },
  ],
  [
    'photos, one not uploaded yet',
    { afterPhase: { media: [photo('p2'), '/docs/after.jpg'] } },
    { afterPhase: { ...same.afterPhase, media: ['p2', '/docs/after.jpg'] } },
  ],
  [
    'photos taken off',
    { beforePhase: { media: [] } },
    { beforePhase: { ...same.beforePhase, media: [] } },
  ],
  [
    'the time invested',
    { reviewPhase: { timeTracking: { timeInvested: 5 } } },
    {
      reviewPhase: {
        ...same.reviewPhase,
        timeTracking: { timeInvested: 5, timeReductionByMonth: 20 },
      },
    },
  ],
  [
    'the time taken back',
    { reviewPhase: { timeTracking: { timeInvested: null } } },
    {
      reviewPhase: {
        ...same.reviewPhase,
        timeTracking: { timeInvested: null, timeReductionByMonth: 20 },
      },
    },
  ],
  [
    'the revenue',
    { reviewPhase: { revenue: { capturedValue: 9, calculatedValue: 9 } } },
    { reviewPhase: { ...same.reviewPhase, revenue: { capturedValue: 9, calculatedValue: 9 } } },
  ],
  [
    'the coach',
    { team: { coach: 'z' } },
    { team: { owner: 'me', coach: 'z', collaborators: ['y'] } },
  ],
  [
    'no coach',
    { team: { coach: null } },
    { team: { owner: 'me', coach: null, collaborators: ['y'] } },
  ],
  [
    'no collaborators',
    { team: { collaborators: [] } },
    { team: { ...same.team, collaborators: [] } },
  ],
  [
    'the site',
    { location: { site: 's2' } },
    { location: { organization: 'o', site: 's2', tags: ['t'] } },
  ],
  ['no challenge', { challenge: null }, { challenge: null }],
  ['a name that is null', { name: null }, {}],
  ['a phase without a value', { beforePhase: undefined, team: undefined }, {}],
  ['a counter', { totalShares: 3 }, { totalShares: 3 }],
])('a change of %s leaves the rest as it was', (_, changes, expected) => {
  const table = reducer({ a: stored }, updateLocal('a', changes as unknown as Given<QuickAction>));
  expect(table).toEqual({ a: { ...same, ...expected } });
});

test('likes are counted, never below none', () => {
  const liked = reducer({ a: stored }, likeLocal('a'));
  expect(liked.a).toEqual({ ...stored, likedByMe: true, totalLikes: 1 });
  const unliked = reducer(reducer(liked, unlikeLocal('a')), unlikeLocal('a'));
  expect(unliked.a).toEqual({ ...stored, likedByMe: false, totalLikes: 0 });
});

test('every stored quick action has a location with its tags once each', () => {
  const table = reducer({}, saveSingle({ id: 'a', location: { tags: ['t', 'u', 't'] } }));
  expect(reducer(table, saveSingle({ id: 'b' }))).toMatchObject({
    a: { id: 'a', location: { tags: ['t', 'u'] } },
    b: { id: 'b', location: { tags: [] } },
  });
});

test('a refreshed feed leaves the table alone; a deletion takes one out', () => {
  const table = { a: stored };
  const refresh = { type: DATA_ACTION_TYPES.SET, payload: { quickActions: {} } };
  expect(reducer(table, refresh)).toBe(table);
  expect(reducer(table, deleteLocal('b'))).toBe(table);
  expect(reducer(table, deleteLocal('a'))).toEqual({});
});
