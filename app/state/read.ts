import type { SagaIterator } from 'redux-saga';
import { select } from 'redux-saga/effects';

import type { RootState } from './store';

/** Reads the state in a workflow with its type: `const account = yield* read(currentAccount)`. */
export function* read<Args extends unknown[], Result>(
  selector: (state: RootState, ...args: Args) => Result,
  ...args: Args
): SagaIterator<Result> {
  return yield select(selector, ...args);
}

/** For `read`: the whole state, to compare a later one with. */
export const now = (state: RootState): RootState => state;
