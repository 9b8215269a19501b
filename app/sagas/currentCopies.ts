import type { SagaIterator } from 'redux-saga';

import { tableOf, type Given, type Stored } from 'app/data/framework';
import { normalizedStreamItems } from 'app/data/streamItems/selectors';
import type { StreamItem } from 'app/data/streamItems/types';
import { isUnchangedSince, queueSelector } from 'app/queue/selectors';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

/** How many answers have brought entries of the feed so far, and with which of them each came last. */
let answers = 0;
const lastCame = new Map<Id, number>();

export const answersSoFar = () => answers;

/**
 * Feed entries as they may be stored; `then` is the state when their page was asked for. Each brings
 * its whole item along. Of one that was changed here since only what was not yet known is new: the
 * server's copy lacks the change. One that was deleted here since doesn't come back.
 */
export function* withCurrentItems(
  entries: StreamItem[],
  then: RootState,
): SagaIterator<Given<StreamItem>[]> {
  answers += 1;
  for (const { id } of entries) lastCame.set(id, answers);
  return yield* read((state) =>
    entries.flatMap((entry) => {
      if (isHere(then, entry.id) && !isHere(state, entry.id)) return [];
      if (isUnchangedSince(state, queueSelector(then), entry.id)) return entry;
      return { ...entry, ...normalizedStreamItems(state)[entry.id], metadata: undefined };
    }),
  );
}

/**
 * The stored entries that an answer would hold if the back end still had them so; `then` and `asked`
 * are the state and `answersSoFar` when it was asked for. Not those that came or changed since, nor
 * those with changes that the back end lacks.
 */
export function* outdatedEntries(
  wouldHold: (entry: Stored<StreamItem>) => boolean,
  then: RootState,
  asked: number,
): SagaIterator<Stored<StreamItem>[]> {
  const before = normalizedStreamItems(then);
  return yield* read((state) =>
    Object.entries(normalizedStreamItems(state)).flatMap(([id, entry]) =>
      entry === before[id] &&
      (lastCame.get(id) ?? 0) <= asked &&
      wouldHold(entry) &&
      isUnchangedSince(state, queueSelector(then), id)
        ? entry
        : [],
    ),
  );
}

const [ideas, quickActions] = [tableOf('tesks'), tableOf('quickActions')];

const isHere = (state: RootState, id: Id) => id in ideas(state) || id in quickActions(state);
