import type { SagaIterator } from 'redux-saga';

import { tableOf, type Given } from 'app/data/framework';
import { normalizedStreamItems } from 'app/data/streamItems/selectors';
import type { StreamItem } from 'app/data/streamItems/types';
import { isUnchangedSince, queueSelector } from 'app/queue/selectors';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

/**
 * Feed entries as they may be stored; `then` is the state when their page was asked for. Each brings
 * its whole item along. Of one that was changed here since only what was not yet known is new: the
 * server's copy lacks the change. One that was deleted here since doesn't come back.
 */
export function* withCurrentItems(
  entries: StreamItem[],
  then: RootState,
): SagaIterator<Given<StreamItem>[]> {
  return yield* read((state) =>
    entries.flatMap((entry) => {
      if (isHere(then, entry.id) && !isHere(state, entry.id)) return [];
      if (isUnchangedSince(state, queueSelector(then), entry.id)) return entry;
      return { ...entry, ...normalizedStreamItems(state)[entry.id], metadata: undefined };
    }),
  );
}

const [ideas, quickActions] = [tableOf('tesks'), tableOf('quickActions')];

const isHere = (state: RootState, id: Id) => id in ideas(state) || id in quickActions(state);
