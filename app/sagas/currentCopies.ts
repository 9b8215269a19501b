import type { SagaIterator } from 'redux-saga';

import { tableOf, type Given, type Stored } from 'app/data/framework';
import { normalizedStreamItems } from 'app/data/streamItems/selectors';
import type { StreamItem } from 'app/data/streamItems/types';
import { isUnchangedSince, queueSelector } from 'app/queue/selectors';
import { now, read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

/** When a copy was asked for. */
export interface Moment {
  state: RootState;
  /** How many answers had brought feed entries by then, or had ended a judgement. */
  answers: number;
}

let answers = 0;
/** With which answer each entry came last. */
const lastCame = new Map<Id, number>();
/** With which answer the last judgement on each item ended. */
const lastJudged = new Map<Id, number>();
/** How many judgements on each item are on their way. */
const judgements = new Map<Id, number>();

export function* presentMoment(): SagaIterator<Moment> {
  return { state: yield* read(now), answers };
}

/** To be called as a judgement on an item begins; gives what is to be called as it ends. */
export function noteJudgement(id: Id): () => void {
  judgements.set(id, (judgements.get(id) ?? 0) + 1);
  return () => {
    answers += 1;
    lastJudged.set(id, answers);
    judgements.set(id, judgements.get(id)! - 1);
  };
}

export const isUnderJudgement = (id: Id) => Boolean(judgements.get(id));

/** Whether a copy that was asked for then may lack a judgement that is shown here. */
export const isJudgedSince = (asked: Moment, id: Id) =>
  isUnderJudgement(id) || (lastJudged.get(id) ?? 0) > asked.answers;

/**
 * Feed entries as they may be stored, of a page that was asked for then. Each brings its whole item
 * along. Of one that was changed or judged here since only what was not yet known is new: the server's
 * copy lacks the change. One that was deleted here since doesn't come back.
 */
export function* withCurrentItems(
  entries: StreamItem[],
  asked: Moment,
): SagaIterator<Given<StreamItem>[]> {
  answers += 1;
  for (const { id } of entries) lastCame.set(id, answers);
  const then = asked.state;
  return yield* read((state) =>
    entries.flatMap((entry) => {
      if (isHere(then, entry.id) && !isHere(state, entry.id)) return [];
      const isUnchanged = isUnchangedSince(state, queueSelector(then), entry.id);
      if (isUnchanged && !isJudgedSince(asked, entry.id)) return entry;
      return { ...entry, ...normalizedStreamItems(state)[entry.id], metadata: undefined };
    }),
  );
}

/**
 * The stored entries that an answer would hold if the back end still had them so. Not those that came
 * or changed since it was asked for, nor those with changes that the back end lacks.
 */
export function* outdatedEntries(
  wouldHold: (entry: Stored<StreamItem>) => boolean,
  asked: Moment,
): SagaIterator<Stored<StreamItem>[]> {
  const before = normalizedStreamItems(asked.state);
  return yield* read((state) =>
    Object.entries(normalizedStreamItems(state)).flatMap(([id, entry]) =>
      entry === before[id] &&
      (lastCame.get(id) ?? 0) <= asked.answers &&
      wouldHold(entry) &&
      isUnchangedSince(state, queueSelector(asked.state), id)
        ? entry
        : [],
    ),
  );
}

const [ideas, quickActions] = [tableOf('tesks'), tableOf('quickActions')];

const isHere = (state: RootState, id: Id) => id in ideas(state) || id in quickActions(state);
