import type { SagaIterator } from 'redux-saga';

import type { Id } from 'app/utils/types';

import type { TaskData } from '../types';

export interface HandlerCall {
  data: TaskData;
  /** The id of the job. */
  localId: Id;
  /** The server's id of the item; null until it is created there. */
  remoteId: Id | null;
}

/** Ends only when the back end has accepted the change and the store shows it; fails by throwing. */
export type JobHandler = (call: HandlerCall) => SagaIterator<void>;
