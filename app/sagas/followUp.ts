import type { SagaIterator } from 'redux-saga';

import { idOf, tableOf, type Records, type ResourceKey, type Stored } from 'app/data/framework';
import { currentSession } from 'app/data/sessions/selectors';
import { leftOut } from 'app/queue/saveCurrent';
import { isOffline } from 'app/state/network/selectors';
import type { FetchOutcome } from 'app/state/network/types';
import { now, read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import type { Id, Time } from 'app/utils/types';

interface Expected<R> {
  /** Tells which records the list that came should hold. */
  wouldHold(record: R): boolean;
  /** Fetches one of them alone. */
  refresh(record: R): SagaIterator<FetchOutcome>;
}

interface Missed {
  createdAt?: Time;
  refresh(): SagaIterator<FetchOutcome>;
  /** For each list that it misses in, whether it still should be there. */
  lists: ((state: RootState) => boolean)[];
}

/** Whose turn is still to come, with the lists that miss them: some are asked for side by side. */
const toFollowUp = new Map<Id, Missed>();
const followedUp = new Set<Id>();
let isLooking = false;

/**
 * Finds out what became of records that a list should hold and doesn't: `held` are the ids of those it
 * does. Few of them are gone: others have been finished, moved or taken over, or are so new that the list
 * doesn't know them yet. Where back end and device disagree for good on what belongs to the list, a record
 * is asked for once, and not again until a list has held it.
 */
export function* followUp<K extends ResourceKey>(
  answer: object,
  held: Id[],
  key: K,
  { wouldHold, refresh }: Expected<Stored<Records[K]>>,
): SagaIterator<void> {
  for (const id of held) {
    followedUp.delete(id);
    toFollowUp.delete(id);
  }
  for (const record of yield* leftOut(answer, key, wouldHold)) {
    const id = idOf(record)!;
    if (followedUp.has(id)) continue;
    const isMissed = (state: RootState) => {
      const { [id]: present } = tableOf(key)(state);
      return present !== undefined && wouldHold(present);
    };
    const { lists = [] } = toFollowUp.get(id) ?? {};
    const { createdAt } = record as { createdAt?: Time };
    toFollowUp.set(id, { createdAt, refresh: () => refresh(record), lists: [...lists, isMissed] });
  }
  if (isLooking) return;
  isLooking = true;
  try {
    // One after the other: after a holiday there may be many, and somebody waits for other things.
    for (let next; (next = newestOf(toFollowUp));) {
      if (!(yield* read(currentSession)) || (yield* read(isOffline))) return;
      const [id, missed] = next;
      const outcome = yield* missed.refresh();
      const state = yield* read(now);
      const isStillMissed = missed.lists.some((isMissed) => isMissed(state));
      if (outcome === 'found' && isStillMissed) followedUp.add(id);
      toFollowUp.delete(id);
    }
  } finally {
    toFollowUp.clear();
    isLooking = false;
  }
}

/** Fetches a record as for a screen, and gives what came of that. */
export function* hearing(
  fetch: (onEnd: (outcome: FetchOutcome) => void) => SagaIterator<void>,
): SagaIterator<FetchOutcome> {
  let outcome: FetchOutcome = 'failed';
  yield* fetch((what) => (outcome = what));
  return outcome;
}

/** Lists begin with it, so somebody may be looking at it. */
const newestOf = (missed: typeof toFollowUp) =>
  [...missed].sort(([, a], [, b]) => ((a.createdAt ?? '') < (b.createdAt ?? '') ? 1 : -1))[0];
