import { idOf } from 'app/data/framework';
import { setAccountIdForProfile } from 'app/state/appState/actions';
import { startBackend, type TestBackend } from '../../../tests/support/backend';
import { createDataStore } from '../../../tests/support/dataStore';
import { save } from './actions';
import { activitySelector, statsSelector } from './selectors';
import type { ComputedProfile } from './types';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

test('the profile is that of the signed-in person until another one is shown', async () => {
  const { ask, dispatch, getState, signIn } = createDataStore(backend);
  const { account: anna } = await signIn('anna@example.com');
  const fetchProfile = async (id: string) => {
    const path = `{o}/computed/profile/?device=mobile&accountId=${id}`;
    const { account, activity, stats } = await ask<ComputedProfile>('GET', path);
    dispatch(save({ id: idOf(account), activity, stats }));
    return account;
  };
  expect(activitySelector(getState())).toBeUndefined();
  expect(statsSelector(getState())).toBeUndefined();

  await fetchProfile(anna._id);
  const activity = activitySelector(getState())!;
  const collaborator = idOf(activity.currentCollaborators[0])!;
  expect(activity.lastCompletedTesks[0]).toMatchObject({ owner: { displayname: 'Anna' } });
  expect(getState().data.accounts).toHaveProperty(collaborator);
  expect(getState().data.accounts[anna._id]!.siteAttributes).toHaveLength(2);

  dispatch(setAccountIdForProfile(collaborator));
  expect(statsSelector(getState())).toBeUndefined();
  await fetchProfile(collaborator);
  expect(statsSelector(getState())).toHaveProperty('inProgressTesks');

  dispatch(setAccountIdForProfile());
  expect(activitySelector(getState())).toEqual(activity);
});
