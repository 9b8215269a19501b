import type { SagaIterator } from 'redux-saga';

import { recordIn } from 'app/queue/answers';
import { currentAccountId } from 'app/state/appState/selectors';
import { insistently } from 'app/state/network/insistently';
import { isAnswered } from 'app/state/network/isMissing';
import { earliestArrival } from 'app/state/network/serverClock';
import type { RequestAction } from 'app/state/network/types';
import { read } from 'app/state/read';
import type { Id, Time } from 'app/utils/types';

import { request } from './request';

interface Made {
  _id: Id;
  createdAt: Time;
}

interface Creation<Item> {
  create: RequestAction;
  /** Whoever creates another one with these words may mean the same. */
  words: string;
  /** What the back end has of this person's with these words. */
  find(me: Id): SagaIterator<Item[]>;
  /** Those that are known on the device, by their ids. */
  known: object;
  /** Gives what an earlier try has made the contents that it is to have by now. */
  renew?(item: Item): SagaIterator<Item>;
}

interface FirstTry {
  /** By the back end's clock: somebody may set that of the device. */
  since: Time;
  known: object;
}

/** Creations of which nobody knows yet whether they have arrived, by person, address and words. */
const inDoubt = new Map<string, FirstTry>();

/** What was made from here: the same words once more are another item. */
const arrived = new Set<Id>();

/**
 * Creates something that doesn't go through the queue. Where the answer of the back end gets lost, its
 * list tells whether it has the item: whoever was told of a failure would make it once more.
 */
export function* sendOnce<Item extends Made>({
  create,
  words,
  find,
  known,
  renew,
}: Creation<Item>): SagaIterator<Item> {
  const me = (yield* read(currentAccountId))!;
  const topic = `${me} ${create.payload.requestConfig.url} ${words}`;
  const earlier = inDoubt.get(topic);
  const first = earlier ?? { since: earliestArrival(), known };

  function* findSent(): SagaIterator<Item | undefined> {
    return (yield* insistently(() => find(me))).find(
      ({ _id, createdAt }) =>
        createdAt >= first.since && !(_id in first.known) && !arrived.has(_id),
    );
  }

  let item = earlier && (yield* findSent());
  if (item && renew) item = yield* insistently(() => renew(item!));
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
  return item;
}
