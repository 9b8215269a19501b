// What can go wrong in a story. Without any of it, it tells of a phone that is offline at times.
import { giveUp } from 'app/queue/actions';
import { entityRemoteId, entitySyncStatus, hasRefusedChanges } from 'app/queue/selectors';
import { currentAccountId } from 'app/state/appState/selectors';
import { isOffline } from 'app/state/network/selectors';
import type * as Forms from 'app/state/persistence/forms';
import { sealPieces } from 'app/state/persistence/sealedPieces';
import type { Id } from 'app/utils/types';

import { seedId } from '../../../backend/seed/ids';
import { disk } from '../memoryFiles';
import { putInFront } from '../process';
import { deleteItem, meddle } from './colleague';
import type { Dice } from './dice';
import { idsOf, takeBack, type Entered } from './entered';
import { isWrite, type Line } from './line';
import * as does from './person';
import { pathOf } from './photos';
import { OWNERS, type Scene } from './scene';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const SAVED_AFTER = 1_001;

/** How many updates there have been. */
let versions = 0;

type Happens = (scene: Scene, line: Line, dice: Dice) => string | Promise<string>;

export const TROUBLES = {
  /** The back end refuses a change until the person presses Retry. */
  refusals: (_, line, { pick }) =>
    line.next(
      { status: pick([400, 403, 409, 422]), body: pick([undefined, 'Bad', '', '<p>Bad</p>']) },
      isWrite,
      'The next change will be refused',
    ),

  /** The back end refuses some words for good: the person has to find others, or gives up. */
  badWords: async (scene, line, dice) => {
    const [word] = line.badWords;
    if (!word || dice.happens(0.3)) {
      line.isStrict = true;
      return 'The next words will be refused';
    }
    return (dice.happens(0.5) && (await giveUpOne(scene, dice))) || does.correct(scene, word);
  },

  /** Requests never arrive. */
  silences: (_, line) => line.next('silence', () => true, 'The next request will never arrive'),

  /** The world has changed when an answer arrives. */
  delays: (_, line, { pick }) => {
    const late = pick([3_000, 12_000, 28_000]);
    return line.next({ late }, () => true, `The next answer will take ${late} ms`);
  },

  /** The back end has acted, but nobody hears of it. */
  lostAnswers: (_, line, { pick }) =>
    line.next(pick(['lostAnswer', 'brokenOff']), isWrite, 'The next answer to a change gets lost'),

  /** For minutes the back end answers its pings only. */
  outages: (_, line, { below }) => {
    line.outageUntil = Date.now() + below(4 * MINUTE);
    return `The back end is out of order for ${line.outageUntil - Date.now()} ms`;
  },

  /** While the back end starts anew, a gateway says of everything that there is no such thing. */
  restarts: (_, line, { below }) => {
    line.isLostUntil = Date.now() + below(MINUTE);
    return `Nothing is found for ${line.isLostUntil - Date.now()} ms`;
  },

  /** Something in between, such as the login page of a guest network, answers "200". */
  strangeAnswers: (_, line, { happens }) =>
    happens(0.5)
      ? line.next({ status: 200, body: {} }, bringsRecord, 'A stranger says {} to the next change')
      : line.next(
          { status: 200, body: '<html></html>' },
          isWrite,
          'A page answers the next change',
        ),

  /** The back end does what it is told, and doesn't say what came of it. */
  curtAnswers: (_, line, { pick }) => {
    const answer = { status: pick([200, 201, 202]), body: pick(['OK', '', 'null', {}]) };
    return line.next({ ...answer, hasActed: true }, isWrite, `${JSON.stringify(answer)} is all`);
  },

  /** The back end leaves out and nulls whatever isn't filled in. */
  grudges: ({ world }) => {
    world.isGrudging = true;
    return 'From now on the back end says no more than it has to';
  },

  /** Photos need minutes. */
  slowUploads: (scene, _, dice) => does.create(scene, dice),

  /** The session ends, and the person signs in again. */
  expiry: ({ world }) => {
    world.db.sessions.clear();
    return 'The session ends';
  },

  /** From now on every second answer gets lost. */
  badLines: (_, line) => {
    line.isBad = true;
    return 'Every second answer gets lost';
  },

  /** Somebody sets the clock of the phone. */
  wrongClocks: (scene, line, { pick }) => {
    const jump = pick([-30 * DAY, -HOUR, HOUR, 30 * DAY]);
    jest.setSystemTime(Date.now() + jump);
    scene.world.clockLead -= jump;
    line.outageUntil += jump;
    line.isLostUntil += jump;
    scene.changedAt += jump;
    return `The clock jumps by ${jump / HOUR} hours`;
  },

  /** A photo that was not sent yet is deleted from the phone. */
  vanishedPhotos: (scene, _, { pick }) => {
    const sent = new Set(scene.world.sent.map(({ file }) => file));
    const waiting = scene
      .mine()
      .flatMap((item) =>
        item.photos.filter((name) => !sent.has(name)).map((name) => ({ item, name })),
      );
    const gone = pick(waiting);
    if (!gone) return 'No photo vanishes';
    disk.files.delete(pathOf(gone.name));
    gone.item.photos = gone.item.photos.filter((name) => name !== gone.name);
    return `${gone.name} vanishes`;
  },

  /** The app ends at any moment. */
  ends: endSuddenly,

  /** A later version of the app opens what this one has saved, and gives all of it a new form. */
  updates: async (scene, line, dice) => {
    const path = 'app/state/persistence/forms';
    const { STEPS, ...rest } = jest.requireActual<typeof Forms>(path);
    versions += 1;
    const copyAll: (typeof STEPS)[number] = (state) => JSON.parse(JSON.stringify(state));
    jest.doMock(path, () => ({ ...rest, STEPS: [...STEPS, ...Array(versions).fill(copyAll)] }));
    return `${await endSuddenly(scene, line, dice)} by a new version`;
  },

  /** The person leaves the app, which stops its timers; it may end like that. */
  absences: leave,

  /** Every item that the phone keeps is gone after a start; the queue is not. */
  emptyTables: async (scene) => {
    await scene.world.pass(Math.max(0, scene.changedAt + SAVED_AFTER - Date.now()));
    await scene.restart(async () => {
      const { data, ...state } = scene.state();
      const items = { quickActions: {}, tesks: {}, routines: {}, findings: {}, photos: {} };
      const left = { ...state, data: { ...data, ...items, streamItems: {} }, network: undefined };
      disk.files.delete('/documents/recent');
      const pieces = await Promise.all(sealPieces([JSON.stringify(left)], 'key'));
      disk.files.set('/documents/root', Buffer.concat(pieces));
    });
    return 'The app is opened again with nothing but its queue';
  },

  /** A screen fails to render, and the person presses Restart. */
  crashes: async (scene) => {
    const path = 'app/containers/frame/StartupHandler/startAfresh';
    const { startAfresh } =
      jest.requireActual<typeof import('app/containers/frame/StartupHandler/startAfresh')>(path);
    let isDone = false;
    void startAfresh().finally(() => (isDone = true));
    while (!isDone) await scene.world.pass(10);
    await scene.restart();
    // What had arrived is forgotten. The same words would be taken for it within a minute, in which nobody
    // has signed in again.
    await scene.world.pass(2 * MINUTE);
    return 'The app crashes, and is started afresh';
  },

  /** For a while nothing more can be saved. */
  fullDisks: async (scene, _, dice) => {
    disk.isFull = true;
    const line = isSignedIn(scene) ? does.create(scene, dice) : 'waits';
    await scene.world.pass(SAVED_AFTER + dice.below(20_000));
    const isTold = scene.told('Changes not saved');
    disk.isFull = false;
    await scene.world.pass(11_000);
    return isTold ? `The disk is full, and the person ${line}` : 'Nobody is told of the full disk';
  },

  /** The person enters the same words again. */
  twins: (scene, _, dice) => (isSignedIn(scene) ? does.repeat(scene, dice) : 'waits'),

  /** The person goes on in a screen that was opened a while ago. */
  oldScreens: (scene, _, dice) => (isSignedIn(scene) ? does.edit(scene, dice) : 'waits'),

  /** A colleague changes the same items. */
  colleague: (scene, _, dice) => changeElsewhere(scene, dice, seedId('account', 2)),

  /** The person herself does, with her tablet. */
  tablet: (scene, _, dice) => changeElsewhere(scene, dice, currentAccountId(scene.state())),

  /** A colleague deletes items. */
  deletions: (scene, _, { pick }) => {
    const item = pick(onBothSides(scene).filter((one) => isSynced(scene, one)));
    return item ? deleteItem(scene.world, item) : 'A colleague finds nothing';
  },

  /** Somebody else signs in on the phone after the session has ended. */
  sharedPhone: async (scene, _, { pick }) => {
    if (scene.world.isOffline) return 'Nobody can take over the phone';
    await scene.handOver(pick(OWNERS));
    return `${scene.owner} has the phone`;
  },

  /** Whatever is sent of one item fails as long as the story lasts. */
  curses: (scene, line, { pick }) => {
    line.cursed ??= pick(scene.entered) && { item: pick(scene.entered), status: pick([400, 500]) };
    return line.cursed
      ? `All changes of "${line.cursed.item.name}" get a ${line.cursed.status}`
      : 'Nothing to curse yet';
  },
} satisfies Record<string, Happens>;

export type Trouble = keyof typeof TROUBLES;
export const ALL = Object.keys(TROUBLES) as Trouble[];

/** Others are answered with {} or nothing by the back end itself: nobody can tell a stranger's answer. */
export const bringsRecord = (request: string) =>
  isWrite(request) && !/^DELETE|\/(challenges\/|validations)/.test(request);
const isSignedIn = ({ state }: Scene) => Boolean(state().session.current);
const isSynced = (scene: Scene, item: Entered) =>
  entitySyncStatus(scene.state(), scene.idOf(item)) === 'synced';

/** What colleagues find on the back end, and the phone knows to be there. */
const onBothSides = (scene: Scene): Entered[] =>
  scene
    .mine()
    .filter(
      (item) =>
        !item.isDeleted &&
        idsOf(scene.world.db, item).length === 1 &&
        (scene.state().queue.idMapping[item.id] || isSynced(scene, item)),
    );

/** The person gives up what was refused, of an item that the back end has. */
async function giveUpOne(scene: Scene, { pick }: Dice): Promise<string | undefined> {
  const { world, state } = scene;
  const isStuck = (item: Entered) =>
    item.kind !== 'routine' &&
    idsOf(world.db, item).length === 1 &&
    hasRefusedChanges(state(), scene.idOf(item));
  const item = pick(onBothSides(scene).filter(isStuck));
  if (!item || isOffline(state()) || state().queue.currentJobId) return undefined;
  scene.dispatch(giveUp(scene.idOf(item)));
  do await world.pass(2_000);
  while (world.underWay.size > 0);
  if (isStuck(item)) return `can't give up "${item.name}" without a line`;
  takeBack(world.db, item);
  return `gives up what was refused of "${item.name}"`;
}

function changeElsewhere(scene: Scene, dice: Dice, who?: Id): string | Promise<string> {
  const { currentJobId } = scene.state().queue;
  const item = dice.pick(
    onBothSides(scene).filter(
      ({ id }) => ![id, entityRemoteId(scene.state(), id)].includes(currentJobId),
    ),
  );
  scene.changedAt = Date.now();
  if (!item || !who) return 'Nobody else finds anything';
  const { idMapping, sent } = scene.state().queue;
  const isLookedFor = (id: Id) => id in sent;
  const isKnown = (id: Id) =>
    Object.values(idMapping).includes(id) && !isLookedFor(scene.world.db.findings.get(id).routine);
  const { world } = scene;
  return meddle({ world, item, words: scene.words(), dice, who, isKnown, isLookedFor });
}

async function endSuddenly(scene: Scene, _: Line, dice: Dice): Promise<string> {
  const { world } = scene;
  await world.pass(Math.max(0, scene.changedAt + SAVED_AFTER - Date.now()));
  if (dice.happens(0.7)) {
    for (let i = 0; i < 160 && world.underWay.size === 0; i++) await world.pass(50);
    await world.pass(dice.below(2 * world.distance));
  } else {
    await world.pass(dice.below(3_000));
  }
  const lastWords = dice.happens(0.3) && isSignedIn(scene);
  if (lastWords) {
    does.create(scene, dice);
    await world.pass(dice.below(SAVED_AFTER));
  }
  const [open] = world.underWay;
  await scene.restart();
  const line = `The app ends${open ? `, in the middle of ${open.request},` : ''} and is opened again`;
  if (!lastWords) return line;
  // What came in the last second may be there or not, but not half of it.
  const last = scene.entered.at(-1)!;
  const isThere = last.id in scene.state().queue.jobs || idsOf(world.db, last).length > 0;
  if (!isThere) {
    scene.entered.pop();
    last.twins.pop();
  }
  return `${line}; "${last.name}" came just before and ${isThere ? 'is there' : 'is not there'}`;
}

async function leave(scene: Scene, _: Line, dice: Dice): Promise<string> {
  const { world } = scene;
  const line = isSignedIn(scene) ? does.create(scene, dice) : 'waits';
  await world.pass(dice.pick([0, 0, 100]));
  while (disk.writing > 0) await world.pass(1);
  disk.writeTime = 0; // here it is a timer, which the app has none of now
  putInFront(false);
  await world.pass(0);
  disk.writeTime = 20;
  if (dice.happens(0.5)) {
    await scene.restart();
    return `${line}, leaves the app, and finds it ended`;
  }
  jest.setSystemTime(Date.now() + MINUTE + dice.below(60 * MINUTE));
  world.hangUp();
  putInFront(true);
  return `${line}, leaves the app, and comes back`;
}
