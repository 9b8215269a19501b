// Two or three people walk one round at the same moment, each with a phone of their own, and cross each
// other's saves all the time. In the end all that either has answered, found, noted and changed is there once.
import { randomUUID } from 'node:crypto';

import { checklistResponseOf } from 'app/containers/routines/RoutineDetailScreen/Checklist/responses';
import type { ChecklistItem } from 'app/data/checklists/types';
import { create as createFinding } from 'app/data/findings/actions';
import { findingsByRoutineId } from 'app/data/findings/selectors';
import type { Finding } from 'app/data/findings/types';
import { idsOf, recordsOf, type Read } from 'app/data/framework';
import type { MediaObject } from 'app/data/photos/types';
import { fetchSingle } from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { hasPendingJobs } from 'app/queue/selectors';
import { itemsOf, responseTo, withAnswer, type Answers } from 'app/services/ownAnswers';
import { loginWithEmail } from 'app/state/session/actions';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { ALDER, seedId } from '../../../backend/seed/ids';
import { disk } from '../memoryFiles';
import { newPhone, phoneOf, startProcess } from '../process';
import { createWorld, type Fault, type World } from '../world';
import { BrokenPromise } from './BrokenPromise';
import { dice, type Dice } from './dice';
import { notesIn } from './notes';
import type { Told } from './story';
import { markOf, typed } from './words';

export interface Walk {
  /**
   * The same seed gives the same choices: it feeds one set of dice for what people do, one for the
   * faults of the line and one for the breaks.
   */
  seed: number;
  /** Milliseconds that each request needs for its way there, and again for the way back. */
  distance: number;
  /**
   * How long they walk in the time of the test, counted from the moment all have their copy of the
   * round. Completing it and waiting for the queues come on top.
   */
  minutes: number;
  /** How many walk the round; two, if nothing is said. */
  people?: number;
  /** How many of all requests stand still for a while, fail or lose their answer. */
  troubles?: number;
  /** Whether the back end does no more than it has to. */
  isGrudging?: boolean;
  /** How often, of all steps, one of them loses the signal for a while, or finds the app ended. */
  breaks?: number;
}

type Walker = ReturnType<typeof createWalker>;

/** What one of them has found, as it should be there in the end. */
interface Found {
  /**
   * Only this walker changes the words later, so the last entry of `texts` is never in dispute
   * between two phones.
   */
  by: Walker['name'];
  /** The marks of all texts that the item has had, the present one last. */
  texts: string[];
  photos: string[];
  /**
   * Only anna sets it, so the date she chose last is the one that has to stand.
   */
  dueDate: string | null;
  assignees: Id[];
  /**
   * A deleted finding stays in the list, so that a phone that still shows it can be matched to it.
   * The final comparison leaves it out.
   */
  isDeleted: boolean;
}

/**
 * What the walk must come to. Each step enters its change here when it dispatches it, not when the
 * back end confirms it, so a change that gets lost on its way shows up as a difference in `check`.
 */
interface Scene {
  world: World;
  round: Id;
  found: Found[];
  /** The marks of the lines that they have written into the notes. */
  notes: string[];
  photos: string[];
  /** What they have answered: each line of the text, each tick, and whatever has one value only. */
  said: string[];
  ticks: string[];
  /**
   * Only anna answers the number and only bernd the choice, so the latest value is the right one.
   * Null means that nobody has answered.
   */
  number: number | null;
  choice: string | null;
  /** What has stood twice on somebody's phone. */
  twice: string[];
  mark(): string;
}

/**
 * The two items that several people answer, text and ticks, grow by additions. The choice and the
 * number hold one value, so `step` lets one person alone answer each.
 */
const [TEXT, TICKS, CHOICE, NUMBER] = ['item-2', 'item-4', 'item-5', 'item-6'];
const NAMES = ['anna', 'bernd', 'carla'] as const;
/**
 * Everybody has an option of their own, so a tick missing in the end was lost in a save and not
 * taken back by somebody else.
 */
const TICKED = { anna: 'option-1', bernd: 'option-2', carla: 'option-3' };
/**
 * People assign and unassign only themselves. Two who change the same finding at once therefore
 * never want opposite things for the same account.
 */
const CALLED = {
  anna: seedId('account', 20),
  bernd: seedId('account', 21),
  carla: seedId('account', 22),
};

/** A save that stands still for longer may take away what nobody looks for any more. */
const TROUBLES: Fault[] = [
  ...['lostAnswer' as const, 'brokenOff' as const],
  ...[{ status: 500, hasActed: true }, { status: 503 }, { slow: 4_000 }, { late: 20_000 }],
];
/**
 * For requests other than PATCH, which may stand still longer without harm to what others have
 * saved.
 */
const STALLS: Fault[] = [...TROUBLES, { slow: 12_000 }, { slow: 30_000 }];

/**
 * Signs everybody in and gives them one round on a good line, lets them take random steps on a bad
 * one, then has all complete it and compares the back end and the phones with the `Scene`. A
 * broken promise comes back as `fault`; any other error is thrown.
 */
export async function walkTogether({
  seed,
  distance,
  minutes,
  people = 2,
  troubles = 0,
  breaks = 0,
  isGrudging = false,
}: Walk): Promise<Told> {
  jest.setSystemTime(Date.parse('2026-03-02T08:00:00Z'));
  const lines: string[] = [];
  const world = createWorld();
  newPhone();
  Object.assign(disk, { writeTime: 0, isFull: false });
  // Separate dice keep the people's choices, the faults and the breaks from using up each other's
  // throws.
  const chance = dice(seed);
  const line = dice(-seed);
  const fate = dice(seed * 7919);
  world.rule = ({ request, ...content }) => {
    // Signing in and starting the round are spared, as the distance of the walk is set only after
    // them, and so is the end, where `untilQuiet` sets it to 0. A walk with distance 0 thus has no
    // faults at all, whatever `troubles` says.
    const isTroubled = world.distance > 0 && line.happens(troubles);
    const fault = isTroubled
      ? line.pick(request.startsWith('PATCH') ? TROUBLES : STALLS)
      : undefined;
    if (process.env.SYNC_SEED) {
      lines.push(`${clock()}     ${request} ${JSON.stringify({ ...content, fault })}`);
    }
    return fault;
  };
  let written = 0;
  const scene: Scene = {
    world,
    round: '',
    found: [],
    notes: [],
    photos: [],
    said: [],
    ticks: [],
    number: null,
    choice: null,
    twice: [],
    // One counter serves all walkers, so a mark names one text or photo in the whole walk: seed 7
    // gives 7-1, 7-2 and so on, whoever writes.
    mark: () => `${seed}-${++written}`,
  };
  try {
    const walkers = NAMES.slice(0, people).map((name) => createWalker(scene, name));
    // One after the other, since each sign-in moves the common clock forward while it waits.
    for (const walker of walkers) await walker.signIn();
    scene.round = await start(world, walkers[0]!.state().session.current);
    // `round()` counts on a copy in the store, so everybody has to fetch one before the first
    // step.
    for (const walker of walkers) walker.look();
    await world.pass(5_000);
    // Only now does the line get its distance, and with it the faults.
    Object.assign(world, { distance, isGrudging });

    const end = Date.now() + minutes * 60_000;
    while (Date.now() < end) {
      const walker = chance.pick(walkers);
      // Read before the step, because an interruption lets time pass before its line is written.
      const time = clock();
      if (fate.happens(breaks)) {
        lines.push(`${time} ${walker.name} ${await interrupt(scene, walker, fate)}`);
        continue;
      }
      const does = step(scene, walker, chance);
      lines.push(`${time} ${walker.name} ${does}`);
      // Often both do something at once.
      await world.pass(chance.pick([0, 50, 200, 500, 1_000, 3_000, 8_000, 20_000]));
    }
    // Everybody completes the round, even if somebody did so on the way: that is what sends the
    // answers still held on each phone. The order is turned in half of the walks, on a copy,
    // because `reverse` changes the array itself.
    for (const walker of chance.happens(0.5) ? walkers : [...walkers].reverse()) {
      lines.push(`${clock()} ${walker.name} completes the round`);
      walker.complete();
      await world.pass(chance.pick([0, 100, 300, 1_000, 3_000, 10_000]));
    }
    await untilQuiet(scene, walkers);
    await check(scene, walkers);
    // Looked at last, so that doubles which appear while `check` fetches fresh copies count too.
    if (scene.twice.length > 0) throw new BrokenPromise(`Twice: ${scene.twice.join('; ')}`);
    return { lines };
  } catch (error) {
    // Only a broken promise is a result of the walk. An error in the test or the app has to
    // surface as itself.
    if (!(error instanceof BrokenPromise)) throw error;
    return { lines, fault: `${clock()} ${error.message}` };
  } finally {
    await world.end();
  }
}

const clock = () => new Date().toISOString().slice(11, 23);

/**
 * Asks the back end directly instead of going through an app, so the round exists there before any
 * phone knows of it.
 */
async function start(world: World, token: string): Promise<Id> {
  const body = { name: 'Walk', routineDefinition: seedId('routineDefinition', 1) };
  const made = await world.ask('POST', `/organizations/${ALDER}/routines`, token, body);
  return (made as { id: Id }).id;
}

/** The app on somebody's phone, with its own modules and a store of its own. */
function startApp(scene: Scene, name: (typeof NAMES)[number]) {
  const { getState: state, dispatch, subscribe, persistor } = startProcess(name);
  // Loaded after the process of this phone has started, and not imported at the top, where one
  // copy of the module would serve all phones.
  const { updateRoutine, updateFinding, deleteFinding } = jest.requireActual<
    typeof import('app/services/updateRoutine')
  >('app/services/updateRoutine');
  subscribe(() => noteTwice(scene, name, state));
  return { state, dispatch, persistor, updateRoutine, updateFinding, deleteFinding };
}

/** One of them with a phone: what the screens do. */
function createWalker(scene: Scene, name: (typeof NAMES)[number]) {
  const { world } = scene;
  // Answers not yet sent. They live outside the store and outside what `restart` replaces, so they
  // survive the end of the app; only `complete` sends and empties them.
  let answers: Answers = {};
  const walker = {
    name,
    ...startApp(scene, name),
    // Reads the store anew at each call, so it follows a restart and gives this phone's copy,
    // which may be behind the back end.
    round: () => routineById(walker.state(), scene.round)!,
    async untilRestored() {
      while (!walker.persistor.isRestored()) await world.pass(10);
    },
    async signIn() {
      await walker.untilRestored();
      walker.dispatch(loginWithEmail(`${name}@example.com`, world.password));
      while (!walker.state().session.current) await world.pass(100);
      await world.pass(1_000);
    },
    /** The system ends the app, whatever it is doing, and the person opens it again. */
    async restart() {
      // Replaces the store and the services within the same object, so everybody who holds this
      // walker, and its own methods, go on with the new app.
      Object.assign(walker, startApp(scene, name));
      await walker.untilRestored();
    },
    look: () => walker.dispatch(fetchSingle(scene.round)),
    // `change` gets the item with the response worked out from the round and this walker's unsent
    // answers, so a second line of text is added to the first and doesn't replace it.
    answer(id: string, change: (item: Read<ChecklistItem>) => ChecklistItem['response']) {
      const item = itemsOf(walker.round()).find((one) => one.id === id)!;
      const shown = { ...item, response: responseTo(item, answers) };
      answers = withAnswer(answers, item, change(shown));
    },
    complete() {
      const routine = walker.round();
      // Has to be built before the answers are emptied. Afterwards the next answer starts from
      // what the round itself shows.
      const checklistResponse = checklistResponseOf(routine, answers);
      answers = {};
      walker.updateRoutine(routine, { status: 'completed', checklistResponse });
    },
  };
  return walker;
}

/** Notes what she could see twice in the list of findings, however shortly, under old or new words. */
function noteTwice({ found, twice, round }: Scene, name: string, state: () => RootState): void {
  // Screens show what has come of all that happens at once.
  queueMicrotask(() => {
    // Matches by any mark a finding has ever had. If one copy still says 7-3 and another already
    // 7-9, both lead to the same entry and count as a double.
    const shown = findingsByRoutineId(state(), round).map(({ situation }) =>
      found.find(({ texts }) => texts.includes(markOf(situation))),
    );
    // An entry whose first place in the list is not its own place stands there for the second
    // time.
    const [doubled] = shown.filter((one, i) => shown.indexOf(one) !== i);
    const fault = doubled && `"${doubled.texts[0]}" on the phone of ${name}`;
    // Each note begins with the time, so only its end is compared: the same double on the same
    // phone is noted once, however often the store changes.
    if (fault && !twice.some((one) => one.endsWith(fault))) twice.push(`${clock()} ${fault}`);
  });
}

/** What the app has saved by then outlives it. */
const SAVED_AFTER = 1_001;
/** After a longer one, what is missing counts as taken away on purpose. */
const DEAD_SPOT = 6 * 60_000;

async function interrupt({ world }: Scene, walker: Walker, { happens, below }: Dice) {
  const phone = phoneOf(walker.name);
  if (happens(0.5)) {
    phone.isOffline = true;
    // The walk goes on meanwhile, so this person keeps making changes that wait on the phone.
    setTimeout(() => (phone.isOffline = false), below(DEAD_SPOT));
    return 'loses the signal';
  }
  // What was just done already counts as wanted, so the app gets time to save it before it ends.
  await world.pass(SAVED_AFTER + below(2_000));
  await walker.restart();
  return 'finds the app ended, and opens it again';
}

/**
 * Does one random thing for one walker, enters it in the `Scene` and tells it in words. Where the
 * choice doesn't fit what the phone shows, the person just looks around and nothing is expected.
 */
function step(scene: Scene, walker: Walker, { pick, happens, below }: Dice): string {
  const { name } = walker;
  // The copy on this phone, perhaps older than what others have saved. Changes are built on it,
  // and that is how saves come to cross.
  const routine: Read<Routine> = walker.round();
  const findings = recordsOf(routine.findings);
  const finding = pick(findings) as Read<Finding> | undefined;
  const entered = scene.found.find(({ texts }) => texts.includes(markOf(finding?.situation ?? '')));
  // A list with repeats sets the weights: of its 19 entries three raise a finding. In one step of
  // ten completion joins as the twentieth, which makes it about one step in 200.
  const does = pick([
    ...['finding', 'finding', 'finding', 'notes', 'photo', 'look', 'look', 'text', 'ticks'],
    ...['otherNotes', 'lessPhotos'],
    ...[
      'value',
      'dueDate',
      'dueDate',
      'assignee',
      'assignee',
      'words',
      'photoOfFinding',
      'removal',
    ],
    ...(happens(0.1) ? ['completion'] : []),
  ]);
  switch (does) {
    case 'finding': {
      const mark = scene.mark();
      const photos = takePhotos(scene, name, below(3));
      scene.found.push({
        by: name,
        texts: [mark],
        photos,
        dueDate: null,
        assignees: [],
        isDeleted: false,
      });
      walker.dispatch(createFinding(raised(routine, typed(mark), photos) as never));
      return `raises "${mark}" with ${photos.join() || 'no photo'}`;
    }
    case 'notes': {
      const mark = scene.mark();
      scene.notes.push(mark);
      // The name at the head of the line is how `otherNotes` later finds the lines that are this
      // person's own.
      const lines = [...routine.notes.split('\n').filter(Boolean), `${name} ${typed(mark)}`];
      walker.updateRoutine(routine, { notes: lines.join('\n') });
      return `notes "${mark}"`;
    }
    case 'otherNotes': {
      // Only one's own lines are reworded, so no two people put different words in place of the
      // same line.
      const old = pick(routine.notes.split('\n').filter((line) => line.startsWith(name)));
      if (!old) return 'looks around';
      const mark = scene.mark();
      // The new mark takes the place of the old: after 7-3 is reworded as 7-8, a line with 7-3 in
      // the end is one too many.
      scene.notes.splice(scene.notes.indexOf(markOf(old)), 1, mark);
      const words = `${name} ${typed(mark)}`;
      const lines = routine.notes.split('\n').map((line) => (line === old ? words : line));
      walker.updateRoutine(routine, { notes: lines.join('\n') });
      return `notes "${mark}" in place of "${old}"`;
    }
    case 'lessPhotos': {
      // Only photos this person took, told by their file name. One that has no file name yet is
      // passed over.
      const own = recordsOf(routine.media).filter(({ originalFileName: one }) =>
        one?.startsWith(`photo-${name}`),
      );
      const photo = pick(own);
      if (!photo) return 'looks around';
      scene.photos.splice(scene.photos.indexOf(photo.originalFileName), 1);
      const media = routine.media.filter((one) => one !== photo);
      walker.updateRoutine(routine, { media: media });
      return `takes ${photo.originalFileName} away`;
    }
    case 'photo': {
      const [photo] = takePhotos(scene, name, 1);
      scene.photos.push(photo!);
      // A new photo goes in as the path of its file, next to the records of those already there;
      // hence the cast.
      walker.updateRoutine(routine, { media: [...routine.media, pathOf(photo!)] as MediaObject[] });
      return `adds ${photo}`;
    }
    case 'text': {
      const mark = scene.mark();
      scene.said.push(mark);
      walker.answer(TEXT, ({ response }) => [response, typed(mark)].filter(Boolean).join('\n'));
      return `answers "${mark}"`;
    }
    case 'ticks':
      // Ticked once at most, so each option is expected once, and a second one in the end is a
      // fault.
      if (scene.ticks.includes(TICKED[name])) return 'looks around';
      scene.ticks.push(TICKED[name]);
      walker.answer(TICKS, ({ response }) => [...((response ?? []) as string[]), TICKED[name]]);
      return `ticks ${TICKED[name]}`;
    case 'value':
      if (name === 'anna') {
        // May well be 0, which is an answer too. The comparison therefore falls back to null with
        // `??` and not with `||`.
        scene.number = below(1000);
        walker.answer(NUMBER, () => scene.number);
        return `answers ${scene.number}`;
      }
      if (name === 'carla') return 'looks around';
      scene.choice = pick(['option-1', 'option-2']);
      walker.answer(CHOICE, () => scene.choice);
      return `chooses ${scene.choice}`;
    case 'completion':
      walker.complete();
      return 'completes the round';
    case 'look':
      walker.look();
      return 'asks for a fresh copy';
  }
  // All that follows changes a finding, so it needs one on this phone that is also known to the
  // `Scene`.
  if (!finding || !entered) return 'looks around';
  const named = `of "${finding.situation}"`;
  switch (does) {
    case 'dueDate':
      if (name !== 'anna') return 'looks around';
      // Between the 10th and the 29th, so the day has two digits and exists in May.
      entered.dueDate = `2026-05-${10 + below(20)}T12:00:00.000Z`;
      walker.updateFinding(finding, { dueDate: entered.dueDate });
      return `sets the date ${named} to ${entered.dueDate}`;
    case 'assignee': {
      const assignees = idsOf(finding.assignees);
      // What the phone shows decides whether to assign or to take off, as it would for a person at
      // the screen.
      if (assignees.includes(CALLED[name])) {
        entered.assignees = entered.assignees.filter((id) => id !== CALLED[name]);
        const others = assignees.filter((id) => id !== CALLED[name]);
        walker.updateFinding(finding, { assignees: others });
        return `takes somebody off ${named}`;
      }
      // The phone may not show an assignment that was already entered here. It is then sent again
      // but expected only once.
      if (!entered.assignees.includes(CALLED[name])) entered.assignees.push(CALLED[name]);
      walker.updateFinding(finding, { assignees: [...assignees, CALLED[name]] as never });
      return `assigns somebody ${named}`;
    }
    case 'photoOfFinding': {
      const [photo] = takePhotos(scene, name, 1);
      entered.photos.push(photo!);
      const media = [...finding.media, pathOf(photo!)] as MediaObject[];
      walker.updateFinding(finding, { media });
      return `adds ${photo} to those ${named}`;
    }
    case 'removal': {
      // Nobody finds a colleague's finding needless in the moment in which it comes.
      const isNews = Date.now() - Date.parse(finding.createdAt ?? '') < 3 * 60_000;
      if (happens(0.5) || (entered.by !== name && isNews)) return 'looks around';
      entered.isDeleted = true;
      walker.deleteFinding(finding);
      return `deletes the finding ${named}`;
    }
    default: {
      if (entered.by !== name) return 'looks around';
      const mark = scene.mark();
      // Added and not replaced, because phones may show the old words for a while and must still
      // be matched to this finding.
      entered.texts.push(mark);
      walker.updateFinding(finding, { situation: typed(mark) });
      return `finds the words "${mark}" in place ${named}`;
    }
  }
}

function takePhotos({ mark }: Scene, name: string, count: number): string[] {
  const names = Array.from({ length: count }, () => `photo-${name}-${mark()}.jpg`);
  // The files have to be on the disk before an action names their paths. Each holds its own name
  // as content, so no two are alike.
  for (const one of names) disk.files.set(pathOf(one), new TextEncoder().encode(one));
  return names;
}

const pathOf = (photo: string) => `/documents/${photo}`;

/**
 * Builds a finding as the app would create it: with an id made on the phone, and the place taken
 * over from the round.
 */
function raised(routine: Read<Routine>, situation: string, photos: string[]) {
  const { id, organization, businessUnit, country, site } = routine;
  const place = { organization, businessUnit, country, site, siteAttributes: [] };
  const media = photos.map(pathOf);
  const own = { dueDate: null, assignees: [], teskType: 'QuickAction' };
  return { id: `local-${randomUUID()}`, situation, routine: id, media, ...own, ...place };
}

/**
 * Waits until no phone has jobs left, then a minute more. If work has turned up again by then, it
 * starts over with a new limit of ten minutes.
 */
async function untilQuiet({ world }: Scene, walkers: readonly Walker[]): Promise<void> {
  const isBusy = () => walkers.some(({ state }) => hasPendingJobs(state()));
  for (const end = Date.now() + 10 * 60_000; isBusy();) {
    if (Date.now() > end) throw new BrokenPromise('Something is never sent');
    await world.pass(5_000);
  }
  await world.pass(60_000);
  if (isBusy()) return untilQuiet({ world } as Scene, walkers);
  // Ends the faults as well, since the rule of the line makes none at distance 0.
  world.distance = 0; // out of the hall
  await world.pass(60_000);
  // By now the phones must have found again all that they sent; an entry left in `sent` means that
  // one is still looking.
  const isLooking = walkers.some(({ state }) => Object.keys(state().queue.sent).length > 0);
  if (isLooking) throw new BrokenPromise('They look for their changes for ever');
}

/** Everybody's own photos in the order in which they were added, whoever came first. */
const inOrder = (photos: string[]) =>
  NAMES.map((name) => photos.filter((photo) => photo.startsWith(`photo-${name}`)));

/**
 * Compares the back end with what was entered first, then lets each phone fetch a fresh copy and
 * compares that too.
 */
async function check({ world, round, ...wanted }: Scene, walkers: Walker[]): Promise<void> {
  const { db } = world;
  const routine = db.routines.get(round);
  const photosOf = (ids: Id[]) => inOrder(ids.map((id) => db.media.get(id).originalFileName));
  // Compares without regard to order, but counts doubles. If 7-1 stands there twice and 7-1 and
  // 7-2 are due, then 7-2 is reported as lost and the second 7-1 as what is there instead. Lists
  // within an entry keep their order, so they have to be sorted beforehand where it doesn't
  // matter.
  const compare = (what: string, is: unknown[], shouldBe: unknown[]) => {
    const [found, due] = [is, shouldBe].map((list) =>
      list.map((one) => JSON.stringify(one)).sort(),
    );
    const lost = due!.filter((one) => !found!.includes(one));
    const more = found!.filter((one, i) => !due!.includes(one) || found!.indexOf(one) !== i);
    if (found!.join() !== due!.join()) {
      throw new BrokenPromise(
        `${what}: ${lost.join()} is lost; there is ${more.join() || 'no more'}`,
      );
    }
  };
  // A finding is compared as a whole: if one photo is missing, it is reported as lost and its
  // incomplete form as what is there.
  compare(
    'Findings',
    db.findings
      .all()
      .filter((one) => one.routine === round)
      .map(({ situation, media, dueDate, assignees }) => [
        markOf(situation),
        photosOf(media),
        dueDate,
        [...assignees].sort(),
      ]),
    wanted.found
      .filter(({ isDeleted }) => !isDeleted)
      .map(({ texts, photos, dueDate, assignees }) => [
        texts.at(-1),
        inOrder(photos),
        dueDate,
        [...assignees].sort(),
      ]),
  );
  compare('Notes', notesIn(routine.notes), wanted.notes);
  compare('Photos', photosOf(routine.media), inOrder(wanted.photos));
  // Holds for every walk, as all have completed the round before this.
  compare('Status', [routine.status], ['completed']);
  const sheet = routine.checklistResponse;
  // Without a response sheet there are no items, and each answer counts as not given. That is
  // right only if nobody has answered.
  const items = sheet ? db.checklistResponses.get(sheet).items : [];
  const answerTo = (id: string) => items.find((one) => one.id === id)?.response;
  compare('Texts', notesIn(String(answerTo(TEXT) ?? '')), wanted.said);
  compare('Ticks', (answerTo(TICKS) ?? []) as string[], wanted.ticks);
  compare('Number', [answerTo(NUMBER) ?? null], [wanted.number]);
  compare('Choice', [answerTo(CHOICE) ?? null], [wanted.choice]);

  // Asked for by all before the wait, so that one pause serves every phone.
  for (const { look } of walkers) look();
  await world.pass(15_000);
  for (const { name, round: shown } of walkers) {
    const { notes, status, findings } = shown();
    compare(`On the phone of ${name}`, [notes, status], [routine.notes, routine.status]);
    const texts = recordsOf(findings).map(({ situation }) => markOf(situation));
    const left = wanted.found.filter(({ isDeleted }) => !isDeleted);
    // Finds what is wrong on the phone alone: a deleted finding that is still shown, old words, or
    // a double.
    compare(
      `On the phone of ${name}`,
      texts,
      left.map((one) => one.texts.at(-1)),
    );
  }
}
