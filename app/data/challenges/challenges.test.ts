import { setChallengeId } from 'app/state/appState/actions';
import { startBackend, type TestBackend } from '../../../tests/support/backend';
import { createDataStore } from '../../../tests/support/dataStore';
import {
  createRemote,
  deleteLocal,
  deleteRemote,
  fetchChallengeTesksRemote,
  fetchListRemote,
  fetchSingleRemote,
  saveList,
  saveSingle,
  setList,
  updateLocal,
  updateRemote,
} from './actions';
import { CREATE_CHALLENGE_REMOTE_SUCCESS, RESET_CHALLENGES } from './constants';
import {
  activeChallengeListSelector,
  challengeListSelector,
  currentChallengeSelector,
  normalizedCurrentChallengeSelector,
} from './selectors';
import type { Challenge } from './types';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

test('a challenge is created, shown, changed and deleted through its requests', async () => {
  const { caller, dispatch, getState, send, signIn } = createDataStore(backend);
  await signIn('anna@example.com');
  const page = await send<{ results: Challenge[] }>(fetchListRemote({ limit: 20 }, caller()));
  dispatch(saveList(page));
  expect(challengeListSelector(getState())).toHaveLength(page.results.length);

  const like = page.results[0]!;
  const form = {
    name: 'Less scrap',
    categories: ['waste', 'cost'] as Challenge['categories'],
    businessUnit: like.businessUnit._id,
    sites: like.sites.map(({ _id }) => _id),
    countries: like.countries.map(({ _id }) => _id),
    startAt: like.startAt,
    endAt: like.endAt,
  };
  const made = await send<Challenge>(createRemote(form, caller()));
  dispatch({ type: CREATE_CHALLENGE_REMOTE_SUCCESS, payload: made });
  dispatch(setChallengeId(made.id));
  expect(currentChallengeSelector(getState())).toMatchObject({
    id: made._id,
    name: 'Less scrap',
    account: { displayname: 'Anna' },
    sites: like.sites.map(({ name }) => ({ name })),
  });

  const changed = await send<Challenge>(updateRemote(made.id, { categories: ['cost'] }, caller()));
  dispatch(saveSingle(changed));
  expect(currentChallengeSelector(getState()).categories).toEqual(['cost']);
  const { categories, ...partial } = changed;
  dispatch(saveSingle(partial));
  expect(currentChallengeSelector(getState()).categories).toEqual(['cost']);
  expect(await send(fetchSingleRemote(made.id, caller()))).toEqual(changed);
  const items = await send(fetchChallengeTesksRemote(made.id, { ...caller(), page: 1, limit: 2 }));
  expect(items).toMatchObject({ results: [] });

  await send(deleteRemote(made.id, caller()));
  dispatch(deleteLocal(made.id));
  expect(currentChallengeSelector(getState())).toEqual({});
  expect(normalizedCurrentChallengeSelector(getState())).toEqual({});

  dispatch(setList({ results: [like] }));
  expect(challengeListSelector(getState())).toMatchObject([{ _id: like._id }]);
  dispatch({ type: RESET_CHALLENGES });
  expect(challengeListSelector(getState())).toEqual([]);
});

test('a local update keeps the tags unless it brings some', () => {
  const { dispatch, getState } = createDataStore();
  const tags = () => getState().data.challenges.a!.siteAttributes;
  dispatch(saveSingle({ _id: 'a', name: 'Old', siteAttributes: ['t'] }));
  dispatch(updateLocal('a', { name: 'New', siteAttributes: null as never }));
  expect(getState().data.challenges.a).toMatchObject({ name: 'New', siteAttributes: ['t'] });
  dispatch(updateLocal('a', { siteAttributes: [] }));
  expect(tags()).toEqual([]);
  dispatch(updateLocal('b', { name: 'Not stored' }));
  expect(Object.keys(getState().data.challenges)).toEqual(['a']);
});

test('a challenge is active strictly between its start and its end', () => {
  jest.useFakeTimers({ now: new Date('2024-05-10T12:00:00.000Z') });
  const { dispatch, getState } = createDataStore();
  const [before, now, after] = ['2024-05-09', '2024-05-10T12:00:00.000Z', '2024-05-11'];
  const periods = {
    running: [before, after],
    ended: [before, before],
    coming: [after, after],
    starting: [now, after],
    endless: [before, undefined],
    broken: ['soon', after],
  };
  const results = Object.entries(periods).map(([_id, [startAt, endAt]]) => ({
    _id,
    startAt,
    endAt,
  }));
  dispatch(saveList({ results }));
  const active = () => activeChallengeListSelector(getState()).map(({ _id }) => _id);
  expect(active()).toEqual(['running']);

  jest.setSystemTime(new Date('2024-05-10T12:00:00.001Z'));
  dispatch(saveSingle({ _id: 'other' }));
  expect(active()).toEqual(['running', 'starting']);
  jest.useRealTimers();
});
