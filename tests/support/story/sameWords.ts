// A person who has two names for everything, on a line that loses every fourth answer: whatever she
// captures, raises, solves and says is there as often as she did it, each with its own photos.
import { addressFinding, create as createFinding } from 'app/data/findings/actions';
import { create as createChallenge } from 'app/data/challenges/actions';
import { findingById } from 'app/data/findings/selectors';
import type { MediaObject } from 'app/data/photos/types';
import * as quickActions from 'app/data/quickActions/actions';
import * as routines from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import * as ideas from 'app/data/tesks/actions';
import { entitySyncStatus, hasPendingJobs } from 'app/queue/selectors';
import { createImprovementIdeaComment } from 'app/sagas/comments';
import { fetchTeskStream, setActiveImprovementIdea } from 'app/state/appState/actions';
import { logout } from 'app/state/session/actions';
import type { AppAction } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { tidied } from '../../../backend/grudging';
import { seedId, seedIds } from '../../../backend/seed/ids';
import { disk } from '../memoryFiles';
import type { Fault, SentRequest } from '../world';
import { BrokenPromise } from './BrokenPromise';
import { dice, type Dice } from './dice';
import { nameOfPhoto } from './entered';
import { isWrite } from './line';
import { pathOf, takePhotos, withPhotos } from './photos';
import { createScene, type Scene } from './scene';
import type { Told } from './story';
import { bringsRecord } from './troubles';

/**
 * With only two names, the same words soon recur, so nothing can be told apart by its name alone.
 */
const NAMES = ['Öl & Fett ', 'Leak? 👍'];
const STEPS = 30;
const MINUTE = 60_000;
/**
 * All comments of the day go to this one idea.
 */
const IDEA = seedId('idea', 14);

interface Thing {
  kind: 'quickAction' | 'improvementIdea' | 'routine' | 'finding';
  /**
   * The phone's own id at first; learnIds replaces it once the queue knows the mapped one.
   */
  id: Id;
  name: string;
  photos: string[];
  /**
   * What she wrote about it. For a solved finding it holds the teskType instead, which tells check
   * what kind of item to expect.
   */
  text: string;
  challenge: Id | null;
  /** Of a finding. */
  round?: Thing;
  solution?: string;
}

interface Day {
  scene: Scene;
  things: Thing[];
  /** What was said and called for, as often as it was. */
  words: string[];
  dice: Dice;
}

const PAGE = '<html></html>';
/**
 * The rule recognises this fault by identity, so it must stay one shared object.
 */
const NOTHING: Fault = { status: 200, body: {} };
/**
 * The order matters: the first four also serve for reads, through slice(0, 4), and the rest are
 * for writes only.
 */
const WRITES: Fault[] = [
  'lostAnswer',
  'brokenOff',
  'silence',
  { status: 502, body: PAGE },
  { status: 502, body: PAGE, hasActed: true },
  { status: 504, body: { message: 'Endpoint request timed out' }, hasActed: true },
  { status: 200, body: {}, hasActed: true },
  NOTHING,
  { status: 200, body: PAGE },
];

/**
 * Tells one day from a seed: a bad line during the steps, then a good one until the queue is
 * empty, then the comparison. A broken promise is returned as the fault together with the lines so
 * far; any other error is thrown on.
 */
export async function tellOfSameWords(seed: number): Promise<Told> {
  jest.setSystemTime(Date.parse('2026-03-02T08:00:00Z'));
  const lines: string[] = [];
  const scene = createScene(seed);
  const { world } = scene;
  const chance = dice(seed);
  world.ways = {
    listsLag: chance.pick([0, 4_000]),
    hideDates: chance.happens(0.3),
    keepCreatedAt: chance.happens(0.5),
    tidy: chance.happens(0.5) ? tidied : (text) => text,
  };
  const day: Day = { scene, things: [], words: [], dice: chance };
  let isHealed = false;
  // The line has dice of its own, so the number of requests does not shift what `chance` draws for
  // her next steps.
  const line = dice(-seed);
  world.rule = (sent: SentRequest) => {
    // Only these requests can fail, a quarter of them, and none once the line is healed.
    const isBad = !isHealed && /^[A-Z]+ (\{o\}|\/stream)/.test(sent.request) && line.happens(0.25);
    const picked = isBad
      ? line.pick(isWrite(sent.request) ? WRITES : WRITES.slice(0, 4))
      : undefined;
    // An empty answer is given only where bringsRecord agrees; otherwise the request goes through
    // without a fault.
    const fault = picked === NOTHING && !bringsRecord(sent.request) ? undefined : picked;
    const { request, ...content } = sent;
    // Logged only when SYNC_SEED is set: all writes, and of the reads just those of the stream.
    if (process.env.SYNC_SEED && !/^GET (?!\/stream)/.test(request))
      lines.push(`${clock()}     ${request} ${JSON.stringify([content, fault])}`);
    return fault;
  };
  try {
    await scene.untilRestored();
    await scene.attend();
    for (let i = 0; i < STEPS; i++) {
      await scene.attend();
      const time = clock();
      lines.push(`${time} ${i}. ${await step(day)}`);
      // Done both before and after time passes, because a sign-out in the next step would wipe the
      // mapping before the ids were followed.
      learnIds(day);
      await world.pass(chance.pick([50, 300, 2_000, 7_000, 20_000]));
      learnIds(day);
    }
    isHealed = true;
    world.isOffline = false;
    // The limit of 30 minutes is in simulated time, which moves on with world.pass.
    for (const end = Date.now() + 30 * MINUTE; hasPendingJobs(scene.state());) {
      if (Date.now() > end) throw new BrokenPromise('Something is never sent');
      await scene.attend();
      await world.pass(5_000);
    }
    learnIds(day);
    check(day);
    return { lines };
  } catch (error) {
    if (!(error instanceof BrokenPromise)) throw error;
    return { lines, fault: `${clock()} ${error.message}` };
  } finally {
    // Runs on every way out, also when an unexpected error is thrown on.
    await world.end();
  }
}

/**
 * Cuts the time of day out of the ISO text: 2026-03-02T08:00:00.000Z gives 08:00:00.000.
 */
const clock = () => new Date().toISOString().slice(11, 23);

/** A sign-out forgets them. */
function learnIds({ scene, things }: Day): void {
  const { idMapping } = scene.state().queue;
  // An id without a mapping stays as it is, so calling this again does no harm.
  for (const thing of things) thing.id = idMapping[thing.id] ?? thing.id;
}

async function step(day: Day): Promise<string> {
  const { scene, dice } = day;
  const { world } = scene;
  // Rolls 0 to 7 capture, 8 to 10 raise a finding, 11 and 12 solve one, 13 says something, 14
  // toggles the line, 15 signs out, 16 moves the clock, and from 17 on the app ends, above 17 with
  // a full disk.
  const roll = dice.below(20);
  if (roll < 8) return capture(day);
  if (roll < 11) return raise(day);
  if (roll < 13) return solve(day);
  if (roll === 13) return say(day);
  if (roll === 14) {
    world.isOffline = !world.isOffline;
    return world.isOffline ? 'The line is gone' : 'The line is back';
  }
  if (roll === 15) return signOut(scene);
  if (roll === 16) {
    const jump = dice.pick([-30, -1, 1, 30]) * 24 * 60 * MINUTE;
    jest.setSystemTime(Date.now() + jump);
    // Takes back the jump, so Date.now() plus clockLead stays the same: a day ahead adds 1440
    // minutes to one and takes them from the other.
    world.clockLead -= jump;
    return `The clock jumps by ${jump / MINUTE} minutes`;
  }
  // What was done by now is saved; on a full phone nothing is that comes after it.
  await world.pass(1_001);
  disk.isFull = roll > 17;
  const line = disk.isFull ? 'The phone is full, and the app ends' : 'The app ends';
  // Waits up to 8 seconds (160 times 50 ms) for a request to be under way, so that the app is
  // likely to end in the middle of one.
  for (let i = 0; i < 160 && world.underWay.size === 0; i++) await world.pass(50);
  await world.pass(disk.isFull ? dice.below(MINUTE) : dice.below(3 * world.distance));
  await scene.restart();
  // Only after the restart, so that nothing of the last stretch could be saved before the app
  // ended.
  disk.isFull = false;
  return line;
}

function capture({ scene, things, dice: { pick, below, happens } }: Day): string {
  const kind = pick(['quickAction', 'quickAction', 'improvementIdea', 'routine'] as const);
  const name = pick(NAMES);
  const thing: Thing = { kind, id: '', name, photos: [], text: '', challenge: null };
  // Listed before it has an id; the same object gets it further down, once the dispatch has made
  // the item active.
  things.push(thing);
  if (kind === 'routine') {
    const routineDefinition = seedId('routineDefinition', 1);
    scene.dispatch(routines.create({ name, routineDefinition, selectedTeam: null }));
    thing.id = scene.state().appState.activeRoutineId;
    return `starts a round "${name}"`;
  }
  thing.challenge = pick([null, ...seedIds('challenge', 2, 3)]);
  thing.photos = takePhotos(scene, below(2));
  const isIdea = kind === 'improvementIdea';
  const { challenge } = thing;
  const images = thing.photos.map(pathOf);
  scene.dispatch((isIdea ? ideas : quickActions).create({ name, images, challenge }));
  const { activeImprovementIdeaId, activeQuickActionId } = scene.state().appState;
  thing.id = isIdea ? activeImprovementIdeaId : activeQuickActionId;
  // Half of the items get a text straight after their creation. updateSingle is given no id here,
  // so this must follow the create action while the new item is still active.
  if (happens(0.5)) {
    thing.text = scene.words();
    const edit = isIdea
      ? ideas.update(thing.id, { cycle: { relateProblem: thing.text } })
      : quickActions.updateSingle({ beforePhase: { situation: thing.text } });
    scene.dispatch(edit);
  }
  return `captures the ${kind} "${name}" ${thing.text}${withPhotos(thing.photos)}`;
}

function raise({ scene, things, dice: { pick, below } }: Day): string {
  // Only rounds of which the phone has a copy, since their organization and site are copied into
  // the finding below.
  const rounds = things.filter(
    ({ kind, id }) => kind === 'routine' && routineById(scene.state(), id),
  );
  const round = pick(rounds);
  if (!round) return 'has no round to walk';
  const { organization, businessUnit, country, site } = routineById(scene.state(), round.id)!;
  const [name, photos] = [pick(NAMES), takePhotos(scene, below(2))];
  // Unlike in capture, the id is made here and handed to the action.
  const id = `local-${scene.mark()}`;
  // Keeps the round itself and not its id, so check later reads the id that the round has by then.
  things.push({ kind: 'finding', id, name, photos, text: '', challenge: null, round });
  scene.dispatch(
    createFinding({
      id,
      situation: name,
      dueDate: null,
      assignees: [],
      media: photos.map(pathOf) as unknown as MediaObject[],
      routine: round.id,
      organization,
      businessUnit,
      country,
      site,
      siteAttributes: [],
      teskType: pick(['QuickAction', 'ImprovementIdea']),
    } as never),
  );
  return `raises the finding "${name}"${withPhotos(photos)}`;
}

async function solve({ scene, things, dice }: Day): Promise<string> {
  const { world, state } = scene;
  // She solves only what is settled: the phone holds the finding, it has no solution yet, and both
  // it and its round show as synced.
  const isReady = ({ kind, id, round, solution }: Thing) =>
    kind === 'finding' &&
    !solution &&
    typeof findingById(state(), id) === 'object' &&
    [id, round!.id].every((one) => entitySyncStatus(state(), one) === 'synced');
  const thing = dice.pick(things.filter(isReady));
  if (!thing || world.isOffline) return 'has nothing to solve';
  const description = scene.words();
  for (let tries = 1; tries < 30; tries++) {
    const finding = findingById(state(), thing.id)!;
    // Looked up anew in every try, because scene.restart may have run since the last one.
    const { addressFinding: address } = jest.requireActual<{
      addressFinding: typeof addressFinding;
    }>('app/data/findings/actions');
    // Null means no answer yet, undefined an answer without an item, which leads to another try,
    // and an object means it is solved.
    let answer: object | undefined | null = null;
    void scene.run(address({ finding, solution: { description } })).then((item) => (answer = item));
    for (let i = 0; answer === null; i++) {
      // About five minutes of simulated time, in steps of half a second.
      if (i > 600) throw new BrokenPromise(`She solves "${thing.name}", and is told nothing of it`);
      await world.pass(500);
    }
    if (answer) {
      thing.solution = description;
      // Overwrites the text on purpose: check reads from it whether an idea or a quick action must
      // exist.
      thing.text = findingById(state(), thing.id)!.teskType!;
      return `solves the finding "${thing.name}" at the ${tries}. try`;
    }
    await world.pass(1_001);
    if (dice.happens(0.2)) await scene.restart();
    await scene.attend();
  }
  throw new BrokenPromise(`The finding "${thing.name}" can't be solved`);
}

async function say({ scene, words, dice: { pick } }: Day): Promise<string> {
  const { world, state } = scene;
  if (world.isOffline) return 'has nobody to talk to';
  const [name, isComment] = [pick(NAMES), pick([true, false])];
  // A function, so that each try dispatches a newly built action.
  const action: () => AppAction = isComment
    ? () => createImprovementIdeaComment({ content: name, accounts: [] })
    : () =>
        createChallenge({
          name,
          businessUnit: seedId('businessUnit', 1),
          startAt: '2026-03-01T00:00:00.000Z',
          endAt: '2026-04-01T00:00:00.000Z',
        });
  // The comment action names no idea, so the right one must be active first.
  scene.dispatch(setActiveImprovementIdea(IDEA));
  // Comments are counted by their tidied content, challenges simply by their number.
  const count = () => {
    const { comments, challenges } = state().data;
    // What colleagues have said comes in between.
    const said = Object.values(comments).filter(({ content }) => tidied(content) === tidied(name));
    return isComment ? said.length : Object.keys(challenges).length;
  };
  const before = count();
  for (let tries = 1; tries < 30; tries++) {
    scene.dispatch(action());
    for (let i = 0; count() === before && !scene.told('Error'); i++) {
      if (i > 600) throw new BrokenPromise(`She says "${name}", and is told nothing of it`);
      await world.pass(500);
    }
    // The count decides, not the message: if it has grown, she was heard, and another try would
    // say it twice.
    if (count() > before) {
      // Worded exactly as check words the records of comments and challenges.
      words.push(`${isComment ? 'says' : 'calls for'} ${name}`);
      return `${words.at(-1)} at the ${tries}. try`;
    }
    await scene.attend();
  }
  throw new BrokenPromise(`"${name}" can't be said`);
}

/** Her own things of before are there all the same. */
async function signOut(scene: Scene): Promise<string> {
  // With something still waiting, or without a line, she does not sign out, so no unsent work is
  // at stake here.
  if (hasPendingJobs(scene.state()) || scene.world.isOffline) return 'looks around';
  scene.dispatch(logout());
  await scene.world.pass(MINUTE);
  await scene.attend();
  // The home tab asks until it has them.
  const tesksLocalFilters = { type: 'all', sites: 'all' } as const;
  while (Object.keys(scene.state().data.streamItems).length === 0) {
    scene.dispatch(fetchTeskStream({ resetCache: true, tesksLocalFilters }));
    scene.dispatch(routines.fetchList());
    await scene.world.pass(10_000);
    await scene.attend();
  }
  return 'signs out, and in again';
}

/**
 * Turns the back end's records and her own things into rows of the same layout and compares the
 * two as lists in which repeats count. A column added to one side must be added to the other at
 * the same place.
 */
function check({ scene, things, words }: Day): void {
  const { db } = scene.world;
  const isNew = ({ id }: { id: Id }) => !id.startsWith('5eed');
  const photosOf = (ids: Id[] | null) => (ids ?? []).map((id) => nameOfPhoto(db, id)).join();
  const found = [
    ...db.quickActions
      .all()
      .filter(isNew)
      .map(({ name, challenge, beforePhase, afterPhase }) => [
        'quickAction',
        name,
        photosOf(beforePhase.media),
        beforePhase.situation,
        afterPhase.solution,
        challenge,
      ]),
    ...db.ideas
      .all()
      .filter(isNew)
      .map(({ name, challenge, cycle }) => [
        'improvementIdea',
        name,
        photosOf(cycle.relatePhotos),
        cycle.relateProblem,
        '',
        challenge,
      ]),
    ...db.routines
      .all()
      .filter(isNew)
      .map(({ id, name }) => ['routine', name, id]),
    ...db.findings
      .all()
      .filter(isNew)
      .map(({ situation, media, routine, teskId }) => [
        'finding',
        situation,
        photosOf(media),
        routine,
        teskId !== null,
      ]),
    ...db.comments
      .all()
      .filter(isNew)
      .map(({ content }) => [`says ${content}`]),
    ...db.challenges
      .all()
      .filter(isNew)
      .map(({ name }) => [`calls for ${name}`]),
  ];
  const wanted = [
    ...things.flatMap(({ kind, id, name, photos, text, challenge, round, solution }) => {
      if (kind === 'routine') return [[kind, name, id]];
      if (kind !== 'finding') return [[kind, name, photos.join(), text, '', challenge]];
      // The last column says whether it is solved, to match `teskId !== null` on the other side.
      const finding = [kind, name, photos.join(), round!.id, Boolean(solution)];
      if (!solution) return [finding];
      const isIdea = text === 'ImprovementIdea';
      // A solved finding yields a second row for the item made of it. The finding's name serves as
      // its name and as its text, and the solution is expected only in a quick action.
      const item = [isIdea ? 'improvementIdea' : 'quickAction', name, photos.join(), name];
      return [finding, [...item, isIdea ? '' : solution, null]];
    }),
    ...words.map((one) => [one]),
  ];
  // Both sides are tidied, so the comparison holds whether or not the back end tidied the words.
  const asKept = (_: string, value: unknown) => (typeof value === 'string' ? tidied(value) : value);
  const [is, shouldBe] = [found, wanted].map((list) =>
    list.map((one) => JSON.stringify(one, asKept)),
  );
  // Takes out one partner for each match, so repeats count: [a, a] without [a] leaves one a.
  // splice returns an array, which is truthy, so a matched entry is dropped by the filter.
  const without = (list: string[], others: string[]) => {
    const left = [...others];
    return list.filter((one) => !left.includes(one) || !left.splice(left.indexOf(one), 1));
  };
  const tooMuch = without(is!, shouldBe!);
  const missing = without(shouldBe!, is!);
  if (tooMuch.length + missing.length > 0)
    throw new BrokenPromise(`There is ${tooMuch.join(' and ')}; missing: ${missing.join(' and ')}`);
}
