import type { SagaIterator } from 'redux-saga';
import { getContext } from 'redux-saga/effects';

import { ask } from 'app/data/ask';
import { insistently } from 'app/state/network/insistently';
import { inServerTime } from 'app/state/network/serverClock';
import { read } from 'app/state/read';
import { serializeQueryParams, type ListQuery } from 'app/utils/queryParams';
import type { Id, Time } from 'app/utils/types';

import { recordsIn } from './answers';
import type { JobRun } from './creation';
import { isMadeHere } from './selectors';

const FIND_CREATED = 'app/queue/FIND_CREATED';
const PAGE = 50;
const DAY = 24 * 60 * 60 * 1000;

interface Search<Item> {
  /** A list endpoint, as `ask` takes it: '{o}/routines'. */
  path: string;
  /** What leads to the person's own items. */
  filters: ListQuery['filters'];
  /** When the item was captured, by the clock of the device; unknown of old captures. */
  capturedAt?: Time;
  /** Whether the item can have come from this creation. */
  isSame(item: Item): boolean;
  /** Whether it holds just what the creation sends. */
  isUntouched(item: Item): boolean;
}

/**
 * Looks on the back end for an item whose creation was sent before: its answer may have been lost,
 * and sent again it would be there twice. Colleagues may have worked on it since. One that is older
 * than the capture must be untouched: the clocks may differ, or it is another item of the same name.
 *
 * The lists are read once in a round of the queue, since any failure that leaves a creation in doubt
 * ends the round.
 */
export function* findCreated<Item extends { id: Id; createdAt: Time }>({
  path,
  filters,
  capturedAt,
  isSame,
  isUntouched,
}: Search<Item>): SagaIterator<Item | undefined> {
  const { newest }: JobRun = yield getContext('run');
  const key = path + JSON.stringify(filters);
  const list = newest.get(key) ?? { items: [], isWhole: false };
  newest.set(key, list);
  const items = list.items as Item[];

  const readBackTo = capturedAt ? inServerTime(Date.parse(capturedAt) - DAY) : '';
  while (!list.isWhole && (items.length === 0 || items.at(-1)!.createdAt >= readBackTo)) {
    const sort = { by: 'createdAt', order: 'desc', limit: PAGE, from: items.length };
    const params = serializeQueryParams({ filters, sort });
    const answer = yield* insistently(() =>
      ask<{ results: Item[] }>(FIND_CREATED, 'GET', path, { params }),
    );
    const page = recordsIn(answer);
    items.push(...page);
    list.isWhole = page.length === 0;
  }
  const since = capturedAt && inServerTime(Date.parse(capturedAt));
  const isNew = ({ createdAt }: Item) => since !== undefined && createdAt >= since;
  const found: Item[] = yield* read((state) =>
    items.filter(
      (item) => !isMadeHere(state, item.id) && isSame(item) && (isNew(item) || isUntouched(item)),
    ),
  );
  // Two captures may bear the same name: each is what it sent, in the order in which they went out.
  return found.findLast(isUntouched) ?? found.at(-1);
}
