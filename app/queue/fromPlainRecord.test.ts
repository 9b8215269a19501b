import { recordsOf } from 'app/data/framework';
import { fetchSingle as fetchRoutine } from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import { REHYDRATE } from 'app/state/persistence/constants';
import { reconcilePersistedState } from 'app/state/persistence/reconcile';

import { seedId } from '../../backend/seed/ids';
import { startSignedIn } from '../../tests/support/app';
import { documentsFolder, writeText } from 'app/platform/files';
import { fromPlainRecord } from './fromPlainRecord';
import { initialState } from './reducer';
import { hasPendingJobs } from './selectors';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

async function takePhoto(name: string): Promise<string> {
  await writeText(documentsFolder + name, name);
  return documentsFolder + name;
}

test('what waits in a plain record still goes out, and takes nothing away from colleagues', async () => {
  const app = await startSignedIn();
  const { quickActions, routines, findings, media } = app.world.db;
  const [item, walk] = [seedId('quickAction', 1), seedId('routine', 1)];
  await app.run(fetchRoutine(walk));
  const [first, theirs] = [seedId('media', 1), seedId('media', 3)];
  Object.assign(quickActions.get(item), { categories: ['cost'] });
  quickActions.get(item).beforePhase.media = [first, theirs];
  const whole = routineById(app.state(), walk)!;
  findings.add({ ...findings.get(seedId('finding', 1)), id: 'his', situation: 'His' });

  const raised = { id: 'local-1', situation: 'Mine', media: [await takePhoto('raised.jpg')] };
  const task = (id: string, entity: string, op: string, data: object) => ({
    [id]: { id, entity, error: null, tasks: [{ id: `task of ${id}`, op, data }] },
  });
  const photos = [{ id: first, url: 'https://host/1' }, await takePhoto('old.jpg')];
  const jobs = {
    ...task(item, 'quickAction', 'update', {
      notes: 'Mine',
      categories: ['waste'],
      beforePhase: { media: photos },
    }),
    ...task(walk, 'routine', 'update', {
      ...whole,
      notes: 'Mine',
      findings: [...recordsOf(whole.findings), raised],
    }),
    ...task('local-2', 'finding', 'create', { ...raised, id: 'local-2', routine: walk }),
  };
  const queue = { pendingJobIds: [null, item, walk, 'local-2'], jobs, idMapping: {} };
  const record = fromPlainRecord(JSON.parse(JSON.stringify({ ...app.state(), queue })));
  const payload = reconcilePersistedState(record, { queue: initialState });
  app.store.dispatch({ type: REHYDRATE, payload });
  await app.world.pass(20_000);

  expect(hasPendingJobs(app.state())).toBe(false);
  expect(quickActions.get(item)).toMatchObject({ notes: 'Mine', categories: ['waste', 'cost'] });
  const names = quickActions.get(item).beforePhase.media.map((id: string) => media.get(id));
  expect(names).toMatchObject([{ id: first }, { originalFileName: 'old.jpg' }, { id: theirs }]);
  expect(routines.get(walk).notes).toBe('Mine');
  const texts = findings
    .all()
    .flatMap(({ routine, situation }) => (routine === walk ? situation : []));
  expect(texts.filter((text) => text === 'Mine')).toHaveLength(2);
  expect(texts).toContain('His');
});
