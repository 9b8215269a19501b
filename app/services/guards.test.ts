import { showAlert } from 'app/platform/alert';
import { appIsIn, stateOf } from '../../tests/support/signedIn';

import { runIfOnline, runIfSynced } from './guards';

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

it.each([
  ['an action offline', 'offline', (action: () => void) => runIfOnline(action), 'Offline mode'],
  [
    'an item offline',
    'offline',
    (action: () => void) => runIfSynced('old', action),
    'Offline mode',
  ],
  [
    'an unsent item',
    'online',
    (action: () => void) => runIfSynced('new', action),
    'to be uploaded',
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
