import { Alert } from 'react-native';
import { idsOf, type Read } from 'app/data/framework';
import type { MediaObject } from 'app/data/photos/types';
import type { QuickAction } from 'app/data/quickActions/types';
import { saveSingle as saveRoutine } from 'app/data/routines/actions';
import type { Routine } from 'app/data/routines/types';
import type { StreamItem } from 'app/data/streamItems/types';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { seedId } from '../../../backend/seed/ids';
import { startBackend, type TestBackend } from '../../../tests/support/backend';
import { createDataStore } from '../../../tests/support/dataStore';
import { addressFinding } from './actions';
import { findingById } from './selectors';
import type { Finding } from './types';

const ANNA = seedId('account', 1);
const PHOTO = seedId('media', 1);

const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
const uploadImage = jest.fn(async () => ({ id: PHOTO }) as MediaObject);

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
beforeEach(async () => {
  jest.clearAllMocks();
  await backend.control({ reset: true });
  // Requests run in real time; only what the app itself puts off waits for the test.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'Date'] });
});
afterEach(() => jest.useRealTimers());
afterAll(() => backend.stop());

/** Anna, with the routine in which she is to deal with findings. */
async function start() {
  const app = createDataStore(backend, { Media: { uploadImage } });
  await app.signIn('anna@example.com');
  app.dispatch(saveRoutine(await app.ask<Routine>('GET', `{o}/routines/${seedId('routine', 1)}`)));
  const ownItems = async () => {
    const path = `/stream/{org}/tesks/?limit=100&filters[owner]=${ANNA}`;
    return (await app.ask<{ results: StreamItem[] }>('GET', path)).results;
  };
  return {
    ...app,
    ownItems,
    finding: (number: number) => findingById(app.getState(), seedId('finding', number))!,
    linkedItem: async (number: number) =>
      (await app.ask<Finding>('GET', `{o}/findings/${seedId('finding', number)}`)).teskId,
  };
}

test('a finding with a solution becomes a completed quick action', async () => {
  const { dispatch, finding, getState, linkedItem } = await start();
  const [stored] = finding(1).media as MediaObject[];
  const solution = { description: 'Cleaned', media: [stored!, '/documents/new.jpg'] };
  const made = (await dispatch(addressFinding({ finding: finding(1), solution }))) as QuickAction;

  expect(made).toMatchObject({
    name: finding(1).situation,
    status: 'completed',
    beforePhase: { media: [{ id: stored!.id }] },
    afterPhase: { solution: 'Cleaned', media: [{ id: stored!.id }, { id: PHOTO }] },
  });
  expect(uploadImage.mock.calls).toEqual([['/documents/new.jpg']]);
  expect(await linkedItem(1)).toBe(made.id);
  expect(finding(1).teskId).toBe(made.id);
  expect(getState().data.quickActions).toHaveProperty(made.id);
  expect(alert).not.toHaveBeenCalled();
});

test('who presses again before there is an answer makes no second item', async () => {
  const { dispatch, finding, ownItems } = await start();
  const before = await ownItems();
  const request = { finding: finding(1), solution: { description: 'Cleaned' } };
  const press = () => dispatch(addressFinding(request));
  const [first, second] = await Promise.all([press(), press()]);
  expect(first).toBeDefined();
  expect(second).toBe(first);
  expect(await ownItems()).toHaveLength(before.length + 1);
});

test('an idea made from a finding has its newest text, and its assignees but for maker and finder', async () => {
  const { ask, dispatch, finding, getState, linkedItem } = await start();
  const situation = `${'x'.repeat(139)}😀 and more`; // the limit lies in the middle of the emoji
  const seen = finding(2);
  await ask('PATCH', `{o}/findings/${seen.id}`, { situation });
  const made = (await dispatch(addressFinding({ finding: seen }))) as ImprovementIdea;

  const people = idsOf(seen.assignees);
  expect(people).toContain(ANNA);
  expect(made.collaborators.map(({ _id }) => _id)).toEqual(
    people.filter((id) => id !== ANNA && id !== seen.createdBy),
  );
  expect(made.name).toBe('x'.repeat(139));
  expect(made.cycle.relateProblem).toBe(situation);
  expect(await linkedItem(2)).toBe(made._id);
  expect(getState().data.tesks).toHaveProperty(made._id);
});

/** Lets the next link of a finding to its item fail. */
const failToLink = ({ id, organization }: Read<Finding>) =>
  backend.control({
    fail: {
      method: 'PATCH',
      path: `/organizations/${organization}/findings/${id}`,
      body: { message: 'No' },
    },
  });

const failToUpload = async () => void uploadImage.mockRejectedValueOnce(new Error('No'));

test.each([
  ['an idea whose link fails', 2, failToLink],
  ['a quick action whose link fails', 1, failToLink],
  ['a quick action whose photo fails', 1, failToUpload],
])('another try goes on with %s', async (_, number, fail) => {
  const { dispatch, finding, getState, linkedItem, ownItems } = await start();
  const before = await ownItems();
  const { data } = getState();
  await fail(finding(number));
  const request = {
    finding: finding(number),
    solution: { description: 'Cleaned', media: ['/documents/new.jpg'] },
  };

  expect(await dispatch(addressFinding(request))).toBeUndefined();
  expect(getState().data).toBe(data);
  jest.advanceTimersByTime(499);
  expect(alert).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(alert.mock.calls[0]!.slice(0, 2)).toEqual([
    'Error',
    expect.stringMatching(/^What you made of this Finding is saved.*Details: No$/s),
  ]);

  const made = (await dispatch(addressFinding(request))) as QuickAction;
  expect(await ownItems()).toHaveLength(before.length + 1);
  expect(await linkedItem(number)).toBe(made.id);
});

test('another try makes a new quick action when the first was deleted meanwhile', async () => {
  const { ask, dispatch, finding, linkedItem } = await start();
  const solution = { description: 'Cleaned', media: ['/documents/new.jpg'] };
  const request = { finding: finding(1), solution };
  let deleted: string | null | undefined;
  uploadImage.mockImplementationOnce(async () => {
    while (!deleted) deleted = await linkedItem(1);
    await ask('DELETE', `{o}/quick-actions/${deleted}`);
    return { id: PHOTO } as MediaObject;
  });
  expect(await dispatch(addressFinding(request))).toBeUndefined();
  const made = (await dispatch(addressFinding(request))) as QuickAction;
  expect(made.id).not.toBe(deleted);
  expect(await linkedItem(1)).toBe(made.id);
});

test.each([1, 2])('an item deleted before it was linked is forgotten: %s', async (number) => {
  const { ask, dispatch, finding, linkedItem, ownItems } = await start();
  const before = (await ownItems()).map(({ id }) => id);
  const madeSince = async () => (await ownItems()).find(({ id }) => !before.includes(id))!;
  await failToLink(finding(number));
  await dispatch(addressFinding({ finding: finding(number) }));
  const { id, type } = await madeSince();
  await ask('DELETE', `{o}/${type === 'quickAction' ? 'quick-actions' : 'tesks'}/${id}`);

  expect(await dispatch(addressFinding({ finding: finding(number) }))).toBeDefined();
  expect(await linkedItem(number)).toBe((await madeSince()).id);
});

test('another try never takes the item of a finding that reads the same', async () => {
  const { ask, dispatch, finding, linkedItem } = await start();
  const { situation } = finding(1);
  await ask('PATCH', `{o}/findings/${finding(2).id}`, { situation });
  const solve = (number: number) => {
    const alike = { ...finding(number), teskType: 'QuickAction' as const };
    return dispatch(addressFinding({ finding: alike, solution: { description: String(number) } }));
  };
  const first = (await solve(1)) as QuickAction;
  const path = `/organizations/${finding(2).organization}/quick-actions`;
  await backend.control({ fail: { method: 'POST', path } });
  expect(await solve(2)).toBeUndefined();
  const now = Date.now() + 10_000; // by then the lists have caught up
  jest.spyOn(Date, 'now').mockReturnValue(now);
  const second = (await solve(2)) as QuickAction;
  expect(second.id).not.toBe(first.id);
  expect(await linkedItem(1)).toBe(first.id);
});

test('a finding that the back end lacks leaves no item behind', async () => {
  const { dispatch, finding, ownItems } = await start();
  const before = await ownItems();
  const unsent = { ...finding(2), id: 'local-1' };
  expect(await dispatch(addressFinding({ finding: unsent }))).toBeUndefined();
  expect(await ownItems()).toEqual(before);
  jest.runOnlyPendingTimers();
  expect(alert).toHaveBeenCalledTimes(1);
});

test.each([null, undefined])(
  'a finding whose kind is %s becomes a quick action',
  async (teskType) => {
    const { dispatch, finding, getState } = await start();
    const made = await dispatch(addressFinding({ finding: { ...finding(2), teskType } }));
    expect(getState().data.quickActions).toHaveProperty(made!.id!);
  },
);

test('a finding that is to become something unknown sends and says nothing', async () => {
  const { dispatch, finding, ownItems } = await start();
  const before = await ownItems();
  const odd = { ...finding(1), teskType: 'Project' as never };
  expect(await dispatch(addressFinding({ finding: odd }))).toBeUndefined();
  expect(await ownItems()).toEqual(before);
  expect(alert).not.toHaveBeenCalled();
});
