/*
 * These tests follow a quick action from the problem to its solution, for the owner and for a
 * colleague, with the back end absent, refusing or working. The screen is checked first, as the
 * app shows a change before it is sent. What arrived is then read from the back end by polling,
 * because sending goes on in the background.
 */
import assert from 'node:assert/strict';

import { ALDER, seedId } from '../../backend/seed/ids';
import {
  dontSee,
  flow,
  photograph,
  press,
  see,
  signIn,
  theBackend,
  thePage,
  type,
} from '../support/flow';
import { askBackend, untilHeld, untilThere } from '../support/held';

interface QuickAction {
  beforePhase: { situation: string; media: object[] };
  afterPhase: { solution: string };
  completedBy: { displayname: string } | null;
}

const MINUTE = 60_000;

async function tellSolution(solution: string) {
  await press('After');
  await press('What did you do?');
  await type('Write something about what you did to solve the situation', solution);
  await press('Save');
  await see('Stage complete', solution);
}

/** The quick action as the back end has it, once it has heard of the solution. */
const untilSolved = (id: string): Promise<QuickAction> =>
  untilThere('the solution', async () => {
    const item = await askBackend<QuickAction>(`{o}/quick-actions/${id}`);
    return item.afterPhase.solution ? item : undefined;
  });

flow('a problem solved on the spot is told within a minute, offline', async () => {
  await signIn();
  await theBackend().control({ online: false });
  await see('Offline');
  // The clock starts once the app is offline, so signing in does not count towards the minute.
  const start = Date.now();

  await press('Create');
  await press('Quick action');
  await type('Title of your Quick action', 'Oil below press 4');
  await photograph('add-image');
  await press('Create');

  await press("What's the problem?");
  await type('Write something about the problem', 'A seal leaks.');
  await press('Save');
  await see('Stage complete', 'A seal leaks.');
  await press('After');
  await press('Who solved this problem?');
  await press('Anna Albers');
  await press('Save');
  await see('Anna');
  await tellSolution('New seal put in.');
  assert.ok(Date.now() - start < MINUTE);

  await theBackend().control({ online: true });
  // More than one item of that name would mean that the same work was sent twice.
  const [made, ...others] = await untilHeld(['Oil below press 4']);
  assert.equal(others.length, 0);
  // The item is fetched anew, as the one found above may not have its solution yet.
  const { beforePhase, completedBy } = await untilSolved(made!.id);
  assert.deepEqual([beforePhase.situation, beforePhase.media.length], ['A seal leaks.', 1]);
  assert.equal(completedBy!.displayname, 'Anna');

  // The view has stayed where it was, under the id that the item has now.
  await press('Complete quick action');
  await press('Go to Review');
  await see('Cost reduction');
});

flow(
  "a colleague's quick action is solved; what was refused goes out again when asked",
  async () => {
    const id = seedId('quickAction', 10);
    await signIn();
    await press('Scharfe Kante am Blechregal');
    await see('Lena Vogt');
    const path = `/organizations/${ALDER}/quick-actions/${id}`;
    // One PATCH of exactly this item is to be refused with status 400. It has to be arranged
    // before the solution is saved.
    await theBackend().control({ fail: { method: 'PATCH', path, status: 400 } });
    await tellSolution('Blech gekürzt.');
    // The notice itself is pressed to reach Retry. The text is not typed again, so what arrives
    // must be the solution that was kept.
    await press('Something went wrong');
    await press('Retry');
    await untilSolved(id);
    await dontSee('Something went wrong');
    await press('item-header__menu');
    // Share shows that the menu has opened. Checked without it, a missing Delete could just mean
    // that the menu was not there yet.
    await see('Share');
    await dontSee('Delete');
  },
);

flow('a quick action is deleted by its owner, and gone from the feed', async () => {
  await signIn();
  await press('Oil on the floor');
  await press('item-header__menu');
  await see('Share');
  await press('Delete');
  await see('Delete Quick Action?');
  // The exact match within the dialog picks the button, not the question above it, which also
  // begins with this word.
  await press(thePage().getByRole('alertdialog').getByText('Delete', { exact: true }));
  // The feed has to be on the screen first, or the item would be missing for the wrong reason.
  await see('Tesks In Progress');
  await dontSee('Oil on the floor');
});
