import { aList, aRecord, noAnswer } from 'app/state/network/answers';
import type { Answer, ListAnswer } from 'app/state/network/types';

import { idOf } from './framework';
import { completeAll, entriesOf } from './framework/complete';
import type { Entity, Union } from './framework/entity';

/*
 * What a request is to bring: `ask(FETCH_SINGLE, 'GET', path, { answer: oneOf(team) })`. Its records come
 * completed.
 */

type Kind<T> = Entity<T> | Union<T>;

/** A record; where the address names one, no other. */
export const oneOf =
  <T>(kind: Kind<T>): Answer<T> =>
  (body, url) =>
    completeAll(wantedIn<T>(body, url), kind);

/** One record that may be as short as a copy inside another record: a field that it lacks is not an empty one. */
export const copyOf =
  <T>(kind: Kind<T>): Answer<T> =>
  (body, url) =>
    completeAll(wantedIn<T>(body, url), kind, 'copy');

function wantedIn<T>(body: unknown, url = ''): T {
  const record = aRecord<{ id?: string }>()(body);
  const id = idOf(record);
  const [, wanted = id] = /\/([\da-f]{24})\/?$/.exec(url) ?? [];
  return id && id === wanted ? (record as T) : noAnswer();
}

export const listOf =
  <T>(kind: Kind<T>): Answer<T[]> =>
  (body) =>
    completeAll(entriesOf(aList<T>()(body)), [kind], 'results');

/** A page of a list, with how much there is in all. */
export const pageOf =
  <T>(kind: Kind<T>): Answer<ListAnswer<T>> =>
  (body) => {
    const page = body === undefined ? { results: [] } : aRecord<ListAnswer>()(body);
    return { ...page, results: listOf(kind)(page.results ?? null) };
  };
