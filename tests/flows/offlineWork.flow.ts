/*
 * These tests check that work done without a back end is kept on the phone and later arrives there
 * exactly once. Items are created by actions in the app's store while the back end is switched
 * off, the page is reloaded, and the back end is switched on again. What it then holds is compared
 * with the list of wanted names, so both a lost and a doubled item show up.
 */
import assert from 'node:assert/strict';

import { flow, openApp, reload, see, theBackend, thePage } from '../support/flow';
import { held, untilHeld } from '../support/held';

interface Door {
  tovima: {
    store: {
      dispatch(action: object): void;
      getState(): { network: { status: string } };
    };
  };
}

const dispatch = (action: object) =>
  thePage().evaluate((sent) => (globalThis as unknown as Door).tovima.store.dispatch(sent), action);

/** Signs in, and leaves the phone without its back end. */
async function startOffline() {
  await openApp();
  const payload = { email: 'anna@example.com', password: theBackend().password };
  await dispatch({ type: 'app/session/LOGIN_WITH_EMAIL', payload });
  await see('Home');
  await theBackend().control({ online: false });
  // Switching the back end off does not tell the app. Its own network status has to turn first, or
  // the next item could be created while it still believes it is online.
  await thePage().waitForFunction(
    () => (globalThis as unknown as Door).tovima.store.getState().network.status === 'offline',
  );
}

const create = (kind: 'quickActions' | 'tesks', name: string, images: string[] = []) =>
  dispatch({ type: `app/data/${kind}/CREATE`, payload: { name, images, challenge: null } });

/** Puts a photo where the camera leaves it. */
const takePhoto = (path: string) =>
  thePage().evaluate(
    (place) =>
      new Promise<void>((resolve, reject) => {
        // No version is given, so the database is opened as the app has made it. The app must have
        // started before, since a fresh database would have no `files` store.
        const opening = indexedDB.open('tovima-files');
        opening.onerror = () => reject(opening.error);
        opening.onsuccess = () => {
          const change = opening.result.transaction('files', 'readwrite');
          change.objectStore('files').put(new TextEncoder().encode(place), place);
          // The promise waits for the whole transaction, not just for the put, so the bytes are
          // stored by the time the item refers to them. The content is the path itself, which
          // makes each photo different.
          change.oncomplete = () => resolve();
        };
      }),
    path,
  );

flow('what is created offline survives a reload and reaches the back end', async () => {
  await startOffline();
  const wanted = ['Oil below press 4', 'A tray below each press'];
  await create('quickActions', wanted[0]!);
  await create('tesks', wanted[1]!);
  await thePage().waitForTimeout(1000); // what is older than that is saved
  await reload();
  await see('Home');
  await theBackend().control({ online: true });
  const items = await untilHeld(wanted);
  assert.equal(items.length, wanted.length);
});

flow(
  'a page that ends again and again while it sends loses nothing and doubles nothing',
  async () => {
    await startOffline();
    const wanted = Array.from({ length: 8 }, (_, i) => `Loose cable ${i}`);
    for (const name of wanted) {
      const photo = `/documents/${name}.jpg`;
      await takePhoto(photo);
      await create('quickActions', name, [photo]);
    }
    await thePage().waitForTimeout(1000);
    // The delay stretches the sending, so that the reloads below fall into the middle of it.
    await theBackend().control({ online: true, delay: 150 });
    // The page is ended after about one, three and five of the eight items have arrived, so each
    // reload finds some sent and some waiting.
    for (const count of [1, 3, 5]) {
      await untilHeld(wanted, count);
      await reload();
      await see('Home');
    }
    await untilHeld(wanted);
    await thePage().waitForTimeout(3000); // nothing follows
    const items = await held(wanted);
    // The names end in one digit, 0 to 7, so sorting brings the items into the order of `wanted`.
    // The file name is the last part of the path: `/documents/Loose cable 3.jpg` gives `Loose
    // cable 3.jpg`, which ties each photo to its own item.
    assert.deepEqual(
      items.map(({ name, image }) => [name, image?.originalFileName]).sort(),
      wanted.map((name) => [name, `${name}.jpg`]),
    );
  },
);
