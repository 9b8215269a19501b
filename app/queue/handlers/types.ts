import type { SagaIterator } from 'redux-saga';

import type { Capture } from 'app/data/arrivals';
import type { Routine } from 'app/data/routines/types';
import type { Id, Time } from 'app/utils/types';

import type { RoutineChange } from '../routineChanges';
import type { TaskData } from '../types';

export interface HandlerCall {
  /** What the task holds; edits that waited together come as one. */
  data: TaskData;
  /** The id of the job. */
  localId: Id;
  /** The back end's id; until there is one, null or the local id. */
  remoteId: Id | null;
  /** A moment that had surely passed when the work was done, by the clock of the back end. */
  since: Time;
  /** Items of the same name that the device knew by then. */
  known?: Id[];
  /** When the person deleted the item: only an item made before can have come from this task. */
  takenBack?: Time;
}

/** The back end's copy of a routine, and the change that is to be laid over it. */
export interface RoutineSave {
  there: Routine;
  change: RoutineChange;
}

/** Finds the item that an earlier try has made, and gives the capture too; `finish` as `findSent` has it. */
export type Finder<Item> = (
  call: HandlerCall,
  finish?: (made: Item) => SagaIterator<Item>,
) => SagaIterator<{ capture: Capture; sent: Item | undefined }>;

/** Ends only when the back end has accepted the change and the store shows it; fails by throwing. */
export type JobHandler = (call: HandlerCall) => SagaIterator<void>;
