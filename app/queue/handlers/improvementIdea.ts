import type { Given } from 'app/data/framework';
import { improvementIdeaKind } from 'app/data/teskKinds';
import { createRemote, updateRemote } from 'app/data/tesks/actions';
import { SET_CHALLENGE, UNSET_CHALLENGE } from 'app/data/tesks/constants';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { valueAt, withValues } from 'app/utils/paths';

import { fetchToSave } from '../items';
import type { TaskData } from '../types';
import { createHandler, updateHandler, type Sending } from './teskHandlers';

const AMOUNTS = 'cycle.financialInformationCaptured';

const improvementIdeas: Sending<Given<ImprovementIdea>> = {
  kind: improvementIdeaKind,
  createRemote,
  updateRemote,
  requestIds: { setChallenge: SET_CHALLENGE, unsetChallenge: UNSET_CHALLENGE },
  creationBody: ({ _id, ...rest }) => rest,
  // Back ends can delete the amounts only all together: those that are to stay are sent again after that.
  *inTurns(data, id) {
    const changed = amountsIn(data);
    if (Object.values(changed).every(isGiven)) return { now: data };
    const there = amountsIn(yield* fetchToSave<TaskData>('improvementIdea', id));
    const left = Object.entries({ ...there, ...changed }).filter(([, amount]) => isGiven(amount));
    return {
      now: withValues(data, { [AMOUNTS]: null }),
      next: Object.fromEntries(left.map(([name, amount]) => [`${AMOUNTS}.${name}`, amount])),
    };
  },
};

type Amount = { value?: unknown } | null | undefined;

const amountsIn = (idea: TaskData) => (valueAt(idea, AMOUNTS) ?? {}) as Record<string, Amount>;

const isGiven = (amount: Amount) => (amount?.value ?? '') !== '';

export const improvementIdeaCreateHandler = createHandler(improvementIdeas);
export const improvementIdeaUpdateHandler = updateHandler(improvementIdeas);
