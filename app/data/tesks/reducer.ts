import { createTableReducer, type Given, type Stored, without } from 'app/data/framework';
import {
  change,
  changedList,
  mergeFields,
  liked,
  mediaIds,
  mergeDeep,
  unliked,
} from 'app/data/framework/localChanges';
import type { Id } from 'app/utils/types';
import {
  DELETE_TESK,
  LIKE_LOCAL_IMPROVEMENT_IDEA,
  RESOURCE_KEY,
  UNLIKE_LOCAL_IMPROVEMENT_IDEA,
  UPDATE_LOCAL,
  UPDATE_TESK,
} from './constants';
import type { ImprovementIdea } from './types';

type StoredIdea = Stored<ImprovementIdea>;
type Changes = Given<ImprovementIdea>;

export const reducer = createTableReducer(RESOURCE_KEY, {
  [DELETE_TESK]: (table, { id }: { id: Id }) => without(table, id),
  [LIKE_LOCAL_IMPROVEMENT_IDEA]: (table, { id }: { id: Id }) => change(table, id, liked),
  [UNLIKE_LOCAL_IMPROVEMENT_IDEA]: (table, { id }: { id: Id }) => change(table, id, unliked),
  [UPDATE_TESK]: (table, payload: Changes & { id: Id; sessionToken?: string }) => {
    const { id, sessionToken, organization, ...changes } = payload;
    return change(table, id, (idea) => mergeChanges(idea, changes));
  },
  [UPDATE_LOCAL]: (table, { id, data }: { id: Id; data: Changes }) =>
    change(table, id, (idea) => ({
      ...mergeChanges(idea, data),
      cycle: mergeCycle(idea.cycle, data.cycle),
    })),
});

/** Lists of people, categories and tags are changed whole, so that one can be taken off. */
function mergeChanges(idea: StoredIdea, changes: Changes): StoredIdea {
  const merged = mergeDeep(idea, changes);
  for (const list of ['collaborators', 'categories', 'siteAttributes'] as const) {
    if (list in merged) Object.assign(merged, { [list]: changedList(idea[list], changes[list]) });
  }
  return merged;
}

function mergeCycle(stored: StoredIdea['cycle'], changes: Changes['cycle']): StoredIdea['cycle'] {
  const cycle = mergeFields(stored, changes);
  // Editors send one amount at a time; null takes all of them back.
  const amounts = changes?.financialInformationCaptured;
  if (amounts) {
    cycle.financialInformationCaptured = mergeFields(
      stored?.financialInformationCaptured ?? undefined,
      amounts,
    );
  }
  return {
    ...cycle,
    // The back end says it anew; until then the first that is left stands for the idea.
    ...(changes?.relatePhotos && { relatePhoto: null }),
    relatePhotos: mediaIds(cycle.relatePhotos),
    experimentPhotos: mediaIds(cycle.experimentPhotos),
    expandPhotos: mediaIds(cycle.expandPhotos),
  };
}
