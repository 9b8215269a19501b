import type { SagaIterator } from 'redux-saga';
import { getContext } from 'redux-saga/effects';

import { callerSelector } from 'app/data/callerSelector';
import { apiRequest } from 'app/data/framework';
import { sendRequest } from 'app/state/network/sendRequest';
import { read } from 'app/state/read';
import { serializeQueryParams, type ListQuery } from 'app/utils/queryParams';
import type { Id, Time } from 'app/utils/types';

import type { JobRun } from './creation';
import { isMadeHere } from './selectors';

const PAGE = 50;
const DAY = 24 * 60 * 60 * 1000;

interface Search<Item> {
  requestId: string;
  /** Below the API's address: '/stream/…/tesks/'. */
  path: string;
  /** What leads to the person's own items. */
  filters: ListQuery['filters'];
  /** When the item was captured, by the clock of the device. */
  capturedAt: Time;
  idOf(item: Item): Id;
  /** Whether the item holds all that the creation sends, and nothing else yet. */
  isSame(item: Item): boolean;
}

/**
 * Looks on the back end for an item whose creation was sent before: its answer may have been lost,
 * and sent again it would be there twice. The lists are read once in a round of the queue, since any
 * failure that leaves a creation in doubt ends the round.
 */
export function* findCreated<Item extends { createdAt: Time }>({
  requestId,
  path,
  filters,
  capturedAt,
  idOf,
  isSame,
}: Search<Item>): SagaIterator<Item | undefined> {
  const { newest }: JobRun = yield getContext('run');
  const key = path + JSON.stringify(filters);
  const list = newest.get(key) ?? { items: [], isWhole: false };
  newest.set(key, list);
  const items = list.items as Item[];

  // The clocks of the device and of the back end may differ.
  const since = new Date(Date.parse(capturedAt) - DAY).toISOString();
  const { sessionToken } = yield* read(callerSelector);
  while (!list.isWhole && (items.length === 0 || items.at(-1)!.createdAt >= since)) {
    const sort = { by: 'createdAt', order: 'desc', limit: PAGE, from: items.length };
    const params = serializeQueryParams({ filters, sort });
    const request = apiRequest(requestId, 'GET', path, sessionToken, { params });
    const { data } = yield* sendRequest<{ results: Item[] }>(request.payload);
    if (!Array.isArray(data?.results)) throw new Error('The server gave no proper answer.');
    items.push(...data.results);
    list.isWhole = data.results.length === 0;
  }
  return yield* read((state) =>
    items.find((item) => !isMadeHere(state, idOf(item)) && isSame(item)),
  );
}
