import type { Given } from 'app/data/framework';
import * as actions from 'app/data/quickActions/actions';
import { SET_CHALLENGE, UNSET_CHALLENGE } from 'app/data/quickActions/constants';
import { quickActionById } from 'app/data/quickActions/selectors';
import type { QuickAction } from 'app/data/quickActions/types';
import { setActiveQuickAction } from 'app/state/appState/actions';
import { activeQuickActionId } from 'app/state/appState/selectors';

import { createHandler, updateHandler, type TeskKind } from './teskHandlers';

const quickActions: TeskKind<Given<QuickAction>> = {
  type: 'quickAction',
  photos: [
    ['beforePhase', 'media'],
    ['afterPhase', 'media'],
  ],
  path: 'quick-actions',
  requestIds: { setChallenge: SET_CHALLENGE, unsetChallenge: UNSET_CHALLENGE },
  idField: 'id',
  creationBody: ({ name, location, challenge }) => ({ name, location, challenge, team: {} }),
  createRemote: actions.createRemote,
  updateRemote: actions.updateRemote,
  complete: withStoredTimes,
  saveSingle: actions.saveSingle,
  updateLocal: actions.updateLocal,
  byId: quickActionById,
  activeId: activeQuickActionId,
  setActive: setActiveQuickAction,
  statusOf: (item) => item.status,
  streamItemOf: ({ createdAt, updatedAt, name, team, status }) => {
    const owner = team?.owner;
    return {
      createdAt,
      updatedAt,
      name,
      owner: typeof owner === 'object' ? owner.id : owner,
      status,
    };
  },
};

/** The back end takes the times of the review only together. */
function withStoredTimes(
  body: Given<QuickAction>,
  stored: Given<QuickAction> | undefined,
): Given<QuickAction> {
  const times = body.reviewPhase?.timeTracking;
  if (!times) return body;
  const timeTracking = { ...stored?.reviewPhase?.timeTracking, ...times };
  return { ...body, reviewPhase: { ...body.reviewPhase, timeTracking } };
}

export const quickActionCreateHandler = createHandler(quickActions);
export const quickActionUpdateHandler = updateHandler(quickActions);
