import assert from 'node:assert/strict';

import {
  dontSee,
  flow,
  press,
  see,
  sessionToken,
  signIn,
  theBackend,
  thePage,
  type,
} from '../support/flow';

interface Held {
  id: string;
  name: string;
  image: object | null;
  beforePhase: { situation: string; media: object[] };
  afterPhase: { solution: string };
  completedBy: { displayname: string } | null;
}

const ALDER = '5eed02000000000000000001';
const NAME = 'Oil below press 4';
const MINUTE = 60_000;

flow('a problem solved on the spot is told within a minute, offline', async () => {
  await signIn();
  await theBackend().control({ online: false });
  await see('Offline');
  const start = Date.now();

  await press('Create');
  await press('Quick action');
  await type('Title of your Quick action', NAME);
  await press('Add photo');
  await press('Take photo');
  await press('camera__shutter');
  await press('Save');
  await press('Create');

  await press("What's the problem?");
  await type('Write something about the problem', 'A seal leaks.');
  await press('Save');
  await see('Stage complete', 'A seal leaks.');

  await press('After');
  await press('What did you do?');
  await type('Write something about what you did to solve the situation', 'New seal put in.');
  await press('Save');
  await press('Who solved this problem?');
  await press('Anna Albers');
  await press('Save');
  await see('New seal put in.', 'Anna');
  assert.ok(Date.now() - start < MINUTE);

  await theBackend().control({ online: true });
  await dontSee('Offline');
  const [made, ...others] = await untilHeld();
  assert.equal(others.length, 0);
  assert.equal(made!.beforePhase.media.length, 1);
  assert.equal(made!.beforePhase.situation, 'A seal leaks.');
  assert.equal(made!.completedBy!.displayname, 'Anna');
  // The view has stayed where it was, under the id that the item has now.
  await see('New seal put in.');
  await press('Complete quick action');
  await press('Go to Review');
  await see('Review');
});

/** The items of this name, once the back end has heard of the solution and of who found it. */
async function untilHeld(): Promise<Held[]> {
  const session = await sessionToken();
  for (let tries = 0; tries < 200; tries++) {
    const stream = `/stream/${ALDER}/tesks/?limit=50`;
    const { results } = await theBackend().get<{ results: Held[] }>(stream, session);
    const ids = results.flatMap(({ id, name }) => (name === NAME ? id : []));
    const items = await Promise.all(
      ids.map((id) =>
        theBackend().get<Held>(`/organizations/${ALDER}/quick-actions/${id}`, session),
      ),
    );
    if (items.some(({ afterPhase, completedBy }) => afterPhase.solution && completedBy)) {
      return items;
    }
    await thePage().waitForTimeout(100);
  }
  return assert.fail('The back end never heard of the solution.');
}
