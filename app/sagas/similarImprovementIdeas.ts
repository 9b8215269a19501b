import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { callerSelector } from 'app/data/callerSelector';
import { apiRequest } from 'app/data/framework';
import { save, type fetchSimilarImprovementIdeas } from 'app/data/tesks/actions';
import { FETCH_SIMILAR_IMPROVEMENT_IDEAS } from 'app/data/tesks/constants';
import { isUnchangedSince, queueSelector } from 'app/queue/selectors';
import { setSimilarImprovementIdeas } from 'app/state/appState/actions';
import { sendRequest } from 'app/state/network/sendRequest';
import { read } from 'app/state/read';
import type { SimilarImprovementIdea } from 'app/state/store';
import { Reporter } from 'app/utils/reporter';

let newest: symbol;

export function* fetchSimilarImprovementIdeasSaga(
  action: ReturnType<typeof fetchSimilarImprovementIdeas>,
): SagaIterator<void> {
  const run = (newest = Symbol('search'));
  const term = action.payload.term ?? '';
  const data = {
    tesk: {
      expandSustain: term,
      experimentDone: term,
      name: term,
      relateIdea: term,
      relateProblem: term,
      relateResult: term,
      reviewComments: term,
    },
  };
  try {
    const { organizationId, sessionToken } = yield* read(callerSelector);
    const path = `/organizations/${organizationId}/ml/search-implement-tesk`;
    const { payload } = apiRequest(FETCH_SIMILAR_IMPROVEMENT_IDEAS, 'POST', path, sessionToken, {
      data,
    });
    const asked = yield* read(queueSelector);
    const reply = yield* sendRequest<{ results?: SimilarImprovementIdea[] }>(payload);
    const results = reply.data.results ?? [];
    // A late reply belongs to a text that is no longer there.
    if (run !== newest || results.length === 0) return;
    yield put(setSimilarImprovementIdeas(results));
    // An idea that was changed here since is newer than its copy.
    const isCurrent = yield* read(
      (state) => (idea: SimilarImprovementIdea) => isUnchangedSince(state, asked, idea._id),
    );
    yield put(save({ results: results.filter(isCurrent) }));
  } catch (error) {
    Reporter.warn(`Error fetching similar tesks. Details: ${error}`);
  }
}
