/*
 * Opens the app in two tabs of one browser context, which share their storage, and checks that the
 * second takes over only when the first is closed, with the state that the first one left.
 */
import assert from 'node:assert/strict';

import { flow, see, signIn, theBackend, thePage } from '../support/flow';

interface Door {
  tovima: { store: { dispatch(action: object): void; getState(): { queue: object } } };
}

flow('a second tab waits, and goes on where the first one ended', async () => {
  await signIn();
  await see('Home');
  const first = thePage();
  const second = await first.context().newPage();
  await second.goto(first.url());
  const notice = second.getByText('Already open in another tab');
  await notice.waitFor();

  // Without a back end the new action can't be sent, so it stays in the queue, where the second
  // tab has to find it.
  await theBackend().control({ online: false });
  const payload = { name: 'Oil below press 4', images: [], challenge: null };
  await first.evaluate(
    (sent) => {
      (globalThis as unknown as Door).tovima.store.dispatch(sent);
    },
    { type: 'app/data/quickActions/CREATE', payload },
  );
  await first.waitForTimeout(1000);
  assert.ok(await notice.isVisible());
  await first.close();

  await second.getByRole('tablist').waitFor();
  const queue = await second.evaluate(() =>
    JSON.stringify((globalThis as unknown as Door).tovima.store.getState().queue),
  );
  assert.match(queue, /Oil below press 4/);
});
