/*
 * Checks when photos leave the device, by running the app with test doubles for its files and
 * cipher and a simulated server and clock. Each test starts signed in with two photos taken,
 * dispatches changes, lets time pass and then asks `left` which files remain. Waits of 20 seconds
 * hold several of the sweeper's rounds, which are five seconds apart.
 */
import { create, updateSingle } from 'app/data/quickActions/actions';
import { activeQuickAction } from 'app/data/quickActions/selectors';
import { fileExists } from 'app/platform/files';
import { reenqueueJob } from 'app/queue/actions';
import { entityRemoteId } from 'app/queue/selectors';
import { draftPlace } from 'app/services/navigation/useDraft';
import { keepDraft } from 'app/state/drafts/draftAt';
import { getPersistor } from 'app/state/persistence/persistor';

import { startApp, startSignedIn } from '../../tests/support/app';
import { heldPhotos, photos, takePhotos } from '../../tests/support/photos';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));
jest.mock('app/platform/cipher', () => jest.requireActual('../../tests/support/plainCipher'));

let app: Awaited<ReturnType<typeof startSignedIn>>;
beforeEach(async () => {
  app = await startSignedIn();
  await takePhotos();
});
afterEach(() => jest.restoreAllMocks());

function capture(images: string[] = photos) {
  app.store.dispatch(create({ name: 'Oil', images, challenge: null }));
  return app.state().appState.activeQuickActionId;
}
/**
 * In the order of `photos`: [false, true] means that the first file is gone and the second is
 * still there.
 */
const left = async () => Promise.all(photos.map(fileExists));

// The second step hands in the path of a file that is already deleted, together with a new one.
// The item must end up with both, since the queue still knows what became of the first.
test('photos go once they are sent; a screen that hands back the path of one loses nothing', async () => {
  const id = capture([photos[0]]);
  await app.world.pass(20_000);
  expect(await left()).toEqual([false, true]);
  await app.run(updateSingle({ beforePhase: { media: photos } }), 20_000);
  expect(await left()).toEqual([false, false]);
  expect(heldPhotos(app, id)).toEqual(['first.jpg', 'second.jpg']);
});

// The 400 for PATCH requests keeps the change with the second photo waiting; it doesn't name the
// first photo, which goes. Once the rule is lifted and the job queued again, the second follows.
test('a photo that a waiting change names stays until that is sent', async () => {
  const id = capture([photos[0]]);
  app.store.dispatch(updateSingle({ afterPhase: { media: [photos[1]] } }));
  app.world.rule = ({ request }) => (request.startsWith('PATCH') ? { status: 400 } : undefined);
  await app.world.pass(30_000);
  expect(await left()).toEqual([false, true]);
  app.world.rule = () => undefined;
  await app.run(reenqueueJob(id), 20_000);
  expect(await left()).toEqual([false, false]);
});

// A draft counts wherever it names a path, in `value` or in `seen`, as the sweeper walks through
// all of it. keepDraft without content drops the draft, and the files go.
test('a photo stays as long as somebody is writing about it', async () => {
  const place = draftPlace('edited finding', 'finding');
  keepDraft(place, { value: { media: photos }, seen: { media: [photos[0]] } });
  capture();
  await app.world.pass(20_000);
  expect(await left()).toEqual([true, true]);
  keepDraft(place);
  await app.world.pass(20_000);
  expect(await left()).toEqual([false, false]);
});

test('a photo stays until the device has saved what became of it', async () => {
  const saving = jest.spyOn(getPersistor()!, 'saved').mockRejectedValue(new Error('No room'));
  capture();
  await app.world.pass(20_000);
  // Shows that the sweeper got as far as asking; otherwise the files might have stayed for another
  // reason.
  expect(saving).toHaveBeenCalled();
  expect(await left()).toEqual([true, true]);
  saving.mockRestore();
  // Nothing is dispatched before this wait: a failed save makes the sweeper look again even at an
  // unchanged state.
  await app.world.pass(20_000);
  expect(await left()).toEqual([false, false]);
});

test('the next start finishes what the last one left, and forgets what nobody can name', async () => {
  jest.spyOn(getPersistor()!, 'saved').mockRejectedValue(new Error('The app ends'));
  capture([photos[0]]);
  await app.world.pass(20_000);
  expect(await left()).toEqual([true, true]);
  await app.world.end();

  const second = await startApp();
  await second.world.pass(20_000);
  expect(await left()).toEqual([false, false]); // nobody has used the second one
  // The entry outlives its file during this start: entries are forgotten after a start's first
  // look, and for files that were already missing then.
  expect(Object.keys(second.store.getState().queue.uploads)).toEqual([photos[0]]);
  await second.world.pass(5_000);
  await second.world.end();

  const third = await startApp();
  await third.world.pass(20_000);
  // This start finds the file missing at its first look, so the entry is dropped.
  expect(third.store.getState().queue.uploads).toEqual({});
});

test('a photo that was taken away before it was sent leaves the device too', async () => {
  capture([]);
  await app.world.pass(6_000);
  app.world.isOffline = true;
  await app.world.pass(6_000);
  for (const media of [[photos[0]], []]) {
    // Read anew each time, so that the removal is made against the item that already has the
    // photo.
    const seen = activeQuickAction(app.state())!;
    app.store.dispatch(updateSingle({ beforePhase: { media } }, seen));
  }
  expect(await left()).toEqual([true, true]);
  app.world.isOffline = false;
  await app.world.pass(30_000);
  expect(await left()).toEqual([false, true]);
});

test('a photo for an item that a colleague has deleted leaves the device', async () => {
  const id = capture([]);
  await app.world.pass(6_000);
  // The server knows the item under its own id, not under the one that capture gives.
  app.world.db.quickActions.remove(entityRemoteId(app.state(), id)!);
  await app.run(updateSingle({ beforePhase: { media: [photos[0]] } }), 20_000);
  expect(await left()).toEqual([false, true]);
});
