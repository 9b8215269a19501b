// What a person does that the back end has to answer at once. Whoever is told that it failed does it
// again; screens show first what is there.
import * as challenges from 'app/data/challenges/actions';
import { teskKinds } from 'app/data/teskKinds';
import { entitySyncStatus } from 'app/queue/selectors';
import { setTeskValidation } from 'app/state/appState/actions';
import { isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';

import { seedId } from '../../../backend/seed/ids';
import { BrokenPromise } from './BrokenPromise';
import type { Dice } from './dice';
import { idsOf, type Entered } from './entered';
import type { Scene } from './scene';
import { markOf } from './words';

/** Something new that does not wait in the queue. */
export interface Errand {
  owner: string;
  words: string;
  /** The item that is talked about; without one the words are a challenge. */
  item: Entered | null;
  /**
   * Stays false after a failure, which makes sitDown() take the errand up again. Once true,
   * findSlip() insists that the words have arrived, unless their item was deleted.
   */
  isDone: boolean;
  /** Its screen is open, and has shown what there is. */
  isOpen: boolean;
}

const PREFIX = 'app/TeskCommentsScreen/';
/** The requests for what there is. */
const LIST = /FETCH_\w*(COMMENTS|CHALLENGES_LIST)_REMOTE$/;

/**
 * Finishes what the same owner left undone before anything new is begun. With an item at hand, 40%
 * of the new visits judge it and the rest comment on it; without one, pick() gives undefined and a
 * challenge is made.
 */
export async function sitDown(scene: Scene, dice: Dice): Promise<string> {
  const undone = scene.errands.find(({ owner, isDone }) => owner === scene.owner && !isDone);
  if (undone) return carryOut(scene, undone);
  const item = dice.pick(scene.mine().filter((one) => canBeDiscussed(scene, one)));
  if (item && dice.happens(0.4)) return judge(scene, item, dice.happens(0.6));
  const errand: Errand = {
    owner: scene.owner,
    words: scene.words(),
    item: item ?? null,
    isDone: false,
    isOpen: false,
  };
  scene.errands.push(errand);
  return carryOut(scene, errand);
}

const canBeDiscussed = (scene: Scene, item: Entered) =>
  item.kind !== 'routine' &&
  !item.isDeleted &&
  entitySyncStatus(scene.state(), scene.idOf(item)) === 'synced';

/**
 * Opens the screen, waits for the list, and sends the words only if the list does not have them.
 * Leaving early keeps the errand undone, except when its item has been deleted.
 */
async function carryOut(scene: Scene, errand: Errand): Promise<string> {
  const { item, words } = errand;
  if (isOffline(scene.state())) return 'looks around';
  if (item?.isDeleted) {
    errand.isDone = true;
    return 'has nothing to talk about any more';
  }
  const does = item ? `says "${words}" about "${item.name}"` : `calls for ideas about "${words}"`;
  // Calling comment() also makes the item the active one in the store, so it has to come before
  // the list is requested.
  const { list, create } = item ? comment(scene, item, words) : challenge(words);
  const isThere = ({ data }: RootState) =>
    Object.values(data.comments).some(({ content }) => markOf(content) === markOf(words)) ||
    Object.values(data.challenges).some(({ name }) => markOf(name) === markOf(words));
  if (!errand.isOpen) {
    // Failed requests stay in the state with their errors. Comparing with the entries from before
    // tells a new failure from one left over from an earlier visit.
    const before = scene.state().network.requests;
    scene.dispatch(list);
    await untilAnswered(scene, 'looks around', ({ network }) =>
      Object.values(network.requests).every(({ isPending }) => !isPending),
    );
    const hasFailed = Object.entries(scene.state().network.requests).some(
      ([id, request]) => LIST.test(id) && request.error && request !== before[id],
    );
    // isOpen is still false here, so the next try asks for the list again.
    if (hasFailed || isRefused(scene)) return 'looks around in vain';
  }
  errand.isOpen = true;
  // An earlier try may have reached the back end although its answer was lost. Sending again
  // without this look would say the same words twice.
  if (!isThere(scene.state())) scene.dispatch(create);
  await untilAnswered(scene, does, isThere);
  // The wait also ends when an alert appears, so success is read from the state and not taken for
  // granted.
  errand.isDone = isThere(scene.state());
  return `${does}, ${errand.isDone ? 'which works' : 'in vain'}`;
}

/** An expired session is all that people are told of then. */
const isRefused = ({ told }: Pick<Scene, 'told'>) => told('Error') || told('Atention');

async function untilAnswered(
  { state, told, world }: Scene,
  does: string,
  isDone: (state: RootState) => boolean,
): Promise<void> {
  // Waits in seconds of the simulated time. An alert counts as an answer; about five minutes with
  // neither a result nor an alert break the promise.
  for (let seconds = 0; !isDone(state()) && !isRefused({ told }); seconds++) {
    if (seconds > 300) throw new BrokenPromise(`Somebody ${does}, and is told nothing of it`);
    await world.pass(1_000);
  }
}

function comment(scene: Scene, item: Entered, words: string) {
  const kind = teskKinds[item.kind as 'quickAction'];
  scene.dispatch(kind.setActive(scene.idOf(item)));
  scene.screen = null;
  const type = item.kind === 'quickAction' ? 'QUICK_ACTION_COMMENT' : 'IMPROVEMENT_IDEA_COMMENT';
  const payload = { content: words, accounts: [] };
  return {
    list: { type: `${PREFIX}FETCH_${type}S` },
    create: { type: `${PREFIX}CREATE_${type}`, payload },
  };
}

const challenge = (name: string) => ({
  list: challenges.fetchList({ challengeLocalFilters: { site: 'all' } }),
  create: challenges.create({
    name,
    businessUnit: seedId('businessUnit', 1),
    startAt: '2026-03-01T00:00:00.000Z',
    endAt: '2026-04-01T00:00:00.000Z',
  }),
});

async function judge(scene: Scene, item: Entered, isValidated: boolean): Promise<string> {
  const does = `${isValidated ? 'validates' : 'takes back'} "${item.name}"`;
  if (isOffline(scene.state())) return 'looks around';
  const teskType = item.kind as 'quickAction';
  const judgement = { teskType, teskId: scene.idOf(item), isValidated };
  let isAccepted: boolean | undefined;
  scene.dispatch(
    setTeskValidation({ ...judgement, validationType: 'implementation' }, (isDone) => {
      isAccepted = isDone;
    }),
  );
  await untilAnswered(scene, does, () => isAccepted !== undefined);
  // After a failure nobody knows whether the back end has acted, and "perhaps" keeps findSlip()
  // from expecting either outcome.
  item.isValidated = isAccepted ? isValidated : 'perhaps';
  return `${does}, ${isAccepted ? 'which works' : 'in vain'}`;
}

/** What is wrong with the things said, called for and judged. */
export function findSlip({ world: { db }, errands, entered }: Scene): string | undefined {
  const said = [...db.comments.all().map(({ content }) => content)];
  const called = [...db.challenges.all().map(({ name }) => name)];
  for (const { words, isDone, item } of errands) {
    const count = [...said, ...called].filter((one) => markOf(one) === markOf(words)).length;
    // Twice is wrong even for an errand that was not finished, whereas missing words count only
    // after the person was shown that it worked.
    if (count > 1) return `"${words}" was said ${count} times`;
    if (isDone && count === 0 && !item?.isDeleted) return `"${words}" was never heard`;
  }
  for (const item of entered) {
    // Looks only at items whose last judgement was a validation that got accepted; one that was
    // taken back is not compared.
    if (item.isDeleted || !item.isValidated || item.isValidated === 'perhaps') continue;
    const [id] = idsOf(db, item);
    const table = item.kind === 'quickAction' ? db.quickActions : db.ideas;
    if (id && table.get(id).validations.implementation.validatedAt === null) {
      return `The validation of "${item.name}" is lost`;
    }
  }
  return undefined;
}
