import type { SagaIterator } from 'redux-saga';

import type { StreamItem } from 'app/data/streamItems/types';
import { isUnchangedSince } from 'app/queue/selectors';
import type { QueueState } from 'app/queue/types';
import { read } from 'app/state/read';

/**
 * Feed entries as they may be stored. Each brings its whole item along; one that was changed here
 * since the page was asked for comes without, as the server's copy lacks the change.
 */
export function* withCurrentItems(
  entries: StreamItem[],
  asked: QueueState,
): SagaIterator<Partial<StreamItem>[]> {
  return yield* read((state) =>
    entries.map((entry) =>
      isUnchangedSince(state, asked, entry.id) ? entry : { ...entry, metadata: undefined },
    ),
  );
}
