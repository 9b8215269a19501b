import type { SagaIterator } from 'redux-saga';
import { getContext } from 'redux-saga/effects';

import { pageOf } from 'app/data/answers';
import { ask } from 'app/data/ask';
import type { Entity, Union } from 'app/data/framework';
import { insistently } from 'app/state/network/insistently';
import { serializeQueryParams, type ListQuery } from 'app/utils/queryParams';
import type { Id, Time } from 'app/utils/types';

import type { Run } from './run';

const FIND_CREATED = 'app/queue/FIND_CREATED';
const PAGE = 50;

interface Wanted<Item> {
  /** A list endpoint, as `ask` takes it: '{o}/routines'. */
  path: string;
  of: Entity<Item> | Union<Item>;
  /** What the endpoint calls the number of records to pass over. */
  offset: 'from' | 'skip';
  /** Which find the person's own items. */
  filters: ListQuery['filters'];
  /** Items made before this time don't matter. */
  since: Time;
  /** By the clock of the device: a list that was read before this is read anew. */
  notBefore: number;
}

/** The person's newest items on the back end. All jobs of a run share what one of them has read. */
export function* newestItems<Item extends { id: Id; createdAt?: Time }>({
  path,
  of,
  offset,
  filters,
  since,
  notBefore,
}: Wanted<Item>): SagaIterator<Item[]> {
  const { lists }: Run = yield getContext('run');
  const key = path + JSON.stringify(filters);
  const last = lists.get(key);
  const list =
    last && last.askedAt >= notBefore ? last : { items: [], isWhole: false, askedAt: Date.now() };
  lists.set(key, list);
  const items = list.items as Item[];

  while (!list.isWhole && (items.length === 0 || items.at(-1)!.createdAt! >= since)) {
    const sort = { by: 'createdAt', order: 'desc', limit: PAGE, [offset]: items.length };
    const params = serializeQueryParams({ filters, sort });
    const { results: page } = yield* insistently(() =>
      ask(FIND_CREATED, 'GET', path, { params, answer: pageOf(of) }),
    );
    const had = new Set(items.map(({ id }) => id));
    const news = page.filter(({ id }) => !had.has(id));
    items.push(...news);
    list.isWhole = news.length === 0;
  }
  return items;
}
