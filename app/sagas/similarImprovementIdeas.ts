/*
 * Searches the back end for improvement ideas that resemble a text, then puts them both in the app
 * state and among the saved items. Searches may overlap, so each run marks itself as the newest
 * and drops its reply if another has started since. A failure is only logged and leaves the
 * earlier ideas in place.
 */
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { pageOf } from 'app/data/answers';
import { ask } from 'app/data/ask';
import { save, type fetchSimilarImprovementIdeas } from 'app/data/tesks/actions';
import { FETCH_SIMILAR_IMPROVEMENT_IDEAS } from 'app/data/tesks/constants';
import { entity as improvementIdea } from 'app/data/tesks/entity';
import { saveCurrent } from 'app/queue/saveCurrent';
import { setSimilarImprovementIdeas } from 'app/state/appState/actions';
import type { SimilarImprovementIdea } from 'app/state/store';
import { Reporter } from 'app/utils/reporter';

/**
 * Two symbols differ even with the same description, so two searches for the same term can still
 * be told apart.
 */
let newest: symbol;

export function* fetchSimilarImprovementIdeasSaga(
  action: ReturnType<typeof fetchSimilarImprovementIdeas>,
): SagaIterator<void> {
  const run = (newest = Symbol('search'));
  const term = action.payload.term;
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
    const answer = yield* ask(
      FETCH_SIMILAR_IMPROVEMENT_IDEAS,
      'POST',
      '{o}/ml/search-implement-tesk',
      { data, answer: pageOf(improvementIdea) },
    );
    // An empty answer also stops below, so the ideas found before stay on show.
    const results = answer.results as SimilarImprovementIdea[];
    // A late reply belongs to a text that is no longer there.
    if (run !== newest || results.length === 0) return;
    yield put(setSimilarImprovementIdeas(results));
    yield* saveCurrent(answer, save({ results }));
  } catch (error) {
    Reporter.warn(`Error fetching similar tesks. Details: ${error}`);
  }
}
