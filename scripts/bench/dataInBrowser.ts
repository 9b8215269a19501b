// Runs in a browser's page, see `data.bench.ts`.
import { combineReducers, type Reducer, type UnknownAction } from 'redux';

import { createTableReducer, type DataState, type Entity } from 'app/data/framework';
import { TABLES } from 'app/data/framework/tables';
import { save, saveSingle } from 'app/data/streamItems/actions';
import { list } from 'app/data/streamItems/selectors';
import type { StreamItem } from 'app/data/streamItems/types';

import { ratio } from './bench';

const ROUNDS = 61;

/** The tables alone: what else belongs to the resources needs the app. */
const reduce = combineReducers(
  Object.fromEntries(
    Object.keys(TABLES).map((key) => [key, createTableReducer({ key, blank: {} } as Entity)]),
  ),
) as unknown as Reducer<DataState, UnknownAction>;

/** Takes the first page of the feed, as the back end sends it, and fills the tables with its like. */
export async function measure(page: StreamItem[], stored: number) {
  let data = reduce(undefined, { type: 'start' });
  for (let i = 0; i < stored / page.length; i++) data = reduce(data, save(likeOf(page, i)));

  const entries = list({ data });
  const readingAgain = await ratio(
    often(1000, () => list({ data })),
    () => 1000 * 0.01,
    ROUNDS,
  );
  const afterChange = await ratio(
    () => {
      data = reduce(data, saveSingle({ ...entries[0]!, name: `Changed at ${performance.now()}` }));
      return timeOf(() => list({ data }));
    },
    () => timeOf(() => entries.map((entry) => ({ ...entry }))),
    ROUNDS,
  );
  const changed = reduce(data, saveSingle({ ...entries[0]!, name: 'Changed' }));
  const readAnew = list({ data: changed }).filter((entry, i) => entry !== entries[i]);
  return { afterChange, readingAgain, readAnew: readAnew.length };
}

function timeOf(job: () => unknown): number {
  const startedAt = performance.now();
  job();
  return performance.now() - startedAt;
}

/** The clock of a browser is too coarse for a single run. */
const often = (times: number, job: () => unknown) => () => {
  for (let i = 0; i < times; i++) job();
};

/** The same page with items of its own for each number. */
function likeOf(page: StreamItem[], number: number): StreamItem[] {
  return (JSON.parse(JSON.stringify(page)) as StreamItem[]).map((entry) => {
    const id = `${entry.id}${number}`;
    const metadata = { ...entry.metadata!, id, ...('_id' in entry.metadata! && { _id: id }) };
    return { ...entry, id, metadata };
  });
}
