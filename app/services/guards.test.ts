import { showAlert } from 'app/platform/alert';
import { create } from 'app/data/quickActions/actions';
import { presentId } from 'app/queue/selectors';
import { alerts, startSignedIn } from '../../tests/support/app';
import type { Fault } from '../../tests/support/world';
import { appIsIn, stateOf } from '../../tests/support/signedIn';

import { runIfOnline, runIfSynced } from './guards';
import { waiting } from './waiting';
import { NavigationService } from './navigation/navigationService';

jest.mock('app/platform/alert');

const queue = { pendingJobIds: ['new'], currentJobId: null, jobs: {}, idMapping: {} };
const job = { id: 'new', tasks: [{ id: 'new' }], error: null };

const inNetwork = (status: string) =>
  appIsIn(stateOf({}, { network: { status }, queue: { ...queue, jobs: { new: job } } }));

beforeEach(() => jest.clearAllMocks());

it('runs what needs the back end and hands on its result', () => {
  inNetwork('online');
  expect(runIfOnline(() => 'done')).toBe('done');
  expect(runIfSynced('old', () => 'done')).toBe('done');
  expect(showAlert).not.toHaveBeenCalled();
});

it('says what is the matter with an item that the back end refuses', () => {
  const refused = { ...job, error: 'The site is closed' };
  appIsIn(
    stateOf({}, { network: { status: 'online' }, queue: { ...queue, jobs: { new: refused } } }),
  );
  runIfSynced('new', jest.fn());
  expect(showAlert).toHaveBeenCalledWith(
    'Something went wrong',
    expect.stringContaining('The site is closed'),
    expect.anything(),
  );
});

describe('what needs an item to be there as it is here', () => {
  async function press(fault?: Fault) {
    const app = await startSignedIn();
    await app.run(create({ name: 'Oil', images: [], challenge: null }));
    if (fault) app.world.rule = ({ request }) => (/^POST/.test(request) ? fault : undefined);
    const { activeQuickActionId: id } = app.state().appState;
    const action = jest.fn();
    runIfSynced(id, action);
    runIfSynced(id, action); // a second tap
    expect(waiting.get().giveUp).toBeDefined();
    return { ...app, action, id };
  }

  it('waits for changes on their way, and runs once', async () => {
    const { action, id, state, world } = await press();
    await world.pass(10_000);
    expect(action.mock.calls).toEqual([[presentId(state(), id)]]);
    expect(presentId(state(), id)).not.toBe(id);
    expect([waiting.get().giveUp, alerts()]).toEqual([undefined, []]);
  });

  it.each([
    ['gives it up', () => waiting.get().giveUp!()],
    // As with a message that is tapped meanwhile.
    ['goes to another item', () => NavigationService.navigate({ routeName: 'QuickActionView' })],
  ])('covers nothing and never runs for who %s', async (_, leave) => {
    const { action, world } = await press();
    leave();
    await world.pass(10);
    expect(waiting.get().giveUp).toBeUndefined();
    await world.pass(10_000);
    expect([action.mock.calls, alerts()]).toEqual([[], []]);
  });

  it('is refused as soon as it turns out that the item can’t be sent', async () => {
    const { action, world } = await press({ status: 403 });
    await world.pass(10_000);
    expect(alerts()).toEqual([expect.stringMatching(/^Something went wrong: Oil/)]);
    expect(action).not.toHaveBeenCalled();
  });
});

it.each([
  ['an action offline', 'offline', (action: () => void) => runIfOnline(action), 'Offline mode'],
  [
    'an item offline',
    'offline',
    (action: () => void) => runIfSynced('old', action),
    'Offline mode',
  ],
  [
    'an unsent item offline',
    'offline',
    (action: () => void) => runIfSynced('new', action),
    'to be uploaded',
  ],
])('refuses %s and says why', (_, status, run, reason) => {
  inNetwork(status);
  const action = jest.fn();
  expect(run(action)).toBeUndefined();
  expect(action).not.toHaveBeenCalled();
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledWith('Not available', expect.stringContaining(reason));
});
