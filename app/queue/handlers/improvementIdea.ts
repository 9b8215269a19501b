import type { Given } from 'app/data/framework';
import * as actions from 'app/data/tesks/actions';
import { SET_CHALLENGE, UNSET_CHALLENGE } from 'app/data/tesks/constants';
import { improvementIdeaById } from 'app/data/tesks/selectors';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { setActiveImprovementIdea } from 'app/state/appState/actions';
import { activeImprovementIdeaId } from 'app/state/appState/selectors';

import { createHandler, updateHandler, type TeskKind } from './teskHandlers';

const improvementIdeas: TeskKind<Given<ImprovementIdea>> = {
  type: 'improvementIdea',
  path: 'tesks',
  requestIds: { setChallenge: SET_CHALLENGE, unsetChallenge: UNSET_CHALLENGE },
  creationBody: ({ _id, ...rest }) => rest,
  contentOf: ({ notes, site, siteAttributes, cycle }) => ({
    notes,
    site,
    siteAttributes,
    problem: cycle?.relateProblem,
    idea: cycle?.relateIdea,
    result: cycle?.relateResult,
    done: cycle?.experimentDone,
    solution: cycle?.expandSustain,
  }),
  createRemote: actions.createRemote,
  updateRemote: actions.updateRemote,
  wholes: [],
  saveSingle: actions.saveSingle,
  updateLocal: actions.updateLocal,
  byId: improvementIdeaById,
  activeId: activeImprovementIdeaId,
  setActive: setActiveImprovementIdea,
  statusOf: (item) => item.teskCondition,
  streamItemOf: ({ createdAt, updatedAt, name, owner, teskCondition }) => ({
    createdAt,
    updatedAt,
    name,
    owner,
    status: teskCondition,
  }),
};

export const improvementIdeaCreateHandler = createHandler(improvementIdeas);
export const improvementIdeaUpdateHandler = updateHandler(improvementIdeas);
