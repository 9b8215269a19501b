import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';

import { changing } from 'app/queue/saveCurrent';
import type { Id } from 'app/utils/types';

/** A switch of a record, such as a like, with the position that somebody gives it. */
interface Word<Position> {
  id: Id;
  matter: string;
  position: Position;
  /** The position that the back end knows, unless an earlier word is still on its way. */
  before: Position;
  /** All that it changes in copies of the record. */
  fields: string[];
  show(position: Position): SagaIterator<void>;
  send: SagaIterator;
}

/** Of each switch that was just moved: the position that the back end has once it has answered. */
const answers = new Map<string, Promise<unknown>>();

/**
 * Shows the position at once and sends it. Who thinks again has the last word: it goes out after the
 * earlier one, and what becomes of that one isn't shown any more. A refusal, which is thrown, leaves the
 * position that the back end has.
 */
export function* lastWord<Position>(word: Word<Position>): SagaIterator<void> {
  yield* changing(word.id, word.fields, say(word));
}

function* say<Position>(word: Word<Position>): SagaIterator<void> {
  const { id, matter, position, show, send } = word;
  const topic = `${matter} ${id}`;
  const earlier = answers.get(topic) as Promise<Position> | undefined;
  let accepted = word.before;
  let end = () => {};
  const answer = new Promise((resolve) => (end = () => resolve(accepted)));
  answers.set(topic, answer);
  try {
    yield* show(position);
    // Sent side by side, the two could reach the back end in the wrong order.
    if (earlier) accepted = yield call(() => earlier);
    yield* send;
    accepted = position;
  } catch (error) {
    if (answers.get(topic) === answer) yield* show(accepted);
    throw error;
  } finally {
    if (answers.get(topic) === answer) answers.delete(topic);
    end();
  }
}
