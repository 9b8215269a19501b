import type { SagaIterator } from 'redux-saga';

import { idOf, isLocal } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import { improvementIdeaKind, quickActionKind, type Tesk } from 'app/data/teskKinds';
import { alertFailure } from 'app/state/network/alertFailure';
import { isRefusedForGood } from 'app/state/network/failures';
import { messageScope } from 'app/utils/messages';
import type { Id } from 'app/utils/types';

import { ENTITIES } from '../constants';
import { deleteItem, removeItem } from '../items';
import type { QueueEntity } from '../types';
import { findRoutine } from './routine';
import { findTesk } from './teskHandlers';
import type { Finder, JobHandler } from './types';

const messages = messageScope('tovima.modules.AppState', {
  errorTitle: 'Error',
  deleteErrorMessage: 'There was an error deleting your Tesk, please try again.',
});

const finders: Partial<Record<QueueEntity, Finder<Tesk> | Finder<Routine>>> = {
  [ENTITIES.QUICK_ACTION]: findTesk(quickActionKind),
  [ENTITIES.IMPROVEMENT_IDEA]: findTesk(improvementIdeaKind),
  [ENTITIES.ROUTINE]: findRoutine,
};

/** Deletes an item on the back end that was deleted here before its creation was answered. */
export const takeBackHandler = (entity: QueueEntity): JobHandler =>
  function* takeBack(task) {
    const { localId, remoteId } = task;
    if (remoteId && !isLocal(remoteId)) yield* remove(entity, remoteId);
    else {
      yield* finders[entity]!(task, function* <Item extends object>(made: Item) {
        yield* remove(entity, idOf(made)!);
        return made;
      });
    }
    yield* removeItem(entity, localId);
  };

function* remove(entity: QueueEntity, id: Id): SagaIterator<void> {
  try {
    yield* deleteItem(entity, id);
    yield* removeItem(entity, id); // a list may have brought the item meanwhile
  } catch (error) {
    if (!isRefusedForGood(error)) throw error;
    alertFailure(messages.errorTitle, messages.deleteErrorMessage);
  }
}
