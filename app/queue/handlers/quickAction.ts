import type { Given } from 'app/data/framework';
import { createRemote, updateRemote } from 'app/data/quickActions/actions';
import { SET_CHALLENGE, UNSET_CHALLENGE } from 'app/data/quickActions/constants';
import type { QuickAction } from 'app/data/quickActions/types';
import { quickActionKind } from 'app/data/teskKinds';

import type { TaskData } from '../types';
import { createHandler, updateHandler, type Sending } from './teskHandlers';

const quickActions: Sending<Given<QuickAction>> = {
  kind: quickActionKind,
  createRemote,
  updateRemote,
  requestIds: { setChallenge: SET_CHALLENGE, unsetChallenge: UNSET_CHALLENGE },
  creationBody: ({ name, location, challenge }) => ({ name, location, challenge, team: {} }),
  takeApart: withoutCoach,
};

/** Not every back end may know that "" stands for nobody. */
function withoutCoach({ team, ...others }: TaskData) {
  const { coach, ...members } = (team ?? {}) as TaskData;
  const rest = { ...others, ...(Object.keys(members).length > 0 && { team: members }) };
  if (coach !== '' || Object.keys(rest).length === 0) return undefined;
  return { rest, doubtful: 'team.coach' };
}

export const quickActionCreateHandler = createHandler(quickActions);
export const quickActionUpdateHandler = updateHandler(quickActions);
