import { currentTeskSelector } from 'app/data/tesks/selectors';
import { setActiveImprovementIdea } from 'app/state/appState/actions';
import { Reporter } from 'app/utils/reporter';

import { seedId, seedIds } from '../../backend/seed/ids';
import { startSignedIn } from '../../tests/support/app';
import { updateIdea } from './updateIdea';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

const id = seedId('idea', 7);

async function open() {
  const app = await startSignedIn();
  await app.loadItems();
  app.store.dispatch(setActiveImprovementIdea(id));
  const shown = () => currentTeskSelector(app.state())!;
  return { ...app, shown };
}

it('changes the stored idea at once without a network, and only what the patches name', async () => {
  const { shown, state, world } = await open();
  const before = shown();
  world.isOffline = true;
  updateIdea(before, { categories: ['cost'], financialMetadata: { currency: 'PLN' } });
  updateIdea(before, { cycle: { suggestedToSites: seedIds('site', 2) } });
  updateIdea(before, { cycle: { suggestedToSites: seedIds('site', 1) } });
  const cost = { reviewCostReductionPerMonth: { value: '5' } };
  updateIdea(before, { cycle: { financialInformationCaptured: cost } });

  expect(state().data.tesks[id]).toMatchObject({
    name: before.name,
    categories: ['cost'],
    financialMetadata: { ...before.financialMetadata, currency: 'PLN' },
    cycle: {
      relateProblem: before.cycle.relateProblem,
      suggestedToSites: seedIds('site', 1),
      financialInformationCaptured: { ...before.cycle.financialInformationCaptured, ...cost },
    },
  });

  world.isOffline = false;
  await world.pass(60_000);
  expect(world.db.ideas.get(id)).toMatchObject({
    categories: ['cost'],
    cycle: { relateProblem: before.cycle.relateProblem, suggestedToSites: seedIds('site', 1) },
  });
});

it('keeps a photo that a colleague adds while the editor is open', async () => {
  const { shown, world } = await open();
  const seen = shown();
  const [first] = seen.cycle.relatePhotos;
  const theirs = seedId('media', 20);
  world.db.ideas.get(id).cycle.relatePhotos.push(theirs);
  updateIdea(seen, { cycle: { relatePhotos: [] } });
  await world.pass(60_000);
  expect(first).toBeDefined();
  expect(world.db.ideas.get(id).cycle.relatePhotos).toEqual([theirs]);
});

it('reports the change with the summary of the idea as it was', async () => {
  const track = jest.spyOn(Reporter, 'track').mockResolvedValue();
  const { shown } = await open();
  track.mockClear();
  const change = {
    cycle: 'validate',
    change: 'verify',
    isFirstInput: false,
    isNewCycleStep: false,
  };
  updateIdea(shown(), { cycle: { verify: false } }, change);
  updateIdea(shown(), { notes: 'n' });
  expect(track.mock.calls).toEqual([
    [
      'tesk.Update',
      expect.objectContaining({
        ...change,
        teskId: id,
        teskType: 'improvementIdea',
        verified: true,
      }),
    ],
  ]);
});
