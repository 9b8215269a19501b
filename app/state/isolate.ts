import type { SagaIterator } from 'redux-saga';
import { call, delay } from 'redux-saga/effects';

import { Reporter } from 'app/utils/reporter';

type Workflow<Args extends unknown[]> = (...args: Args) => unknown;

/** The workflow with its failures kept to itself: an uncaught error is reported and ends this run only. */
export function isolated<Args extends unknown[]>(workflow: Workflow<Args>) {
  return function* isolatedRun(...args: Args): SagaIterator<void> {
    try {
      yield call(workflow, ...args);
    } catch (error) {
      Reporter.error(error);
    }
  };
}

/** A workflow that lives as long as the app: should it fail, it is reported and started anew. */
export function unending(workflow: Workflow<[]>) {
  return function* unendingRun(): SagaIterator<void> {
    for (;;) {
      try {
        yield call(workflow);
        return;
      } catch (error) {
        Reporter.error(error);
        yield delay(1000); // one that fails at once must not block the app
      }
    }
  };
}
