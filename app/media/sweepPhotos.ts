import type { SagaIterator } from 'redux-saga';
import { call, delay, put, select } from 'redux-saga/effects';

import { fileExists } from 'app/platform/files';
import { forgetUploads } from 'app/queue/actions';
import { getPersistor } from 'app/state/persistence/persistor';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import { FS } from 'app/utils/fs';

const PAUSE = 5_000;
/** Records looked through at a time, so that no frame waits for thousands of them. */
const PORTION = 100;

const present = (state: RootState) => state;

/**
 * Deletes the photos that the back end has; nothing else does. A file goes only when its media id is
 * saved on the device and neither a waiting change nor a draft nor a record names the file; then it does go.
 *
 * An open screen may still hand back the path of a file that is gone. Therefore the queue knows until
 * the next start what has become of it.
 */
export function* sweepPhotos(): SagaIterator<void> {
  const gone = new Set<string>();
  let seen: RootState | null | undefined;
  for (;;) {
    yield delay(PAUSE);
    const state = yield* read(present);
    const { queue, data, drafts } = state;
    if (!getPersistor()?.isRestored() || queue.currentJobId) continue;
    if (seen?.queue === queue && seen.data === data && seen.drafts === drafts) continue;
    const isStart = seen === undefined;
    seen = state;

    const sent = Object.keys(queue.uploads).filter((path) => !gone.has(path));
    if (sent.length === 0) continue;
    const unnamed: string[] = yield call(leaveOutNamed, sent, state);
    const here: string[] = [];
    for (const path of unnamed) {
      if (yield call(fileExists, path)) here.push(path);
      else gone.add(path);
    }
    if (isStart && gone.size > 0) yield put(forgetUploads([...gone]));
    if (here.length === 0) continue;
    if (!(yield call(isSaved))) {
      seen = null; // as soon as there is room
      continue;
    }
    const free: string[] = yield call(leaveOutNamed, here, yield select(present), state);
    for (const path of free) {
      yield call(FS.deleteFile, path);
      gone.add(path);
    }
  }
}

/** Without room on the device the files stay until a later time. */
async function isSaved(): Promise<boolean> {
  return getPersistor()!
    .saved()
    .then(
      () => true,
      () => false,
    );
}

/** The paths that nothing in the state names; `before` is a state in which nothing named them. */
function* leaveOutNamed(
  paths: string[],
  { queue, data, drafts }: RootState,
  before?: RootState,
): SagaIterator<string[]> {
  const left = new Set(paths);
  const leaveOut = (value: unknown): void => {
    if (typeof value === 'string') left.delete(value);
    else if (typeof value === 'object') Object.values(value ?? {}).forEach(leaveOut);
  };
  for (const job of Object.values(queue.jobs)) job.tasks.forEach((task) => leaveOut(task.data));
  leaveOut(queue.sent);
  leaveOut(drafts);

  let count = 0;
  for (const [name, table] of Object.entries(data)) {
    const tableBefore = before?.data[name as keyof typeof data];
    for (const id in table) {
      if (left.size === 0) return [];
      // An item made here has its record under the server's id by now; nobody reads this one.
      if (queue.idMapping[id] || table[id] === tableBefore?.[id]) continue;
      leaveOut(table[id]);
      if (++count % PORTION === 0) yield delay(0);
    }
  }
  return [...left];
}
