import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';

import { pathsIn } from 'app/queue/listChanges';
import { queueSelector } from 'app/queue/selectors';
import type { QueueState } from 'app/queue/types';
import { clearSavedState } from 'app/state/persistence/clearSavedState';
import { read } from 'app/state/read';
import { FS } from 'app/utils/fs';

/** Nothing of the user stays on the device, the photos that they took with it included. */
export function* dropState(): SagaIterator<void> {
  const photos = photosOf(yield* read(queueSelector));
  yield call(clearSavedState);
  for (const path of photos) yield call(FS.deleteFile, path);
}

/** Those that wait to be sent, and those that were sent and are still to be deleted. */
const photosOf = ({ jobs, uploads }: QueueState) =>
  new Set([
    ...Object.keys(uploads),
    ...Object.values(jobs).flatMap((job) => job.tasks.flatMap((task) => pathsIn(task.data))),
  ]);
