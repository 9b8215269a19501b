import { idOf, isLocal } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import { improvementIdeaKind, quickActionKind, type Tesk } from 'app/data/teskKinds';
import { alertFailure } from 'app/state/network/alertFailure';
import { isRefusedForGood } from 'app/state/network/failures';
import { messageScope } from 'app/utils/messages';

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

const finders: Partial<Record<QueueEntity, Finder<Tesk | Routine>>> = {
  [ENTITIES.QUICK_ACTION]: findTesk(quickActionKind),
  [ENTITIES.IMPROVEMENT_IDEA]: findTesk(improvementIdeaKind),
  [ENTITIES.ROUTINE]: findRoutine,
};

/** Deletes on the back end what earlier tries have made there of an item that was deleted here since. */
export const takeBackHandler = (entity: QueueEntity): JobHandler =>
  function* takeBack(task) {
    const { localId, remoteId } = task;
    const isThere = remoteId && !isLocal(remoteId);
    const made = isThere ? remoteId : idOf((yield* finders[entity]!(task)).sent);
    try {
      if (made) {
        yield* deleteItem(entity, made);
        yield* removeItem(entity, made); // a list may have brought it meanwhile
      }
    } catch (error) {
      if (!isRefusedForGood(error)) throw error;
      alertFailure(messages.errorTitle, messages.deleteErrorMessage);
    }
    yield* removeItem(entity, localId);
  };
