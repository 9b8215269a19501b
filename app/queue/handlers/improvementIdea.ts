import type { SagaIterator } from 'redux-saga';

import type { Given } from 'app/data/framework';
import { improvementIdeaKind } from 'app/data/teskKinds';
import { createRemote, updateRemote } from 'app/data/tesks/actions';
import { SET_CHALLENGE, UNSET_CHALLENGE } from 'app/data/tesks/constants';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { valueAt, withValues } from 'app/utils/paths';

import { fetchItem } from '../items';
import type { TaskData } from '../types';
import { createHandler, updateHandler, type Sending } from './teskHandlers';
import type { JobHandler } from './types';

const AMOUNTS = 'cycle.financialInformationCaptured';

const improvementIdeas: Sending<Given<ImprovementIdea>> = {
  kind: improvementIdeaKind,
  createRemote,
  updateRemote,
  requestIds: { setChallenge: SET_CHALLENGE, unsetChallenge: UNSET_CHALLENGE },
  creationBody: ({ _id, ...rest }) => rest,
  // Not every back end may know that "" stands for no amount.
  doubtfulIn: (data) => namesOf(data, isEmpty).map((name) => `${AMOUNTS}.${name}`),
};

export const improvementIdeaCreateHandler = createHandler(improvementIdeas);

const update = updateHandler(improvementIdeas);

export const improvementIdeaUpdateHandler: JobHandler = function* updateIdea(task) {
  yield* update({ ...task, data: yield* withoutAmounts(task.data, task.remoteId!) });
};

/** Amounts that were taken back go as a whole, unless a colleague has entered others. */
function* withoutAmounts(data: TaskData, id: string): SagaIterator<TaskData> {
  const emptied = namesOf(data, isEmpty);
  if (emptied.length === 0 || namesOf(data, isGiven).length > 0) return data;
  const there = yield* fetchItem<TaskData>('improvementIdea', id);
  const isLeft = namesOf(there, isGiven).some((name) => !emptied.includes(name));
  return isLeft ? data : withValues(data, { [AMOUNTS]: null });
}

const isEmpty = (amount: unknown) => amount === '';
const isGiven = (amount: unknown) => (amount ?? '') !== '';

/** The amounts of an idea, or of a change, of which this is true. */
const namesOf = (idea: TaskData, test: (amount: unknown) => boolean): string[] =>
  Object.entries(valueAt(idea, AMOUNTS) ?? {}).flatMap(([name, amount]) =>
    test(valueAt(amount as object, 'value')) ? name : [],
  );
