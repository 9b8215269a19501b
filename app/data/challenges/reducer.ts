import { createTableReducer, type Given, normalise, without, withRecord } from 'app/data/framework';
import { change, changedList, mergeFields } from 'app/data/framework/localChanges';
import type { Id } from 'app/utils/types';
import {
  CREATE_CHALLENGE_REMOTE_SUCCESS,
  DELETE_CHALLENGE_LOCAL,
  RESET_CHALLENGES,
  UPDATE_CHALLENGE_LOCAL,
} from './constants';
import { entity } from './entity';
import type { Challenge } from './types';

export const reducer = createTableReducer(entity, {
  [DELETE_CHALLENGE_LOCAL]: (table, { id }: { id: Id }) => without(table, id),
  [RESET_CHALLENGES]: () => ({}),
  // The challenge view opens on the new challenge at once; what it holds is stored right after.
  [CREATE_CHALLENGE_REMOTE_SUCCESS]: (table, reply?: Challenge) => {
    const created = reply?.id && normalise(reply, entity).tables.challenges?.[reply.id];
    return created ? withRecord(table, created) : table;
  },
  [UPDATE_CHALLENGE_LOCAL]: (table, { id, data }: { id: Id; data: Given<Challenge> }) =>
    change(table, id, (challenge) => ({
      ...mergeFields(challenge, data),
      siteAttributes: changedList(challenge.siteAttributes, data.siteAttributes),
    })),
});
