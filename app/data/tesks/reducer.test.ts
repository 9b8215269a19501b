import type { Stored } from 'app/data/framework';
import { deleteTeskLocal, likeLocal, save, saveSingle, unlikeLocal, updateLocal } from './actions';
import { UPDATE_TESK } from './constants';
import { reducer } from './reducer';
import type { ImprovementIdea } from './types';

const photo = (id: string) => ({ id, url: `https://files/${id}` }) as never;

/** What `updateLocal` makes of a stored idea. */
function change(stored: object, changes: object) {
  const table = { a: { _id: 'a', ...stored } as Stored<ImprovementIdea> };
  const copy = JSON.stringify(table);
  const { a } = reducer(table, updateLocal('a', changes));
  expect(JSON.stringify(table)).toBe(copy);
  return a as unknown as Record<string, unknown>;
}

const inCycle = (stored: object, changes: object) =>
  change({ cycle: stored }, { cycle: changes }).cycle;

describe('a change made on the device', () => {
  const amounts = {
    reviewCostReductionPerMonth: { value: 100 },
    reviewNewRevenuePerMonth: { value: 200 },
  };

  test.each([
    ['a field that is absent stays', { name: 'Old', notes: 'n' }, { name: 'New' }, { notes: 'n' }],
    ['a field without a value stays', { name: 'Old' }, { name: undefined }, { name: 'Old' }],
    ['null takes the value', { priority: 'high' }, { priority: null }, { priority: null }],
    ['an empty text takes the value', { notes: 'n' }, { notes: '' }, { notes: '' }],
    [
      'people can be taken off',
      { collaborators: ['x', 'y'] },
      { collaborators: ['y'] },
      { collaborators: ['y'] },
    ],
    ['an empty list empties', { categories: ['waste'] }, { categories: [] }, { categories: [] }],
    [
      'null is no list',
      { siteAttributes: ['s'] },
      { siteAttributes: null },
      { siteAttributes: ['s'] },
    ],
    [
      'other records merge',
      { financialMetadata: { currency: 'EUR', exchangeRateFromGlobal: 1 } },
      { financialMetadata: { currency: 'USD' } },
      { financialMetadata: { currency: 'USD', exchangeRateFromGlobal: 1 } },
    ],
    ['the challenge is unlinked', { challenge: 'c' }, { challenge: null }, { challenge: null }],
  ])('%s', (_, stored, changes, expected) => {
    expect(change(stored, changes)).toMatchObject(expected);
  });

  test.each([
    [
      'a photo that is taken away stands for the idea no longer',
      { relatePhoto: photo('p'), relatePhotos: ['p', 'q'] },
      { relatePhotos: ['q'] },
      { relatePhoto: null, relatePhotos: ['q'] },
    ],
    [
      'keeps the other stage fields',
      { relateIdea: 'i' },
      { verify: true },
      { relateIdea: 'i', verify: true },
    ],
    ['keeps an answer of no', { verify: false }, { relateIdea: 'i' }, { verify: false }],
    [
      'replaces a stage list whole',
      { suggestedToSites: ['a', 'b'] },
      { suggestedToSites: ['b'] },
      { suggestedToSites: ['b'] },
    ],
    [
      'keeps the other amounts',
      { financialInformationCaptured: amounts },
      { financialInformationCaptured: { reviewCostReductionPerMonth: { value: 5 } } },
      { financialInformationCaptured: { ...amounts, reviewCostReductionPerMonth: { value: 5 } } },
    ],
    [
      'takes the first amount',
      { financialInformationCaptured: null },
      { financialInformationCaptured: amounts },
      { financialInformationCaptured: amounts },
    ],
    [
      'takes all amounts back',
      { financialInformationCaptured: amounts },
      { financialInformationCaptured: null },
      { financialInformationCaptured: null },
    ],
    [
      'stores photos by id and keeps files not yet uploaded',
      {},
      { relatePhotos: [photo('p1'), '/docs/new.jpg', 'p2'] },
      { relatePhotos: ['p1', '/docs/new.jpg', 'p2'] },
    ],
    [
      'keeps stored files that another change does not name',
      { relatePhotos: ['/docs/new.jpg'], expandPhotos: [photo('p1')] },
      { verify: true },
      { relatePhotos: ['/docs/new.jpg'], expandPhotos: ['p1'] },
    ],
    [
      'can take all photos off',
      { relatePhotos: ['p1'], experimentPhotos: null },
      { relatePhotos: [] },
      { relatePhotos: [], experimentPhotos: [] },
    ],
  ])('of a stage %s', (_, stored, changes, expected) => {
    expect(inCycle(stored, changes)).toMatchObject(expected);
  });

  test('of an idea that is not stored changes nothing', () => {
    const table = {};
    expect(reducer(table, updateLocal('a', { name: 'New' }))).toBe(table);
  });
});

test('counters change alone, and who sent them is not stored', () => {
  const idea = { _id: 'a', totalShares: 3, collaborators: ['x'], organization: 'o', likes: ['y'] };
  const table = { a: idea as unknown as Stored<ImprovementIdea> };
  const payload = { id: 'a', totalShares: 4, sessionToken: 'secret', organization: 'p' };
  expect(reducer(table, { type: UPDATE_TESK, payload }).a).toEqual({ ...idea, totalShares: 4 });
});

test.each([
  ['a like', likeLocal, { likedByMe: false }, { likedByMe: true, totalLikes: 1 }],
  ['a like of many', likeLocal, { totalLikes: 4 }, { likedByMe: true, totalLikes: 5 }],
  [
    'an unlike',
    unlikeLocal,
    { likedByMe: true, totalLikes: 4 },
    { likedByMe: false, totalLikes: 3 },
  ],
  ['an unlike too many', unlikeLocal, { totalLikes: 0 }, { likedByMe: false, totalLikes: 0 }],
])('%s is counted', (_, action, stored, expected) => {
  const table = { a: stored as Stored<ImprovementIdea> };
  expect(reducer(table, action('a')).a).toEqual(expected);
});

test("an idea that arrives takes the stored one's place, its tags once each", () => {
  const stored = reducer({}, save({ results: [{ _id: 'a', name: 'Old' }, { _id: 'b' }] }));
  expect(stored.b!.siteAttributes).toEqual([]);
  const table = reducer(stored, saveSingle({ _id: 'a', siteAttributes: ['x', 'y', 'x'] }));
  expect(table.a).toMatchObject({ name: '', siteAttributes: ['x', 'y'] });
  expect(table.b).toBe(stored.b);
  expect(reducer(table, saveSingle({ payload: { _id: 'a', name: 'New' } })).a!.name).toBe('New');
  expect(reducer(table, saveSingle(undefined))).toBe(table);
  expect(reducer(table, save(undefined))).toBe(table);
  expect(reducer(table, deleteTeskLocal('a'))).toEqual({ b: stored.b });
  expect(reducer(table, deleteTeskLocal('unknown'))).toBe(table);
});
