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
import { bench, ratio } from './bench';

const STORED = 5000;

const keys = Object.keys(TABLES) as ResourceKey[];
const reduce = combineReducers(
  Object.fromEntries(keys.map((key) => [key, createTableReducer(key)])),
) as unknown as Reducer<DataState, UnknownAction>;

let page: StreamItem[];
let data: DataState;

async function fillTables() {
  if (data) return;
  page = await fetchFeedPage();
  data = reduce(undefined, { type: 'start' });
  for (let i = 0; i < STORED / page.length; i++) data = reduce(data, save(pageOf(i)));
}

bench('data: a feed page of stored items, to normalising it', 3, async () => {
  await fillTables();
  const known = pageOf(1);
  return ratio(
    () => void reduce(data, save(known)),
    () => void normalise(known, [entity]),
    41,
  );
});

// Plain tables are copied whole, which costs several times the normalising when thousands are stored.
bench('data: a feed page of new items, to normalising it and spreading its tables', 1, async () => {
  await fillTables();
  const fresh = pageOf(STORED);
  return ratio(
    () => void reduce(data, save(fresh)),
    () => {
      normalise(fresh, [entity]);
      [data.streamItems, data.tesks, data.quickActions].forEach((table) => ({ ...table }));
    },
    41,
  );
});

bench(`data: reading ${STORED} unchanged feed entries again, to 0.01 ms`, 1, async () => {
  await fillTables();
  const state = { data } as RootState;
  return ratio(
    () => void list({ ...state }),
    () => 0.01,
    41,
  );
});

bench(`data: entries read anew after 1 of ${STORED} changed`, 1, async () => {
  await fillTables();
  const entries = list({ data } as RootState);
  const changed = reduce(data, saveSingle({ ...entries[0]!, name: 'Changed' }));
  return list({ data: changed } as RootState).filter((entry, i) => entry !== entries[i]).length;
});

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

/** The same page with items of its own for each number. */
function pageOf(number: number): StreamItem[] {
  return (JSON.parse(JSON.stringify(page)) as StreamItem[]).map((entry) => {
    const id = `${entry.id}${number}`;
    const metadata = { ...entry.metadata!, id, ...('_id' in entry.metadata! && { _id: id }) };
    return { ...entry, id, metadata } as StreamItem;
  });
}
