import { accountsSelector } from 'app/data/accounts/selectors';
import { currentSession } from 'app/data/sessions/selectors';
import { getInjectors, DAEMON } from 'app/state/injection/sagaInjector';
import { seedId } from 'app/../backend/seed/ids';
import { startSignedIn } from '../../../../tests/support/app';

import { addTeskTeamSaga, searchAccounts } from './workflow';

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

it('tells the log that a search has failed, without the secrets of its request', async () => {
  const { world, run, state } = await start();
  world.faults = [{ status: 500 }];
  const written = (['debug', 'warn', 'error'] as const).map((level) => jest.spyOn(console, level));
  await run(searchAccounts({ terms: 'erika' }));
  const log = JSON.stringify(written.map(({ mock }) => mock.calls));
  expect(log).toContain('status code 500');
  expect(log).not.toContain(currentSession(state()));
});
