import { documentsFolder, writeText } from 'app/platform/files';
import { RECORD } from 'app/state/persistence/constants';

import { seedId } from '../../backend/seed/ids';
import { startApp, startSignedIn } from '../../tests/support/app';
import { newPhone } from '../../tests/support/process';

import { hasPendingJobs } from './selectors';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

async function takePhoto(name: string): Promise<string> {
  await writeText(documentsFolder + name, name);
  return documentsFolder + name;
}

const [item, walk] = [seedId('quickAction', 1), seedId('routine', 1)];
const [first, theirs] = [seedId('media', 1), seedId('media', 3)];

/**
 * What the app had saved before its records had a form. That lies on phones as it is, so nothing in here
 * changes with the app: if a later one sends it wrongly, a step is missing, or does too little.
 */
async function plainRecord() {
  const raised = { id: 'local-1', situation: 'Mine', media: [await takePhoto('raised.jpg')] };
  const task = (id: string, entity: string, op: string, data: object) => ({
    [id]: { id, entity, error: null, tasks: [{ id: `task of ${id}`, op, data }] },
  });
  const photos = [{ id: first, url: 'https://host/1' }, await takePhoto('old.jpg')];
  const question = (id: string, type: string, response: unknown) => ({ id, type, response });
  const jobs = {
    ...task(item, 'quickAction', 'update', {
      notes: 'Mine',
      categories: ['waste'],
      beforePhase: { situation: 'Oil', media: photos },
    }),
    ...task(walk, 'routine', 'update', {
      id: walk,
      name: '5S walk',
      notes: 'Mine',
      status: 'inProgress',
      media: [],
      siteAttributes: [{ _id: seedId('siteAttribute', 1), name: 'Hall' }],
      selectedTeam: { id: seedId('team', 1), name: 'Paint shop' },
      checklistResponse: {
        id: 'local-answers',
        items: [question('item-2', 'text', 'Rags'), question('item-3', 'select', null)],
      },
      findings: [{ id: seedId('finding', 1), situation: 'Mine too' }, raised],
    }),
    torn: { id: 'torn', entity: 'finding' },
    ...task('local-2', 'finding', 'create', { ...raised, id: 'local-2', routine: walk }),
  };
  const sessions = { old: { _id: 'old', account: seedId('account', 1) } };
  const queue = { pendingJobIds: [null, item, walk, 'local-2'], jobs, idMapping: {} };
  return JSON.stringify({ data: { sessions }, queue, _persist: { version: -1 } });
}

test('what waits in a plain record still goes out, and takes nothing away from colleagues', async () => {
  await startSignedIn(null);
  newPhone();
  await writeText(documentsFolder + RECORD, await plainRecord());
  const { store, world, signIn } = await startApp();
  const { quickActions, routines, findings, checklistResponses, media } = world.db;
  Object.assign(quickActions.get(item), { categories: ['cost'] });
  quickActions.get(item).beforePhase.media = [first, theirs];
  findings.add({ ...findings.get(seedId('finding', 1)), id: 'his', situation: 'His' });
  expect(hasPendingJobs(store.getState())).toBe(true);
  await signIn('anna@example.com');
  await world.pass(20_000);

  expect(hasPendingJobs(store.getState())).toBe(false);
  const changed = quickActions.get(item);
  expect(changed).toMatchObject({ notes: 'Mine', categories: ['waste', 'cost'] });
  expect(changed.beforePhase.situation).toBe('Oil');
  const names = changed.beforePhase.media.map((id: string) => media.get(id));
  expect(names).toMatchObject([{ id: first }, { originalFileName: 'old.jpg' }, { id: theirs }]);
  const { checklistResponse, ...walked } = routines.get(walk);
  expect(walked).toMatchObject({ notes: 'Mine', selectedTeam: seedId('team', 1) });
  const { items } = checklistResponses.get(checklistResponse!);
  expect(items.find(({ id }) => id === 'item-2')!.response).toBe('Rags');
  const texts = findings
    .all()
    .flatMap(({ routine, situation }) => (routine === walk ? situation : []));
  expect(texts.filter((text) => text === 'Mine')).toHaveLength(2);
  expect(texts).toContain('His');
  expect(texts).toContain('Mine too');
});
