import { setActiveQuickAction } from 'app/state/appState/actions';
import { startBackend, type TestBackend } from '../../../tests/support/backend';
import { createDataStore } from '../../../tests/support/dataStore';
import {
  createRemote,
  deleteLocal,
  deleteRemote,
  likeRemote,
  saveSingle,
  unlikeRemote,
  updateLocal,
  updateRemote,
} from './actions';
import { activeQuickAction, quickActionById, quickActionsSelector } from './selectors';
import type { QuickAction } from './types';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

test('a quick action is created, changed, liked and deleted through its requests', async () => {
  const { caller, dispatch, getState, send, signIn } = createDataStore(backend);
  const { account } = await signIn('anna@example.com');
  const { businessUnit, country, site } = getState().data.accounts[account._id]!;
  const location = { businessUnit: businessUnit!, country: country!, site: site!, tags: [] };
  const made = await send<QuickAction>(
    createRemote({ name: 'Spill', location, team: {} }, caller()),
  );
  const { id } = made;
  dispatch(saveSingle(made));
  dispatch(setActiveQuickAction(id));
  expect(activeQuickAction(getState())).toMatchObject({
    name: 'Spill',
    team: { owner: { displayname: 'Anna' } },
    location: { site: { name: 'Hamburg' } },
  });

  const changes = { reviewPhase: { timeTracking: { timeInvested: 60000 } } };
  dispatch(updateLocal(id, changes));
  const local = activeQuickAction(getState())!;
  dispatch(saveSingle(await send<QuickAction>(updateRemote(id, changes, caller()))));
  expect(activeQuickAction(getState())!.reviewPhase).toMatchObject(local.reviewPhase);

  await send(likeRemote({ id, ...caller() }));
  expect(await send(updateRemote(id, {}, caller()))).toMatchObject({ likedByMe: true });
  await send(unlikeRemote({ id, ...caller() }));
  expect(await send(updateRemote(id, {}, caller()))).toMatchObject({ likedByMe: false });

  await send(deleteRemote({ id, ...caller() }));
  dispatch(deleteLocal(id));
  expect(quickActionById(getState(), id)).toBeUndefined();
  expect(quickActionsSelector(getState())).toEqual([]);
  await expect(send(updateRemote(id, {}, caller()))).rejects.toMatchObject({
    response: { status: 404 },
  });
});
