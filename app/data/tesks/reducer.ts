import { createTableReducer, type Given, without } from 'app/data/framework';
import { change, liked, mergeItem, unliked } from 'app/data/framework/localChanges';
import type { Id } from 'app/utils/types';
import {
  DELETE_TESK,
  LIKE_LOCAL_IMPROVEMENT_IDEA,
  UNLIKE_LOCAL_IMPROVEMENT_IDEA,
  UPDATE_LOCAL,
  UPDATE_TESK,
} from './constants';
import { entity } from './entity';
import { fields } from './fields';
import type { ImprovementIdea } from './types';

type Changes = Given<ImprovementIdea>;

export const reducer = createTableReducer(entity, {
  [DELETE_TESK]: (table, { id }: { id: Id }) => without(table, id),
  [LIKE_LOCAL_IMPROVEMENT_IDEA]: (table, { id }: { id: Id }) => change(table, id, liked),
  [UNLIKE_LOCAL_IMPROVEMENT_IDEA]: (table, { id }: { id: Id }) => change(table, id, unliked),
  [UPDATE_TESK]: (table, payload: Changes & { id: Id; sessionToken?: string }) => {
    const { id, sessionToken, organization, ...changes } = payload;
    return change(table, id, (idea) => mergeItem(fields, idea, changes));
  },
  [UPDATE_LOCAL]: (table, { id, data }: { id: Id; data: Changes }) =>
    change(table, id, (idea) => mergeItem(fields, idea, withoutPicture(data))),
});

/** The back end says it anew; until then the first photo that is left stands for the idea. */
const withoutPicture = ({ cycle, ...changes }: Changes): Changes =>
  cycle?.relatePhotos
    ? { ...changes, cycle: { ...cycle, relatePhoto: null } }
    : { ...changes, cycle };
