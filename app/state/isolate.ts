import type { SagaIterator } from 'redux-saga';
import { call, delay } from 'redux-saga/effects';

import { Reporter } from 'app/utils/reporter';

type Workflow<Args extends unknown[]> = (...args: Args) => unknown;

/** Wraps a workflow: an uncaught error in it is reported, and ends this run alone. */
export function isolated<Args extends unknown[]>(workflow: Workflow<Args>) {
  return function* isolatedRun(...args: Args): SagaIterator<void> {
    try {
      yield call(workflow, ...args);
    } catch (error) {
      Reporter.error(error);
    }
  };
}

/** Wraps a workflow that lives as long as the app: if it fails, the error is reported and it starts anew. */
export function unending(workflow: Workflow<[]>) {
  return function* unendingRun(): SagaIterator<void> {
    for (;;) {
      try {
        yield call(workflow);
        return;
      } catch (error) {
        Reporter.error(error);
        yield delay(1000); // a workflow that always fails at once must not block the app
      }
    }
  };
}
