import type { Given } from 'app/data/framework';
import { createRemote, updateRemote } from 'app/data/quickActions/actions';
import { SET_CHALLENGE, UNSET_CHALLENGE } from 'app/data/quickActions/constants';
import type { QuickAction } from 'app/data/quickActions/types';
import { quickActionKind } from 'app/data/teskKinds';
import { valueAt } from 'app/utils/paths';

import { createHandler, updateHandler, type Sending } from './teskHandlers';

const quickActions: Sending<Given<QuickAction>> = {
  kind: quickActionKind,
  createRemote,
  updateRemote,
  requestIds: { setChallenge: SET_CHALLENGE, unsetChallenge: UNSET_CHALLENGE },
  creationBody: ({ name, location, challenge }) => ({ name, location, challenge, team: {} }),
  // Not every back end may know that "" stands for nobody.
  doubtfulIn: (data) => (valueAt(data, 'team.coach') === '' ? ['team.coach'] : []),
};

export const quickActionCreateHandler = createHandler(quickActions);
export const quickActionUpdateHandler = updateHandler(quickActions);
