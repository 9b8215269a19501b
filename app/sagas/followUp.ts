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
  /** Tells which records the page should hold. */
  wouldHold(record: R): boolean;
  /** Fetches a record alone. */
  refresh(record: R): SagaIterator<FetchOutcome>;
}

interface Missed {
  createdAt?: Time;
  refresh(): SagaIterator<FetchOutcome>;
  /** For each list that lacks the record, whether it should still be in that list. */
  lists: ((state: RootState) => boolean)[];
}

/** The records that are still to be asked for. Several lists may lack the same one. */
const toFollowUp = new Map<Id, Missed>();
/** The records that were asked for, and that no list has held since. */
const followedUp = new Set<Id>();
let isLooking = false;

/**
 * Finds out what became of records that a list should hold and doesn't; `held` are the ids that it holds. Few
 * of these records are deleted: others have been finished, moved or taken over, or are so new that the list
 * lacks them. Back end and device may disagree for good on what belongs to a list, so each record is asked for
 * once, and not again until a list has held it.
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

/** Fetches a record in the same way as for a screen, and gives the outcome. */
export function* hearing(
  fetch: (onEnd: (outcome: FetchOutcome) => void) => SagaIterator<void>,
): SagaIterator<FetchOutcome> {
  let outcome: FetchOutcome = 'failed';
  yield* fetch((what) => (outcome = what));
  return outcome;
}

/** The newest record comes first: lists begin with it, so somebody may be looking at it. */
const newestOf = (missed: typeof toFollowUp) =>
  [...missed].sort(([, a], [, b]) => ((a.createdAt ?? '') < (b.createdAt ?? '') ? 1 : -1))[0];
