import { createTableReducer, type Given, type Stored, without } from 'app/data/framework';
import {
  change,
  changedList,
  mergeFields,
  liked,
  mediaIds,
  unliked,
} from 'app/data/framework/localChanges';
import type { Id } from 'app/utils/types';
import {
  DELETE_LOCAL,
  LIKE_LOCAL_QUICK_ACTION,
  RESOURCE_KEY,
  UNLIKE_LOCAL_QUICK_ACTION,
  UPDATE_LOCAL,
} from './constants';
import type { QuickAction } from './types';

type StoredQuickAction = Stored<QuickAction>;

export const reducer = createTableReducer(RESOURCE_KEY, {
  [DELETE_LOCAL]: (table, { id }: { id: Id }) => without(table, id),
  [LIKE_LOCAL_QUICK_ACTION]: (table, { id }: { id: Id }) => change(table, id, liked),
  [UNLIKE_LOCAL_QUICK_ACTION]: (table, { id }: { id: Id }) => change(table, id, unliked),
  [UPDATE_LOCAL]: (table, changes: Given<QuickAction> & { id: Id }) =>
    change(table, changes.id, (quickAction) => mergeChanges(quickAction, changes)),
});

/** Editors send the one field that changed: its phase, team and location keep their other fields. */
function mergeChanges(stored: StoredQuickAction, changes: Given<QuickAction>): StoredQuickAction {
  const team = mergeFields(stored.team, changes.team);
  return {
    ...mergeFields(stored, changes),
    name: changes.name ?? stored.name,
    beforePhase: withMediaIds(mergeFields(stored.beforePhase, changes.beforePhase)),
    afterPhase: withMediaIds(mergeFields(stored.afterPhase, changes.afterPhase)),
    reviewPhase: mergeReview(stored.reviewPhase, changes.reviewPhase),
    team: {
      ...team,
      collaborators: changedList(stored.team?.collaborators, changes.team?.collaborators) ?? [],
    },
    location: mergeFields(stored.location, changes.location),
  };
}

function mergeReview(
  stored: StoredQuickAction['reviewPhase'],
  changes: Given<QuickAction>['reviewPhase'],
): StoredQuickAction['reviewPhase'] {
  const review = mergeFields(stored, changes);
  if (!review.timeTracking && !stored?.timeTracking) return review;
  return { ...review, timeTracking: mergeFields(stored?.timeTracking, changes?.timeTracking) };
}

const withMediaIds = <Phase extends { media: Id[] }>(phase: Phase): Phase => ({
  ...phase,
  media: mediaIds(phase.media),
});
