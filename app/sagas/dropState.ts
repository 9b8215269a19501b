import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';

import { pathsIn } from 'app/queue/listChanges';
import { clearSavedState } from 'app/state/persistence/clearSavedState';
import { now, read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import { FS } from 'app/utils/fs';

/** Nothing of the user stays on the device, the photos that they took with it included. */
export function* dropState(): SagaIterator<void> {
  const photos = photosOf(yield* read(now));
  yield call(clearSavedState);
  for (const path of photos) yield call(FS.deleteFile, path);
}

/** The photos in drafts, those that wait to be sent, and those that were sent but not deleted yet. */
const photosOf = ({ drafts, queue: { jobs, uploads } }: RootState) =>
  new Set([
    ...pathsIn(drafts),
    ...Object.keys(uploads),
    ...Object.values(jobs).flatMap((job) => job.tasks.flatMap((task) => pathsIn(task.data))),
  ]);
