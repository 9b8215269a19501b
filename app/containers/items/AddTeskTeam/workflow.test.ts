import { accountsSelector, normalizedAccountListSelector } from 'app/data/accounts/selectors';
import { currentSession } from 'app/data/sessions/selectors';
import { getInjectors, DAEMON } from 'app/state/injection/sagaInjector';
import { seedId, seedIds } from 'app/../backend/seed/ids';
import { startSignedIn } from '../../../../tests/support/app';

import { addTeskTeamSaga, fetchAccounts, searchAccounts } from './workflow';

jest.mock('app/platform/alert');

async function start() {
  const app = await startSignedIn();
  getInjectors(app.store).injectSaga('addTeskTeam', { saga: addTeskTeamSaga, mode: DAEMON }, {});
  return app;
}

it('keeps what an earlier search finds, even when its answer comes last', async () => {
  const { world, run, state } = await start();
  world.faults = [{ late: 500 }];
  await run(searchAccounts({ terms: 'erika' }));
  await run(searchAccounts({ terms: 'hugo', isCoach: true }), 1000);
  expect(Object.keys(accountsSelector(state()))).toEqual(
    expect.arrayContaining([seedId('account', 5), seedId('account', 8)]),
  );
});

it('no longer offers who has left the company or moved, once the list of all at the place lacks them', async () => {
  const { world, run, state } = await start();
  await run(fetchAccounts());
  const offered = () => normalizedAccountListSelector(state()).map(({ _id }) => _id);
  const [left, removed, moved] = seedIds('account', 14, 15, 16) as [string, string, string];
  expect(offered()).toEqual(expect.arrayContaining([left, removed, moved]));
  const count = offered().length;
  const { accounts } = world.db;
  Object.assign(accounts.get(left), { isDeleted: true });
  accounts.remove(removed);
  Object.assign(accounts.get(moved), { site: seedId('site', 2) });
  await run(fetchAccounts(), 100);
  expect(offered()).toHaveLength(count - 2);
  expect(offered()).toContain(moved);
});

it('tells the log that a search has failed, without the secrets of its request', async () => {
  const { world, run, state } = await start();
  world.faults = [{ status: 500 }];
  const written = (['debug', 'warn', 'error'] as const).map((level) => jest.spyOn(console, level));
  await run(searchAccounts({ terms: 'erika' }));
  const log = JSON.stringify(written.map(({ mock }) => mock.calls));
  expect(log).toContain('status code 500');
  expect(log).not.toContain(currentSession(state()));
});
