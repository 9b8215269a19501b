import { create } from 'app/data/quickActions/actions';
import { Media } from 'app/media';
import { showAlert } from 'app/platform/alert';
import { writeText } from 'app/platform/files';
import { logout, logoutKeepingWork } from 'app/state/session/actions';

import { alerts, startSignedIn } from '../../../tests/support/app';
import { heldPhotos, photos, takePhotos } from '../../../tests/support/photos';
import type { Fault } from '../../../tests/support/world';
import { reenqueueJob } from '../actions';
import { entitySyncStatus, jobError } from '../selectors';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../../tests/support/memoryFiles'));

let app: Awaited<ReturnType<typeof startSignedIn>>;
beforeEach(async () => {
  app = await startSignedIn();
  await takePhotos();
});

function capture(images: string[], ...faults: Fault[]) {
  app.world.faults.push({ late: 0 }, ...faults); // the first request asks for the organisation
  app.store.dispatch(create({ name: 'Oil', images, challenge: null }));
  return app.state().appState.activeQuickActionId;
}

const uploads = () =>
  app.sent().filter(({ request }) => request === 'POST {o}/media/upload').length;

const held = (id: string) => heldPhotos(app, id);

test('photos on a slow line get there in one turn, and no other job sends its own meanwhile', async () => {
  const id = capture([photos[0]], { slow: 400_000 });
  const next = capture([photos[1]]);
  await app.world.pass(400_000);
  expect([uploads(), entitySyncStatus(app.state(), next)]).toEqual([1, 'pending']);
  await app.world.pass(20_000);
  expect([held(id), held(next)]).toEqual([['first.jpg'], ['second.jpg']]);
  expect(uploads()).toBe(1);
});

test('a photo on its way is not sent a second time, whoever asks, nor one that has arrived', async () => {
  const id = capture([photos[0]], { late: 3_000 });
  await app.world.pass(6_000);
  const asked = Media.uploadImage(photos[0]);
  await app.world.pass(6_000);
  const media = await asked;
  expect(await Media.uploadImage(photos[0])).toEqual(media);
  expect([uploads(), held(id)]).toEqual([1, ['first.jpg']]);
});

test.each([
  ['organisation is asked for', []],
  ['photo is sent', [{ late: 0 }]],
])('a session that turns out to be over when the %s ends as everywhere', async (_, before) => {
  app.world.faults.push(...before, { status: 401 });
  app.store.dispatch(create({ name: 'Oil', images: [photos[0]], challenge: null }));
  const id = app.state().appState.activeQuickActionId;
  await app.world.pass(30_000);
  const [, , buttons] = jest.mocked(showAlert).mock.lastCall!;
  expect(alerts()).toEqual(['Atention: Your session has expired, please login again.']);
  expect([jobError(app.state(), id), app.sent().length]).toEqual([null, before.length + 1]);
  buttons![0]!.onPress!();
  await app.world.pass(10);
  await app.signIn('anna@example.com');
  await app.world.pass(10_000);
  expect(held(id)).toEqual(['first.jpg']);
});

test.each([
  ['organisation', [], {}],
  ['photo', [{ late: 0 }], {}],
  ['photo', [{ late: 0 }], '<html>Welcome to our guest network</html>'],
])('a page on the way that answers for the %s loses no photo', async (_, before, body) => {
  app.world.faults.push(...before, { status: 200, body });
  app.store.dispatch(create({ name: 'Oil', images: photos, challenge: null }));
  const id = app.state().appState.activeQuickActionId;
  await app.world.pass(20_000);
  expect(held(id)).toEqual(['first.jpg', 'second.jpg']);
});

test('a photo that arrives after its session has ended is sent again under the next one', async () => {
  const id = capture([photos[0]], { slow: 80_000 }); // its job has a second turn by then
  await app.world.pass(6_000);
  app.world.db.sessions.clear();
  await app.run(logoutKeepingWork());
  await app.signIn('anna@example.com');
  await app.world.pass(100_000);
  expect([held(id), alerts()]).toEqual([['first.jpg'], []]);
});

test('an upload of which nothing is heard for minutes is given up; its late answer changes nothing', async () => {
  const id = capture([photos[0]], { late: 600_000 });
  for (let tries = 0; tries < 6; tries++) await app.run(reenqueueJob(id), 62_000);
  expect([uploads(), held(id)]).toEqual([2, ['first.jpg']]);
  const { uploads: noted } = app.state().queue;
  await app.world.pass(300_000);
  expect(app.state().queue.uploads).toEqual(noted);
});

test('what arrives after a logout is nobody’s photo any more', async () => {
  capture([photos[0]], { late: 20_000 });
  await app.world.pass(6_000);
  await app.run(logout());
  await app.signIn('bernd@example.com');
  await app.world.pass(30_000);
  expect(app.state().queue.uploads).toEqual({});
  await writeText(photos[0], 'a photo of somebody else');
  const asked = Media.uploadImage(photos[0]);
  await app.world.pass(10);
  expect(app.state().queue.uploads).toEqual({ [photos[0]]: (await asked)!.id });
});
