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
  path: 'quick-actions',
  requestIds: { setChallenge: SET_CHALLENGE, unsetChallenge: UNSET_CHALLENGE },
  creationBody: ({ name, location, challenge }) => ({ name, location, challenge, team: {} }),
  contentOf: ({ notes, location, beforePhase, afterPhase }) => ({
    notes,
    site: location?.site,
    tags: location?.tags,
    situation: beforePhase?.situation,
    solution: afterPhase?.solution,
  }),
  createRemote: actions.createRemote,
  updateRemote: actions.updateRemote,
  wholes: [['reviewPhase', 'timeTracking']],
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

export const quickActionCreateHandler = createHandler(quickActions);
export const quickActionUpdateHandler = updateHandler(quickActions);
