import type { Given } from 'app/data/framework';
import { createRemote, updateRemote } from 'app/data/quickActions/actions';
import { SET_CHALLENGE, UNSET_CHALLENGE } from 'app/data/quickActions/constants';
import type { QuickAction } from 'app/data/quickActions/types';
import { quickActionKind } from 'app/data/teskKinds';
import { valueAt, withoutPath } from 'app/utils/paths';

import { createHandler, updateHandler, type Sending } from './teskHandlers';

const COACH = 'team.coach';

const quickActions: Sending<Given<QuickAction>> = {
  kind: quickActionKind,
  createRemote,
  updateRemote,
  requestIds: { setChallenge: SET_CHALLENGE, unsetChallenge: UNSET_CHALLENGE },
  creationBody: ({ name, location, challenge }) => ({ name, location, challenge, team: {} }),
  // Not every back end may know that "" stands for nobody.
  *inTurns(data) {
    const others = valueAt(data, COACH) === '' && withoutPath(data, COACH);
    return others ? { now: others, next: { [COACH]: '' } } : { now: data };
  },
};

export const quickActionCreateHandler = createHandler(quickActions);
export const quickActionUpdateHandler = updateHandler(quickActions);
