import type { SagaIterator } from 'redux-saga';

import type { Given } from 'app/data/framework';
import { normalizedStreamItems } from 'app/data/streamItems/selectors';
import type { StreamItem } from 'app/data/streamItems/types';
import { isUnchangedSince } from 'app/queue/selectors';
import type { QueueState } from 'app/queue/types';
import { read } from 'app/state/read';

/**
 * Feed entries as they may be stored. Each brings its whole item along. Of one that was changed here
 * since the page was asked for only what was not yet known is new: the server's copy lacks the change.
 */
export function* withCurrentItems(
  entries: StreamItem[],
  asked: QueueState,
): SagaIterator<Given<StreamItem>[]> {
  return yield* read((state) =>
    entries.map((entry) => {
      if (isUnchangedSince(state, asked, entry.id)) return entry;
      return { ...entry, ...normalizedStreamItems(state)[entry.id], metadata: undefined };
    }),
  );
}
