import type { SagaIterator } from 'redux-saga';

import type { Id } from 'app/utils/types';

import type { TaskData } from '../types';

export interface HandlerCall {
  /** What the task holds; edits that waited together come as one. */
  data: TaskData;
  /** The id of the job. */
  localId: Id;
  /** The server's id of the item; null until it is created there. */
  remoteId: Id | null;
  /** Of a creation: an earlier try may have reached the back end, see `findCreated`. */
  mayExist: boolean;
}

/** Ends only when the back end has accepted the change and the store shows it; fails by throwing. */
export type JobHandler = (call: HandlerCall) => SagaIterator<void>;
