import type { Given } from 'app/data/framework';
import { improvementIdeaKind } from 'app/data/teskKinds';
import { createRemote, updateRemote } from 'app/data/tesks/actions';
import { SET_CHALLENGE, UNSET_CHALLENGE } from 'app/data/tesks/constants';
import type { ImprovementIdea } from 'app/data/tesks/types';

import { createHandler, updateHandler, type Sending } from './teskHandlers';

const improvementIdeas: Sending<Given<ImprovementIdea>> = {
  kind: improvementIdeaKind,
  createRemote,
  updateRemote,
  requestIds: { setChallenge: SET_CHALLENGE, unsetChallenge: UNSET_CHALLENGE },
  creationBody: ({ _id, ...rest }) => rest,
};

export const improvementIdeaCreateHandler = createHandler(improvementIdeas);
export const improvementIdeaUpdateHandler = updateHandler(improvementIdeas);
