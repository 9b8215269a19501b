import { setActiveImprovementIdea } from 'app/state/appState/actions';
import type { RequestAction } from 'app/state/network/types';
import { startBackend, type TestBackend } from '../../../tests/support/backend';
import { createDataStore } from '../../../tests/support/dataStore';
import {
  createRemote,
  deleteTesk,
  likeRemote,
  saveSingle,
  unlikeRemote,
  updateLocal,
  updateRemote,
} from './actions';
import {
  activeImprovementIdea,
  currentTeskSelector,
  improvementIdeaById,
  improvementIdeaByIdFactory,
  mixpanelSelector,
  normalizedCurrentTeskSelector,
  teskListSelector,
} from './selectors';
import type { ImprovementIdea } from './types';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

async function signedIn() {
  const app = createDataStore(backend);
  const { account } = await app.signIn('anna@example.com');
  return { ...app, me: account._id };
}

test('an idea is created, changed, liked and deleted through its requests', async () => {
  const { caller, dispatch, getState, me, send } = await signedIn();
  const store = async (request: RequestAction<ImprovementIdea>) =>
    dispatch(saveSingle(await send(request)));

  const made = await send(createRemote({ name: 'Hooks', owner: me }, caller()));
  const id = made._id;
  dispatch(saveSingle(made));
  expect(improvementIdeaById(getState(), id)).toMatchObject({ name: 'Hooks', owner: { _id: me } });

  const changes = { cycle: { relateIdea: 'Longer hooks' } };
  dispatch(updateLocal(id, changes));
  const local = improvementIdeaById(getState(), id)!;
  await store(updateRemote(id, changes, caller()));
  const { relateIdea, relateProblem } = improvementIdeaById(getState(), id)!.cycle;
  expect({ relateIdea, relateProblem }).toEqual({
    relateIdea: local.cycle.relateIdea,
    relateProblem: local.cycle.relateProblem,
  });

  await send(likeRemote({ id, ...caller() }));
  expect(await send(updateRemote(id, {}, caller()))).toMatchObject({ likedByMe: true });
  await send(unlikeRemote({ id, ...caller() }));
  expect(await send(updateRemote(id, {}, caller()))).toMatchObject({ likedByMe: false });

  await send(deleteTesk({ teskId: id, ...caller() }));
  await expect(send(updateRemote(id, {}, caller()))).rejects.toMatchObject({
    response: { status: 404 },
  });
});

test('an idea made here is read like one from the back end', () => {
  const { dispatch, getState } = createDataStore();
  dispatch(saveSingle({ _id: 'a', name: 'A' }));
  dispatch(saveSingle({ _id: 'b', name: 'B' }));
  expect(teskListSelector(getState())).toMatchObject([{ id: 'a' }, { id: 'b' }]);

  const [one, other] = [improvementIdeaByIdFactory(), improvementIdeaByIdFactory()];
  const a = one(getState(), 'a');
  expect(a).toMatchObject({ _id: 'a', id: 'a' });
  expect(other(getState(), 'b')).toMatchObject({ name: 'B' });
  expect(one(getState(), 'a')).toBe(a);
  expect(one(getState(), 'c')).toBeUndefined();
});

test('analytics learn what came of the active idea', () => {
  const { dispatch, getState } = createDataStore();
  expect(mixpanelSelector(getState())).toBeNull();
  expect(normalizedCurrentTeskSelector(getState())).toBeUndefined();

  const createdAt = new Date(Date.now() - 30.5 * 60 * 60 * 1000).toISOString();
  const cycle = { reviewImplemented: 2, verify: true, reviewCostReductionPerMonth: 50 } as const;
  dispatch(saveSingle({ _id: 'a', createdAt, categories: ['waste', 'cost', 'waste'], cycle }));
  dispatch(setActiveImprovementIdea('a'));
  expect(activeImprovementIdea(getState())).toBe(currentTeskSelector(getState()));
  expect(mixpanelSelector(getState())).toEqual({
    durationInDays: 1,
    durationInHours: 30,
    implemented: true,
    verified: true,
    benefits: ['waste', 'cost'],
    costReduction: 50,
    revenueGenerated: 0,
    investmentMade: 0,
    isValidatedForImplementation: false,
    isHighlighted: false,
    isValidatedForFinance: false,
  });

  jest.useFakeTimers({ now: Date.now() + 24 * 60 * 60 * 1000 });
  const later = mixpanelSelector(getState());
  expect(later).toMatchObject({ durationInDays: 2, durationInHours: 54 });
  expect(mixpanelSelector(getState())).toBe(later);
  jest.useRealTimers();

  const copy = normalizedCurrentTeskSelector(getState())!;
  copy.name = 'Changed by its reader';
  expect(activeImprovementIdea(getState())!.name).toBe('');
});
