import { saveSingle as saveAccount } from 'app/data/accounts/actions';
import { idOf, idsOf } from 'app/data/framework';
import { saveSingle as savePhoto } from 'app/data/photos/actions';
import { quickActionById, quickActionsSelector } from 'app/data/quickActions/selectors';
import { saveSingle as saveIdea } from 'app/data/tesks/actions';
import { improvementIdeaById, teskListSelector } from 'app/data/tesks/selectors';
import type { MediaObject } from 'app/data/photos/types';
import { startBackend, type TestBackend } from '../../../tests/support/backend';
import { createDataStore } from '../../../tests/support/dataStore';
import { deleteLocal, save, saveSingle, set } from './actions';
import { list, listByFilter, streamItemById } from './selectors';
import type { StreamItem } from './types';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

/** The first page of the feed, stored. */
async function withFeed() {
  const app = createDataStore(backend);
  const session = await app.signIn('anna@example.com');
  const feed = await app.ask<{ results: StreamItem[] }>('GET', '/stream/{org}/tesks/');
  app.dispatch(save(feed.results));
  return { ...app, me: session.account._id, page: feed.results };
}

test('a feed page stores its entries and the whole items that they bring along', async () => {
  const { getState, page } = await withFeed();
  const entries = list(getState());
  expect(entries.map(({ id }) => id).sort()).toEqual(page.map(({ id }) => id).sort());
  for (const entry of entries) {
    const sent = page.find(({ id }) => id === entry.id)!;
    expect(entry).not.toHaveProperty('metadata');
    expect(entry.owner).toMatchObject({
      displayname: sent.owner.displayname,
      organization: { name: 'Alder Works' },
    });
    const read = entry.type === 'quickAction' ? quickActionById : improvementIdeaById;
    expect(read(getState(), entry.id)).toMatchObject({ id: entry.id, name: sent.name });
  }
  const items = [...teskListSelector(getState()), ...quickActionsSelector(getState())];
  expect(items).toHaveLength(page.length);
});

test('what arrives unchanged changes nothing', async () => {
  const { ask, dispatch, getState } = await withFeed();
  const { data } = getState();
  const again = await ask<{ results: StreamItem[] }>('GET', '/stream/{org}/tesks/');
  dispatch(save(again.results));
  dispatch(set(again.results));
  expect(getState().data).toBe(data);
});

test('only what shows a changed record is read anew', async () => {
  const { dispatch, getState, me } = await withFeed();
  const before = { entries: list(getState()), ideas: teskListSelector(getState()) };
  const [first] = before.ideas;

  dispatch(saveIdea({ ...first!, name: 'Changed' }));
  const ideas = teskListSelector(getState());
  expect(list(getState())).toBe(before.entries);
  expect(ideas.filter((idea, i) => idea !== before.ideas[i])).toEqual([
    expect.objectContaining({ name: 'Changed' }),
  ]);

  dispatch(savePhoto({ id: 'unseen' } as MediaObject));
  expect(teskListSelector(getState())).toBe(ideas);

  dispatch(saveAccount({ payload: { _id: me, displayname: 'Annika' } }));
  const shows = ({ owner, coach, collaborators }: (typeof before.entries)[number]) =>
    idsOf([owner, coach ?? '', ...collaborators!]).includes(me);
  const entries = list(getState());
  expect(entries.some(shows)).toBe(true);
  entries.forEach((entry, i) => expect(entry !== before.entries[i]).toBe(shows(entry)));
});

test('a refreshed feed replaces entries and ideas, not quick actions', async () => {
  const { dispatch, getState, page } = await withFeed();
  const quickActions = quickActionsSelector(getState());
  const idea = page.find(({ type }) => type === 'improvementIdea')!;
  dispatch(set([idea]));
  expect(list(getState()).map(({ id }) => id)).toEqual([idea.id]);
  expect(teskListSelector(getState()).map(({ id }) => id)).toEqual([idea.id]);
  expect(quickActionsSelector(getState())).toBe(quickActions);

  dispatch(set([]));
  expect(list(getState())).toHaveLength(1);
});

test('entries are found by their stored fields', async () => {
  const { dispatch, getState, me } = await withFeed();
  const made = { id: 'made-here', type: 'quickAction', owner: me, image: '/docs/a.jpg' } as const;
  dispatch(saveSingle(made));
  const mine = listByFilter(getState(), { owner: me });
  expect(mine.every(({ owner }) => idOf(owner) === me)).toBe(true);
  expect(mine).toContainEqual(expect.objectContaining({ id: 'made-here', image: '/docs/a.jpg' }));
  expect(mine.length).toBeLessThan(list(getState()).length);
  expect(listByFilter(getState(), { owner: me })).toBe(mine);
  expect(listByFilter(getState(), { type: 'quickAction', owner: me })).not.toHaveLength(0);
  expect(listByFilter(getState(), {})).toEqual(list(getState()));
  expect(listByFilter(getState())).toEqual(list(getState()));
  expect(listByFilter(getState(), { owner: undefined })).toEqual([]);

  dispatch(deleteLocal('made-here'));
  expect(listByFilter(getState(), { owner: me })).toHaveLength(mine.length - 1);
});

test('an unknown id gives a record that, saved back, is not stored', async () => {
  const { dispatch, getState } = await withFeed();
  const { data } = getState();
  const unknown = streamItemById(getState(), 'unknown');
  expect(unknown).toEqual({ id: 'unknown' });
  expect(streamItemById(getState(), 'unknown')).toBe(unknown);
  dispatch(saveSingle({ ...unknown, challengeId: 'c' }));
  dispatch(save([{ id: 'a', type: 'other' as never }]));
  expect(getState().data).toBe(data);
});
