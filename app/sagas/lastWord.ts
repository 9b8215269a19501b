import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';

import { changing } from 'app/queue/saveCurrent';
import { insistently } from 'app/state/network/insistently';
import type { Id } from 'app/utils/types';

type Fields = Record<string, unknown>;

/** A change of a record that doesn't wait in the queue. */
interface Word {
  id: Id;
  /** What it changes, by paths, as the record here has it. */
  before: Fields;
  /** Other fields that it changes in copies of the record. */
  related?: string[];
  /** Gives what the back end has after that. Said twice it means the same. */
  send(): SagaIterator<Fields>;
  show(fields: Fields): SagaIterator<void>;
}

/** Of what is being changed: what the back end has once it has answered the last word on it. */
const answers = new Map<string, Promise<Fields>>();

/**
 * Sends a change that may show already. Who thinks again has the last word: it goes out after the earlier
 * one, and what becomes of that isn't shown any more. In the end the record shows what the back end has,
 * also after a refusal, which is thrown.
 */
export function* lastWord({ id, before, related = [], send, show }: Word): SagaIterator<void> {
  const topics = Object.keys(before).map((path) => [path, `${id} ${path}`] as const);
  const earlier = new Set(topics.flatMap(([, topic]) => answers.get(topic) ?? []));
  let accepted = before;
  let end = () => {};
  const answer = new Promise<Fields>((resolve) => (end = () => resolve(accepted)));
  for (const [, topic] of topics) answers.set(topic, answer);

  function* say(): SagaIterator<void> {
    // Sent side by side, the two could reach the back end in the wrong order.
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
