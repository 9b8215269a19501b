/*
 * These tests run the signed-in app against a simulated back end and check how actions start
 * workflows. One broken run must leave the others going, equal actions must not displace each
 * other, and a bare request action must work without a workflow. Each test begins with a newly
 * started app.
 */
import { like } from 'app/data/tesks/actions';
import { fetchList as fetchNotifications } from 'app/data/notifications/actions';
import { fetchProfile } from 'app/state/appState/actions';
import { createRequestAction } from 'app/state/network/actions';
import { AppConfig } from 'app/utils/config';

import { seedIds } from '../../backend/seed/ids';
import { logged, startSignedIn } from '../../tests/support/app';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

let app: Awaited<ReturnType<typeof startSignedIn>>;
beforeEach(async () => (app = await startSignedIn()));

test('a workflow that breaks ends alone, and is reported', async () => {
  // The delay keeps the notifications under way while the other workflow breaks, so their arrival
  // later proves that the failure cancelled nothing else.
  app.world.faults.push({ late: 1000 });
  app.store.dispatch(fetchNotifications());
  await app.run({ type: like('x').type }); // without its payload
  expect(logged('error')).toHaveLength(1);
  await app.world.pass(1000);
  expect(app.state().data.notifications).not.toEqual({});
  // Drops the requests noted so far, so that index 0 below is the like.
  app.sent();
  await app.run(like('x'));
  expect(app.sent()[0]).toMatchObject({ request: expect.stringMatching(/x.like$/) });
});

test('every action starts a run of its own', async () => {
  const [one, other] = seedIds('account', 1, 2);
  app.store.dispatch(fetchProfile({ userId: one! }));
  await app.run(fetchProfile({ userId: other! }));
  const asked = app.sent().filter(({ request }) => request.includes('profile'));
  expect(asked).toHaveLength(2);
});

test('request actions are sent by whoever dispatches them; a failure is logged once', async () => {
  const url = `${AppConfig.apiURL}/me`;
  const outcomes: string[] = [];
  const { dispatch } = app.store;
  const ask = createRequestAction('ME', { url, method: 'GET' });
  app.store.subscribe(() => outcomes.push(String(app.state().network.requests.ME?.isPending)));
  dispatch(ask);
  await app.world.pass(10);
  // The Set folds repeated values, because the subscriber runs on each change of the store.
  expect([...new Set(outcomes)]).toEqual(['undefined', 'true', 'false']);
  expect(logged()).toEqual([
    `Error trying to send request to the URL ${url}. Details: Error: Request failed with status code 401`,
  ]);
});
