/*
 * Starts the signed-in app in a simulated world whose clock the tests move by hand, and checks how
 * long drafts live. Drafts go in through `keepDraft` and come out through `draftAt`, while the
 * store and the files on the disk are looked at separately, as they may lag behind. The tests end
 * the process, change accounts and delete items, and then compare what is left. Photos live in an
 * in-memory file system.
 */
import { seedId } from 'app/../backend/seed/ids';
import { deleteMultiple } from 'app/data/findings/actions';
import {
  deleteSingle as removeRoutine,
  fetchSingle as fetchRoutine,
} from 'app/data/routines/actions';
import { improvementIdeaKind, quickActionKind } from 'app/data/teskKinds';
import { documentsFolder, fileExists, writeText } from 'app/platform/files';
import { draftPlace } from 'app/services/navigation/useDraft';
import { draftAt, keepDraft } from 'app/state/drafts/draftAt';
import { hasDrafts } from 'app/state/drafts/reducer';
import { logout, logoutKeepingWork } from 'app/state/session/actions';

import { startSignedIn } from '../../tests/support/app';
import { startProcess } from '../../tests/support/process';

// Jest lifts these calls above the imports, so the factory can't use an imported binding and loads
// its module itself.
jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

const photo = `${documentsFolder}leak.jpg`;

const write = (value: unknown) => keepDraft(draftPlace('finding', 'round'), { value, seen: '' });
const found = () => draftAt(draftPlace('finding', 'round'))?.value;

test('what was typed a second before the app ended is there again', async () => {
  const { world } = await startSignedIn();
  for (const text of ['A', 'A l', 'A leak']) {
    write(text);
    await world.pass(100);
  }
  // Together with the 100 ms after the last letter this makes the full second.
  await world.pass(900);
  await world.end();
  const store = startProcess();
  await world.pass(100);
  // Drafts lie two levels deep, so the inner tables are flattened. Exactly one may come out: the
  // later texts replace the earlier ones.
  const drafts = Object.values(store.getState().drafts).flatMap(Object.values);
  expect(drafts).toEqual([{ value: 'A leak', seen: '' }]);
});

test('letters reach the store several at once, the first and the end of a draft at once', async () => {
  const { store, world } = await startSignedIn();
  const changed = jest.fn();
  store.subscribe(changed);
  write('A');
  expect(hasDrafts(store.getState())).toBe(true);
  for (const text of ['A ', 'A l', 'A le', 'A lea', 'A leak']) write(text);
  // Read before the clock moves: a reader gets the newest text even while the store still waits
  // for it.
  expect(found()).toBe('A leak');
  await world.pass(400);
  // One change for the first letter, one for the five that followed together.
  expect(changed).toHaveBeenCalledTimes(2);
  // Without a second argument the draft is removed, and the store must know it without waiting.
  keepDraft(draftPlace('finding', 'round'));
  expect(hasDrafts(store.getState())).toBe(false);
});

test('drafts wait for whose session has expired, unseen by others, and go with a logout', async () => {
  const { run, signIn, world } = await startSignedIn();
  await writeText(photo, 'a leak');
  write({ text: 'A leak', photos: [photo] });
  await run(logoutKeepingWork());
  await signIn('bernd@example.com');
  expect(found()).toBeUndefined();
  write('Oil');
  await run(logout());
  await signIn('anna@example.com');
  expect(found()).toEqual({ text: 'A leak', photos: [photo] });
  // Long enough for a late clean-up to show itself: the photo has to stay, because a kept draft
  // refers to it.
  await world.pass(20_000);
  expect(await fileExists(photo)).toBe(true);

  // The photo drops out of the draft and returns in the next write, and the logout must still find
  // its file to delete.
  write('Oil');
  write({ text: 'Oil', photos: [photo] });
  await run(logout());
  expect(await fileExists(photo)).toBe(false);
  await signIn('anna@example.com');
  expect(found()).toBeUndefined();
});

test('what was begun about an item goes with it, and with a round what was begun about its findings', async () => {
  const app = await startSignedIn();
  const { run, state } = app;
  await app.loadItems();
  await run(fetchRoutine(seedId('routine', 1)));
  const { findings, quickActions, tesks } = state().data;
  const [first, second] = Object.keys(findings) as [string, string];
  const [quickAction, idea] = [quickActions, tesks].map((table) => Object.keys(table)[0]!);
  const begun = () => Object.values(state().drafts).flatMap((drafts) => Object.keys(drafts));
  // One draft for each of four items, so that a deletion that takes too much or too little shows
  // in `begun`.
  for (const id of [quickAction, idea, first, second])
    keepDraft(draftPlace('text', id!), { value: 'Half', seen: '' });

  await run(quickActionKind.deleteLocal(quickAction!));
  await run(improvementIdeaKind.deleteLocal(idea!));
  await run(deleteMultiple([first]));
  expect(begun()).toEqual([`text ${second}`]);
  // Only the round is deleted here; the draft about its second finding has to go along.
  await run(removeRoutine(seedId('routine', 1)) as never, 1000);
  expect(begun()).toEqual([]);
});
