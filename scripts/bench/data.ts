/** What the data tables cost with thousands of items stored. */
import { performance } from 'node:perf_hooks';

import { combineReducers, type Reducer, type UnknownAction } from 'redux';

import {
  createTableReducer,
  type DataState,
  normalise,
  type ResourceKey,
} from 'app/data/framework';
import { TABLES } from 'app/data/framework/tables';
import { save, saveSingle } from 'app/data/streamItems/actions';
import { entity } from 'app/data/streamItems/entity';
import { list } from 'app/data/streamItems/selectors';
import type { StreamItem } from 'app/data/streamItems/types';
import type { RootState } from 'app/state/store';

import { startBackend } from '../../tests/support/backend';
import type { Figure } from './state';

const STORED = 5000;
const ROUNDS = 41;

/**
 * Fetches one page, multiplies it until the tables are full, and then relates each cost to a plain
 * one taken in the same run. Once filled, `data` stays the same: what the reducer returns in the
 * timed rounds is dropped, so that each round starts from the same tables.
 */
export async function measureData(): Promise<Figure[]> {
  const page = await fetchFeedPage();
  const keys = Object.keys(TABLES) as ResourceKey[];
  const reduce = combineReducers(
    Object.fromEntries(keys.map((key) => [key, createTableReducer(key)])),
  ) as unknown as Reducer<DataState, UnknownAction>;

  let data = reduce(undefined, { type: 'start' });
  // A page of 20 entries goes in 250 times, under the numbers 0 to 249.
  for (let i = 0; i < STORED / page.length; i++) data = reduce(data, save(anotherPage(page, i)));

  // Numbers from 5000 on were not used for the filling, so these items are new to the tables. They
  // are made before the clock runs.
  const pages = Array.from({ length: ROUNDS }, (_, i) => anotherPage(page, STORED + i));
  const normalising = median((i) => normalise(pages[i], [entity]));
  const copying = median(() => [data.streamItems, data.tesks, data.quickActions].map(copy));
  const takingIn = median((i) => reduce(data, save(pages[i]!)));
  // The low numbers were used for the filling, so these items are stored already. The round
  // reports its own time to keep the cloning out of it.
  const takingInAgain = median((i) => {
    const known = anotherPage(page, i);
    const start = performance.now();
    reduce(data, save(known));
    return performance.now() - start;
  });

  const state = { data } as RootState;
  const entries = list(state);
  // A new root around the same `data`: this times another reading while the tables are unchanged.
  const reading = median(() => list({ ...state }));
  const changed = reduce(data, saveSingle({ ...entries[0]!, name: 'Changed' }));
  // Compares by identity, not by content. One entry was saved, so a count of 1 means that the
  // others kept their objects.
  const readAnew = list({ data: changed } as RootState).filter((entry, i) => entry !== entries[i]);

  return [
    {
      // Plain tables are copied whole: with thousands stored, that is most of the cost.
      name: 'feed page of new items / normalising it and spreading its three tables',
      ratio: takingIn / (normalising + copying),
      limit: 1,
    },
    {
      name: 'feed page of known items / normalising it',
      ratio: takingInAgain / normalising,
      limit: 3,
    },
    { name: `reading ${STORED} feed entries again / 0.01 ms`, ratio: reading / 0.01, limit: 1 },
    { name: `entries read anew when 1 of ${STORED} changed / 1`, ratio: readAnew.length, limit: 1 },
  ];
}

/** The first page of the feed, as the back end sends it. */
async function fetchFeedPage(): Promise<StreamItem[]> {
  const backend = await startBackend();
  const ask = async (path: string, init?: RequestInit) =>
    (await fetch(`${backend.apiURL}${path}`, init)).json();
  const session = await ask('/login', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ email: 'anna@example.com', password: backend.password }),
  });
  const path = `/stream/${session.account.organization._id}/tesks/?limit=20`;
  const { results } = await ask(path, { headers: { Authorization: session._id } });
  await backend.stop();
  return results;
}

/** The same page with items of its own. */
function anotherPage(page: StreamItem[], number: number): StreamItem[] {
  // The JSON round trip gives each page objects of its own, so no two pages share nested values.
  return (JSON.parse(JSON.stringify(page)) as StreamItem[]).map((entry) => {
    const id = `${entry.id}${number}`;
    // `_id` is replaced where the metadata has one and isn't added elsewhere, as spreading `false`
    // adds nothing.
    const metadata = { ...entry.metadata!, id, ...('_id' in entry.metadata! && { _id: id }) };
    return { ...entry, id, metadata } as StreamItem;
  });
}

function copy(table: object) {
  return { ...table };
}

/** The median time of several rounds; a round may say itself what it took. */
function median(round: (i: number) => unknown): number {
  const times = Array.from({ length: ROUNDS }, (_, i) => {
    const start = performance.now();
    const took = round(i);
    return typeof took === 'number' ? took : performance.now() - start;
  });
  // Needs an odd number of rounds: of 41 sorted times, index 20 has 20 on either side.
  return times.sort((a, b) => a - b)[(ROUNDS - 1) / 2]!;
}

if (require.main === module) void measureData().then((figures) => console.table(figures));
