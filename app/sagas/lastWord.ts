import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';

import { changing } from 'app/queue/saveCurrent';
import { insistently } from 'app/state/network/insistently';
import type { Id } from 'app/utils/types';

type Fields = Record<string, unknown>;

/** A change of a record that doesn't wait in the queue. */
interface Word {
  id: Id;
  /** The fields that are changed, by their paths, with their present values here. */
  before: Fields;
  /** Other fields of the record that change along with these on the back end. */
  related?: string[];
  /** Gives the values that the back end has after the change. May be sent twice. */
  send(): SagaIterator<Fields>;
  show(fields: Fields): SagaIterator<void>;
}

/** For each field that is being changed, the back end's value after the latest request. */
const answers = new Map<string, Promise<Fields>>();

/**
 * Sends a change that may show already. A second change of the same field waits for the first, whose outcome
 * isn't shown any more. In the end the record shows what the back end has, also after a refusal, which is
 * thrown.
 */
export function* lastWord({ id, before, related = [], send, show }: Word): SagaIterator<void> {
  const topics = Object.keys(before).map((path) => [path, `${id} ${path}`] as const);
  const earlier = new Set(topics.flatMap(([, topic]) => answers.get(topic) ?? []));
  let accepted = before;
  let end = () => {};
  const answer = new Promise<Fields>((resolve) => (end = () => resolve(accepted)));
  for (const [, topic] of topics) answers.set(topic, answer);

  function* say(): SagaIterator<void> {
    // Two changes sent side by side could reach the back end in the wrong order.
    for (const one of earlier) accepted = { ...accepted, ...(yield call(() => one)) };
    accepted = yield* insistently(send);
  }
  function* showLast(): SagaIterator<void> {
    const last = topics.filter(([, topic]) => answers.get(topic) === answer);
    yield* show(Object.fromEntries(last.map(([path]) => [path, accepted[path]])));
  }
  try {
    const fields = Object.keys(before).map((path) => path.split('.')[0]!);
    yield* changing(id, [...new Set([...fields, ...related])], say());
    yield* showLast();
  } catch (error) {
    yield* showLast();
    throw error;
  } finally {
    for (const [, topic] of topics) if (answers.get(topic) === answer) answers.delete(topic);
    end();
  }
}
