// A person at work with a phone, a bad line and colleagues: random captures, edits, photos and
// retries, told by a seed, and whether the promise of the queue held all the time.
import { showAlert } from 'app/platform/alert';
import { reenqueueJob } from 'app/queue/actions';
import { entityRemoteId, entitySyncStatus, hasPendingJobs } from 'app/queue/selectors';
import type { QueueJob } from 'app/queue/types';
import { fetchList as fetchDefinitions } from 'app/data/routineDefinitions/actions';
import { loginWithEmail } from 'app/state/session/actions';

import { deleteItem, meddle } from './colleague';
import { dice, type Dice } from './dice';
import { findDifference, idsOf, type Entered } from './entered';
import { disk } from './memoryFiles';
import * as does from './person';
import { newPhone, startProcess } from './process';
import { createWorld, type Fault, type SentRequest } from './world';

/** What can go wrong in a story. Without any of them it tells of a phone that is offline at times. */
export const TROUBLES = {
  refusals: 'the back end refuses a change until the person presses Retry',
  silences: 'requests never arrive',
  delays: 'answers take their time: the world has changed when they arrive',
  lostAnswers: 'answers get lost after the back end has acted',
  outages: 'for minutes the back end answers its pings only',
  strangeAnswers: 'something in between answers "200" in place of the back end',
  slowUploads: 'photos need minutes',
  expiry: 'the session ends, and the person signs in again',
  ends: 'the app ends at any moment',
  oldScreens: 'the person goes on in a screen that was opened a while ago',
  colleague: 'a colleague changes the same items',
  deletions: 'a colleague deletes items',
};
export type Trouble = keyof typeof TROUBLES;

/**
 * The seed alone settles the course of a story for a given set of troubles, so a broken one can be
 * told again from its Plan. Changing the troubles changes the draws too, because step() picks from
 * that list.
 */
export interface Plan {
  seed: number;
  troubles: readonly Trouble[];
  /** Steps that are left out, to find out which ones matter. */
  without?: ReadonlySet<number>;
}

export interface Told {
  /** What happened, one line a step. */
  lines: string[];
  /** How the promise was broken. */
  fault?: string;
}

export const STEPS = 20;
const START = Date.parse('2026-03-02T08:00:00Z');
const MINUTE = 60_000;

/**
 * Carries a broken rule out of any depth of the story to the catch of tellStory, which turns it
 * into a fault. Other errors pass through that catch untouched.
 */
class BrokenPromise extends Error {}

/**
 * Runs the steps one after another and checks the rules both after a step and after the pause that
 * follows it. Then it clears the line, waits for the queue to empty, compares everything, restarts
 * the app and compares again. A broken rule ends the story early, with the lines told so far.
 */
export async function tellStory({ seed, troubles, without }: Plan): Promise<Told> {
  const lines: string[] = [];
  jest.setSystemTime(START);
  const world = createWorld();
  const has = (trouble: Trouble) => troubles.includes(trouble);
  let written = 0;
  let capturedAt = 0;
  let outageUntil = 0;
  // Faults that events have planned. The first request that fits one uses it up, so a fault may
  // strike long after the step that announced it.
  const coming: { fault: Fault; fits: (request: string) => boolean }[] = [];
  // Separate from the dice of the steps: however many requests go out, the choices of the person
  // stay the same.
  const lineDice = dice(seed);
  const overheard: string[] = []; // faults that show on the line only

  newPhone();
  disk.writeTime = 20;
  jest.mocked(showAlert).mockClear();
  world.distance = 50;
  // restart() puts a new store here. Code must read it through this variable or person.state(),
  // since a reference that was kept would still show the ended process.
  let store = startProcess();

  const person: does.Person = {
    entered: [],
    screen: null,
    // The counter makes each text unique within the story: seed 7 gives "7-1", then "7-2". Items
    // and photos are told apart by such words.
    words: () => `${seed}-${++written}`,
    state: () => store.getState(),
    dispatch(action) {
      // suddenEnd() measures from this moment, so it has to be set whenever the person enters
      // something.
      capturedAt = Date.now();
      store.dispatch(action);
    },
  };
  const { entered } = person;
  const state = person.state;
  const jobs = () => Object.values(state().queue.jobs);
  const statusOf = ({ id }: Entered) => entitySyncStatus(state(), id);
  const broken = (fault: string): never => {
    throw new BrokenPromise(fault);
  };

  // Decides what happens to one request. An outage comes first, then a planned fault, then the
  // slowness of uploads; a planned fault therefore outlives an outage unused.
  const faultOf = (sent: SentRequest): Fault | undefined => {
    const { request } = sent;
    if (!/^[A-Z]+ (\{o\}|\/stream)/.test(request)) return undefined;
    const isRead = request.startsWith('GET');
    // Reads may overlap, but two equal changes at the same time could be carried out twice. Equal
    // means the same content as well as the same address.
    const twin = [...world.underWay].find((other) => !isRead && isSame(other, sent));
    // Only noted here, because this runs while a request is being sent; the next check() raises it
    // in the flow of the story.
    if (twin) overheard.push(`${request} goes out while the same is under way`);
    // 503 stands twice in the list, so it comes up in two of six cases.
    if (Date.now() < outageUntil) return { status: lineDice.pick([500, 502, 503, 503, 429, 408]) };
    const at = coming.findIndex(({ fits }) => fits(request));
    if (at >= 0) return coming.splice(at, 1)[0]!.fault;
    if (has('slowUploads') && request.endsWith('/media/upload')) {
      return { slow: lineDice.pick([1_000, 20_000, 70_000, 150_000]) };
    }
    return undefined;
  };
  world.rule = (sent) => {
    const fault = faultOf(sent);
    if (process.env.SYNC_SEED) {
      const { request, ...content } = sent;
      // Cutting the first and last character removes the brackets of the array. Without a fault
      // the text ends in "null", as JSON writes undefined within an array.
      const text = JSON.stringify([content, fault]).slice(1, -1);
      lines.push(`${clock(Date.now())}     ${request} ${text}`);
    }
    return fault;
  };

  /** The person reads what the app tells, and signs in when it asks for that. */
  async function attend(): Promise<void> {
    // splice(0) empties the list of calls while reading it, so an alert is answered once only. The
    // last button is the one that gets pressed.
    for (const [title, message, buttons] of jest.mocked(showAlert).mock.calls.splice(0)) {
      if (title === 'Tesk deleted' && !entered.some(({ isDeleted }) => isDeleted)) {
        broken(`"${message}", but nobody did`);
      }
      buttons?.at(-1)?.onPress?.();
    }
    // Offline there is no use in signing in; the next call of attend() tries again, and step()
    // does nothing until a session is there.
    if (state().session.current || world.isOffline) return;
    person.screen = null;
    store.dispatch(loginWithEmail('anna@example.com', world.password));
    await world.pass(1_000);
    if (Object.keys(state().data.routineDefinitions).length > 0) return;
    store.dispatch(fetchDefinitions());
    await world.pass(1_000);
  }

  const retry = (stuck: QueueJob[]) => {
    for (const job of stuck) store.dispatch(reenqueueJob(job.id));
    return `presses Retry ${stuck.length} times`;
  };

  // The old process has to end before a new store is made, and its alerts are dropped because
  // their buttons belong to it. Nothing may be read from the new store before the saved state is
  // back, hence the loop, which moves the time on by 10 ms a round.
  async function restart(): Promise<string> {
    await world.end();
    person.screen = null;
    jest.mocked(showAlert).mockClear();
    store = startProcess();
    while (!store.persistor.isRestored()) await world.pass(10);
    return 'The app ends, and is opened again';
  }

  // Ends the app with no job running: the line is cut first so that the current job comes to a
  // stop, and three more seconds pass before the end. The line then returns to what it was, so
  // that the restart does not count as a change of connection.
  async function calmRestart(): Promise<string> {
    const wasOffline = world.isOffline;
    world.isOffline = true;
    do await world.pass(5_000);
    while (state().queue.currentJobId);
    await world.pass(3_000);
    const line = await restart();
    world.isOffline = wasOffline;
    return `${line}, after a while`;
  }

  async function suddenEnd({ below, happens }: Dice): Promise<string> {
    // At least 1001 ms lie between the last capture and the end. After a capture 400 ms ago this
    // waits 601 ms; after one 5 seconds ago the difference is negative and becomes 0.
    await world.pass(Math.max(0, capturedAt + 1_001 - Date.now()));
    let waited = 0;
    if (happens(0.7)) {
      // Looks for a request to interrupt, for at most 159 rounds of 50 ms, which is just under 8
      // seconds. If none goes out, the app ends all the same.
      while (world.underWay.size === 0 && ++waited < 160) await world.pass(50);
      // With a distance of 50 this is a wait of less than 100 ms, so the end can hit different
      // stages of the request.
      await world.pass(below(2 * world.distance));
    } else {
      await world.pass(below(3_000));
    }
    // Has to be read before restart(), which ends what is under way.
    const [open] = world.underWay;
    const line = await restart();
    return open ? `${line}, in the middle of ${open.request}` : line;
  }

  const next = (fault: Fault, fits: (request: string) => boolean, line: string) => {
    coming.push({ fault, fits });
    return `(${line})`;
  };
  const isWrite = (request: string) => !request.startsWith('GET');
  const bringsRecord = (request: string) => isWrite(request) && !request.includes('/challenges');

  // What a step does when trouble is drawn. Some entries act at once, others only plan a fault
  // through next() or set a time that faultOf() looks at.
  const events: Record<Trouble, (dice: Dice) => string | Promise<string>> = {
    refusals: ({ pick }) =>
      next({ status: pick([400, 403, 422]) }, isWrite, 'The next change will be refused'),
    silences: () => next('silence', () => true, 'The next request will never arrive'),
    delays: ({ pick }) => {
      const late = pick([3_000, 12_000, 28_000]);
      return next({ late }, () => true, `The next answer will take ${late} ms`);
    },
    lostAnswers: ({ pick }) =>
      next(pick(['lostAnswer', 'brokenOff']), isWrite, 'The next answer to a change gets lost'),
    outages: ({ below }) => {
      outageUntil = Date.now() + below(4 * MINUTE);
      return `The back end is out of order until ${clock(outageUntil)}`;
    },
    strangeAnswers: ({ pick }) => {
      const body = pick([{}, '<html>Welcome to our guest network</html>']);
      return next({ status: 200, body }, bringsRecord, 'A stranger answers the next change');
    },
    // The slowness itself comes from faultOf(), which applies it to uploads as long as this
    // trouble is chosen; the event only makes sure that there is something new to send.
    slowUploads: (chance) => does.create(person, chance),
    expiry: () => {
      world.db.sessions.clear();
      return 'The session ends';
    },
    ends: suddenEnd,
    oldScreens: (chance) => does.edit(person, chance),
    colleague: (chance) => {
      const { currentJobId } = state().queue;
      // The item of the running job is left out, under its id on the phone and its id on the back
      // end, so that the colleague does not change what is being sent at that moment.
      const item = chance.pick(
        known().filter(({ id }) => ![id, entityRemoteId(state(), id)].includes(currentJobId)),
      );
      capturedAt = Date.now();
      return item ? meddle(world, item, person.words(), chance) : 'A colleague finds nothing to do';
    },
    deletions: ({ pick }) => {
      const item = pick(known().filter((one) => statusOf(one) === 'synced'));
      return item ? deleteItem(world, item) : 'A colleague finds nothing to do';
    },
  };

  /** What colleagues find on the back end, and the phone knows to be there. */
  const known = () =>
    entered.filter(
      (item) =>
        !item.isDeleted &&
        idsOf(world.db, item).length === 1 &&
        (state().queue.idMapping[item.id] || statusOf(item) === 'synced'),
    );

  // One thing happens per step. With troubles it is one of them in 30% of the cases. Otherwise a
  // roll of 0 to 2 creates, 3 to 7 edits, 8 and 9 look, 10 retries, 11 restarts half of the time,
  // and what remains switches the line.
  async function step(chance: Dice): Promise<string> {
    const { below, pick, happens } = chance;
    if (troubles.length > 0 && happens(0.3)) return events[pick(troubles)](chance);
    if (!state().session.current) return 'The person cannot sign in';
    if (entered.length === 0) return does.create(person, chance);
    const roll = below(13);
    if (roll < 3) return does.create(person, chance);
    if (roll < 8) {
      // With old screens the item is opened afresh in only 30% of the edits; in the others the
      // person goes on with what the screen showed before.
      const opened = !has('oldScreens') || happens(0.3) ? `${does.open(person, chance)}, ` : '';
      return opened + does.edit(person, chance);
    }
    if (roll < 10) {
      if (!has('oldScreens')) does.open(person, chance);
      return does.look(person, chance);
    }
    if (roll === 10) return retry(jobs().filter(({ error }) => error));
    if (roll === 11 && happens(0.5)) return calmRestart();
    world.isOffline = !world.isOffline;
    return world.isOffline ? 'The line is gone' : 'The line is back';
  }

  /** What must hold at any moment. */
  function check(): void {
    if (overheard[0]) broken(overheard[0]);
    // A routine can show as synced while a finding still waits in a job of its own, so routines
    // are compared only when no such job has tasks left.
    const isRoutineWaiting = jobs().some(
      ({ entity, tasks }) => ['routine', 'finding'].includes(entity) && tasks.length > 0,
    );
    for (const item of entered) {
      if (item.isDeleted) continue;
      // Applies before an item is synced too: not being there yet is fine at that point, being
      // there twice is not.
      if (idsOf(world.db, item).length > 1) broken(`"${item.name}" was made twice`);
      const photos = [...item.photos, ...item.findings.flatMap((finding) => finding.photos)];
      // A photo may leave the phone only after the back end has it, so it must be found in at
      // least one of the two places.
      const lost = photos.find((name) => !disk.files.has(does.pathOf(name)) && !isUploaded(name));
      if (lost) broken(`${lost} is lost`);
      // Differences are expected while something waits. They break the promise only once the app
      // claims that the item is synced.
      if (statusOf(item) !== 'synced' || (item.kind === 'routine' && isRoutineWaiting)) continue;
      const difference = findDifference(world.db, item);
      if (difference) broken(`Shown as synced: ${difference}`);
    }
  }

  const isUploaded = (name: string) =>
    world.db.media.all().some(({ originalFileName }) => originalFileName === name);

  /** The line is good, and the person presses Retry where an error asks for it. */
  async function finish(): Promise<void> {
    world.isOffline = false;
    outageUntil = 0;
    // Planned faults that no request has met are dropped, or they would strike during the final
    // wait. Slow uploads go on.
    coming.length = 0;
    const end = Date.now() + 30 * MINUTE;
    for (;;) {
      await attend();
      const { pendingJobIds, currentJobId } = state().queue;
      const left = jobs().filter(({ tasks }) => tasks.length > 0);
      // An empty queue is not enough: without a session the loop goes round again, so that
      // attend() can sign in.
      if (left.length === 0 && !currentJobId && state().session.current) break;
      const waiting = left[0] && `${left[0].entity} ${left[0].id} (${left[0].error})`;
      if (Date.now() > end) broken(`${waiting} is never sent`);
      // Jobs that still have tasks but are neither pending nor running will not go out by
      // themselves. Only refusals by the back end may lead to that; in any other story it is a
      // broken promise.
      const stuck = left.filter(({ id }) => !pendingJobIds.includes(id) && id !== currentJobId);
      if (stuck.length > 0 && !has('refusals')) broken(`${waiting} needs a Retry`);
      retry(stuck);
      await world.pass(5_000);
    }
    // Gives the app time to put something into the queue again, which checkEnd() would notice.
    await world.pass(10_000);
  }

  function checkEnd(): void {
    if (hasPendingJobs(state())) broken('Something waits again');
    check();
    for (const item of entered) {
      const difference = findDifference(world.db, item);
      if (difference) broken(`In the end ${difference}`);
      // Screens may ask by the id from the phone or by the one from the back end, so both must
      // give the same status.
      for (const id of [item.id, ...idsOf(world.db, item)]) {
        const status = entitySyncStatus(state(), id);
        if (status !== 'synced') broken(`In the end "${item.name}" shows "${status}"`);
      }
    }
    // Searching the state as text finds a file name wherever it is used. An uploaded photo that is
    // named nowhere any more should have been removed from the phone.
    const named = JSON.stringify([state().data, state().queue.jobs]);
    for (const path of disk.files.keys()) {
      const name = path.replace('/documents/', '');
      if (name.startsWith('photo') && isUploaded(name) && !named.includes(name)) {
        broken(`${name} stays on the phone for nothing`);
      }
    }
  }

  try {
    while (!store.persistor.isRestored()) await world.pass(10);
    for (let i = 0; i < STEPS; i++) {
      if (without?.has(i)) continue;
      // Each step has dice of its own, so leaving one out does not shift the draws of the others.
      // Seed 2 gives 2018 to step 0 and 2021 to step 3; with fewer than 1009 steps, neighbouring
      // seeds do not share numbers.
      const chance = dice(seed * 1009 + i);
      await attend();
      const time = clock(Date.now());
      lines.push(`${time} ${i}. ${await step(chance)}`);
      check();
      await world.pass(chance.pick([0, 300, 1_000, 2_000, 5_000, 7_000]));
      check();
    }
    await finish();
    checkEnd();
    // The second round shows whether the saved state alone leads to the same result, and whether
    // the fresh start sends anything again.
    await restart();
    await attend();
    await world.pass(15_000);
    checkEnd();
    return { lines };
  } catch (error) {
    if (!(error instanceof BrokenPromise)) throw error;
    return { lines, fault: `${clock(Date.now())} ${error.message}` };
  } finally {
    await world.end();
  }
}

const clock = (time: number) => new Date(time).toISOString().slice(11, 23);

/**
 * Compares the JSON texts, so the order of the fields counts.
 */
const isSame = (a: SentRequest, b: SentRequest) => JSON.stringify(a) === JSON.stringify(b);
