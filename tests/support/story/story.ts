// A person at work with a phone, a bad line and colleagues: random captures, edits, photos and
// retries, told by a seed, and whether the promise of the queue held all the time.
import { reenqueueJob } from 'app/queue/actions';
import type { QueueJob } from 'app/queue/types';

import { BrokenPromise } from './BrokenPromise';
import { fetchSingle as fetchRoutine } from 'app/data/routines/actions';
import { dice, type Dice } from './dice';
import { sitDown, type Errand } from './desk';
import { idsOf } from './entered';
import { createLine, type Line } from './line';
import * as does from './person';
import { checkEnd, checkNow, checkShown } from './promise';
import { solve } from './walk';
import { createScene, OWNERS, type Scene } from './scene';
import { TROUBLES, type Trouble } from './troubles';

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

/** Tells the story, the requests included when it is `SYNC_SEED` that asked for it. */
export async function tellStory({ seed, troubles, without }: Plan): Promise<Told> {
  jest.setSystemTime(START);
  const lines: string[] = [];
  const scene = createScene(seed);
  const { world } = scene;
  const line = createLine(world, troubles.includes('slowUploads'), dice(seed));
  world.rule = (sent) => {
    const fault = line.faultOf(sent);
    const { request, ...content } = sent;
    const text = process.env.SYNC_SEED && JSON.stringify([content, fault]).slice(1, -1);
    if (text) lines.push(`${clock()}     ${request} ${text}`);
    return fault;
  };
  const check = () => {
    if (line.doubled[0]) {
      throw new BrokenPromise(`${line.doubled[0]} goes out while the same is under way`);
    }
    checkNow(scene);
  };

  try {
    await scene.untilRestored();
    for (let i = 0; i < STEPS; i++) {
      if (without?.has(i)) continue;
      const chance = dice(seed * 1009 + i);
      await scene.attend();
      const time = clock();
      lines.push(`${time} ${i}. ${await step(scene, line, troubles, chance)}`);
      check();
      await world.pass(chance.pick([0, 300, 1_000, 2_000, 5_000, 7_000]));
      check();
    }
    line.heal();
    for (const owner of OWNERS) {
      if (scene.entered.every((item) => item.owner !== owner)) continue;
      await scene.handOver(owner);
      await sendAll(scene, line, troubles);
      checkEnd(scene);
      const { isBad } = line;
      line.isBad = false;
      await lookAtRounds(scene);
      checkShown(scene);
      line.isBad = isBad;
      await scene.restart();
      await scene.attend();
      await world.pass(15_000);
      checkEnd(scene);
    }
    return { lines };
  } catch (error) {
    if (!(error instanceof BrokenPromise)) throw error;
    return { lines, fault: `${clock()} ${error.message}` };
  } finally {
    await world.end();
  }
}

/** A copy that didn't come shows nothing new: the session may have ended, or the back end stumbled. */
async function lookAtRounds(scene: Scene): Promise<void> {
  let hasFailed: boolean;
  do {
    await scene.attend();
    hasFailed = false;
    for (const item of scene.mine()) {
      if (item.kind !== 'routine') continue;
      const fetch = fetchRoutine(scene.idOf(item), (outcome) => {
        hasFailed ||= outcome === 'failed';
      });
      scene.dispatch(fetch);
    }
    await scene.world.pass(10_000);
  } while (hasFailed);
}

async function step(
  scene: Scene,
  line: Line,
  troubles: readonly Trouble[],
  dice: Dice,
): Promise<string> {
  const { below, pick, happens } = dice;
  if (troubles.length > 0 && happens(0.3)) return TROUBLES[pick(troubles)](scene, line, dice);
  if (!scene.state().session.current) return 'The person cannot sign in';
  if (scene.mine().length === 0) return does.create(scene, dice);
  const isOld = troubles.includes('oldScreens') && happens(0.7);
  const roll = below(scene.onlyWalks ? 16 : 17);
  const isBusy = scene.onlyWalks && scene.mine().length > 1;
  if (roll < 3 && !isBusy) return does.create(scene, dice);
  if (roll < 8) return `${isOld ? '' : does.open(scene, dice)}${does.edit(scene, dice)}`;
  if (roll < 10) return `${isOld ? '' : does.open(scene, dice)}${does.look(scene, dice)}`;
  if (roll >= 14 && !scene.onlyWalks) return sitDown(scene, dice);
  if (roll >= 13) return solve(scene, dice, scene.world.pass);
  if (roll === 10)
    return retry(
      scene,
      scene.jobs().filter(({ error }) => error),
    );
  if (roll === 11 && happens(0.5)) return restartCalmly(scene);
  scene.world.isOffline = !scene.world.isOffline;
  return scene.world.isOffline ? 'The line is gone' : 'The line is back';
}

function retry(scene: Scene, stuck: QueueJob[]): string {
  for (const job of stuck) scene.dispatch(reenqueueJob(job.id));
  return `presses Retry ${stuck.length} times`;
}

async function restartCalmly(scene: Scene): Promise<string> {
  const { world } = scene;
  const wasOffline = world.isOffline;
  world.isOffline = true;
  do await world.pass(5_000);
  while (scene.state().queue.currentJobId);
  await scene.restart();
  world.isOffline = wasOffline;
  return 'The app ends after a quiet moment, and is opened again';
}

/** The line is good, and the person presses Retry where an error asks for it, and nowhere else. */
async function sendAll(scene: Scene, line: Line, troubles: readonly Trouble[]): Promise<void> {
  const isSlow = troubles.includes('slowUploads') || troubles.includes('badLines');
  const end = Date.now() + (isSlow ? 60 : 15) * MINUTE;
  const { twins = [] } = line.cursed?.item ?? {};
  // After a crash the phone knows an item by the id alone that the back end gave it.
  const isCursed = ({ id }: QueueJob) =>
    twins.some((twin) => twin.id === id || idsOf(scene.world.db, twin).includes(id));
  for (;;) {
    await scene.attend();
    const { pendingJobIds, currentJobId } = scene.state().queue;
    const left = scene.jobs().filter(({ tasks }) => tasks.length > 0);
    const next = left.find((job) => !line.cursed?.status || !isCursed(job));
    if (!next && scene.state().session.current) {
      if (line.cursed?.status)
        line.cursed.status = undefined; // it held up nobody else
      else if (!currentJobId) break;
    }
    const stuck = left.filter(({ id }) => !pendingJobIds.includes(id) && id !== currentJobId);
    const isRefused = troubles.includes('refusals') || troubles.includes('badWords');
    const wronged = stuck.find((job) => !isRefused && !isCursed(job));
    if (wronged) throw new BrokenPromise(`${about(wronged)} needs a Retry`);
    if (next && Date.now() > end) throw new BrokenPromise(`${about(next)} is never sent`);
    // A finding whose round is gone from the phone and from the back end is nowhere to be seen.
    const isLost = ({ entity }: QueueJob) =>
      entity === 'finding' && scene.mine().some(({ isDeleted }) => isDeleted);
    // Other words are enough where nothing else is in the way.
    const needsRetry = troubles.includes('refusals') || troubles.includes('curses');
    retry(scene, needsRetry || line.badWords.size === 0 ? stuck : stuck.filter(isLost));
    line.isStrict = false;
    if (line.badWords.size > 0) {
      does.lookThrough(scene);
      await scene.world.pass(1_000);
    }
    for (const word of line.badWords) does.correct(scene, word);
    await scene.world.pass(5_000);
  }
  const isUndone = (errand: Errand) => errand.owner === scene.owner && !errand.isDone;
  for (let tries = 0; scene.errands.some(isUndone); tries++) {
    if (tries > 10)
      throw new BrokenPromise(`"${scene.errands.find(isUndone)!.words}" never arrives`);
    await scene.world.pass(10_000);
    await sitDown(scene, dice(tries));
    await scene.attend();
  }
  // What was sent of a round is looked at again some seconds later, and its photos go after that.
  await scene.world.pass(25_000);
}

const about = ({ entity, id, error }: QueueJob) => `${entity} ${id} (${error})`;

const clock = () => new Date().toISOString().slice(11, 23);
