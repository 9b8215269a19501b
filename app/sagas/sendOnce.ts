import type { SagaIterator } from 'redux-saga';

import { recordIn } from 'app/queue/answers';
import { isAnswered } from 'app/state/network/isMissing';
import { inServerTime } from 'app/state/network/serverClock';
import type { RequestAction } from 'app/state/network/types';
import type { Id, Time } from 'app/utils/types';

import { request } from './request';

/** Browsers don't tell how far the clocks of the device and the back end differ. */
const MARGIN_MS = 5 * 60_000;

interface Made {
  _id: Id;
  createdAt: Time;
}

interface Creation<Item> {
  create: RequestAction;
  /** Whoever creates another one with these words may mean the same. */
  words: string;
  /** The person's own items of these words that the back end has. */
  find(): SagaIterator<Item[]>;
  /** Those that are known on the device, by their ids. */
  known: object;
}

interface FirstTry {
  at: number;
  known: object;
}

/** Creations of which nobody knows yet whether they have arrived, by their address and words. */
const inDoubt = new Map<string, FirstTry>();

/** What was made from here: the same words once more are another item. */
const arrived = new Set<Id>();

/**
 * Creates something that doesn't go through the queue. Where the answer of the back end gets lost, its
 * list tells whether it has the item: whoever was told of a failure would make it once more. Tells
 * also whether an earlier try had made it, perhaps with other contents.
 */
export function* sendOnce<Item extends Made>({
  create,
  words,
  find,
  known,
}: Creation<Item>): SagaIterator<{ item: Item; isEarlier: boolean }> {
  const topic = `${create.payload.requestConfig.url} ${words}`;
  const earlier = inDoubt.get(topic);
  const first = earlier ?? { at: Date.now(), known };

  function* findSent(): SagaIterator<Item | undefined> {
    const found = yield* find();
    const since = inServerTime(first.at - MARGIN_MS);
    return found.find(
      ({ _id, createdAt }) => createdAt >= since && !(_id in first.known) && !arrived.has(_id),
    );
  }

  let item = earlier && (yield* findSent());
  const isEarlier = item !== undefined;
  try {
    item ??= recordIn(yield* request<Item>(create));
  } catch (error) {
    if (!isAnswered(error)) {
      inDoubt.set(topic, first);
      item = yield* findSent();
    }
    if (!item) throw error;
  }
  inDoubt.delete(topic);
  arrived.add(item._id);
  return { item, isEarlier };
}
