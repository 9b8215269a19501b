import type { Id } from 'app/utils/types';
import type { DataActionName } from './constants';
import { isLocal } from './isLocal';
import type { DataState, ResourceKey, Stored, Table } from './types';
import type { QuickAction } from 'app/data/quickActions/types';
import type { Routine } from 'app/data/routines/types';
import type { SignInSession } from 'app/data/sessions/types';
import type { StreamItem } from 'app/data/streamItems/types';

export interface TableRule<R> {
  /** Generic data actions whose records are put into the table, the others staying. */
  takes?: DataActionName[];
  /** Generic data actions whose records become the whole table. */
  replacedBy?: DataActionName[];
  /** The record to store, out of the one that arrives and the one stored; else the one that arrives. */
  merge?: (incoming: R, stored: R | undefined) => R;
  /** The new table, where it isn't simply the old one with the new records in it. */
  arrange?: (incoming: Table<R>, table: Table<R>) => Table<R>;
}

const SAVED: DataActionName[] = ['SAVE', 'UPDATE'];

/**
 * How each table takes the generic data actions.
 *
 * `replace`: the new record takes the stored one's place. `layOver`: it is laid over the stored one,
 * so that a partial copy inside another record loses nothing. Named lists always end up as lists:
 * `union` keeps ids once stored, `latest` the stored list when none arrives, `distinct` neither.
 */
export const TABLES: { [K in ResourceKey]: TableRule<DataState[K][Id]> } = {
  accountProfiles: { takes: SAVED },
  accounts: { takes: SAVED, merge: layOver({ siteAttributes: latest }) },
  attributes: { takes: SAVED },
  businessUnits: {
    takes: SAVED,
    merge: layOver({ attributes: union, countries: union, domains: union }),
  },
  challenges: { takes: SAVED, replacedBy: ['SET'], merge: replace({ categories: latest }) },
  checklists: { takes: SAVED },
  comments: { takes: ['SAVE'], replacedBy: ['UPDATE'] },
  countries: { takes: SAVED, merge: layOver({ sites: union }) },
  findings: { takes: ['SAVE'] },
  groups: { replacedBy: ['UPDATE'] },
  notifications: {},
  objectives: { takes: SAVED },
  organizations: { takes: SAVED, merge: layOver({ businessUnits: union }) },
  photos: { takes: SAVED },
  quickActions: { takes: SAVED, merge: withDistinctTags },
  routineDefinitions: { takes: ['SAVE'] },
  routines: { takes: ['SAVE'], merge: layOverWithLocalFindings },
  sessions: { takes: SAVED, arrange: oneSessionPerAccount },
  siteAttributes: { takes: SAVED, merge: layOver({}) },
  sites: { takes: SAVED, merge: layOver({ siteAttributes: union }) },
  streamItems: { takes: SAVED, replacedBy: ['SET'], merge: withoutMetadata },
  teams: { takes: ['SAVE'] },
  tesks: { takes: SAVED, replacedBy: ['SET'], merge: replace({ siteAttributes: distinct }) },
};

type ListRule = (incoming?: unknown, stored?: unknown) => unknown[];
type ListRules<F extends string> = { [K in F]: ListRule };

function replace<F extends string>(lists: ListRules<F>) {
  return <R extends { [K in F]?: unknown }>(incoming: R, stored: R | undefined): R => ({
    ...incoming,
    ...mergeLists(lists, incoming, stored),
  });
}

function layOver<F extends string>(lists: ListRules<F>) {
  return <R extends { [K in F]?: unknown }>(incoming: R, stored: R | undefined): R => ({
    ...stored,
    ...incoming,
    ...mergeLists(lists, incoming, stored),
  });
}

function mergeLists<F extends string>(
  rules: ListRules<F>,
  incoming: { [K in F]?: unknown },
  stored: { [K in F]?: unknown } | undefined,
) {
  const lists: { [K in F]?: unknown[] } = {};
  for (const field in rules) lists[field] = rules[field](incoming[field], stored?.[field]);
  return lists;
}

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

function distinct(incoming?: unknown): unknown[] {
  return [...new Set(listOf(incoming))];
}

function union(incoming?: unknown, stored?: unknown): unknown[] {
  return distinct([...listOf(incoming), ...listOf(stored)]);
}

function latest(incoming?: unknown, stored?: unknown): unknown[] {
  return distinct(Array.isArray(incoming) ? incoming : stored);
}

function withDistinctTags(incoming: Stored<QuickAction>): Stored<QuickAction> {
  const tags = distinct(incoming.location?.tags) as Id[];
  return { ...incoming, location: { ...incoming.location, tags } };
}

/** The whole item that a feed entry brings along is stored in its own table. */
function withoutMetadata(incoming: Stored<StreamItem>): Stored<StreamItem> {
  const { metadata, ...entry } = incoming;
  return entry;
}

/** Findings raised on the device stay with their routine until they have been sent. */
function layOverWithLocalFindings(
  incoming: Stored<Routine>,
  stored: Stored<Routine> | undefined,
): Stored<Routine> {
  const local = (stored?.findings ?? []).filter(isLocal);
  return { ...stored, ...incoming, findings: union(incoming.findings, local) as Id[] };
}

/** A new session of an account takes the place of the one stored for it. */
function oneSessionPerAccount(
  incoming: Table<Stored<SignInSession>>,
  table: Table<Stored<SignInSession>>,
): Table<Stored<SignInSession>> {
  const kept = new Map<Id, Stored<SignInSession>>();
  for (const session of [...Object.values(incoming), ...Object.values(table)]) {
    if (!kept.has(session.account)) kept.set(session.account, session);
  }
  return Object.fromEntries([...kept.values()].map((session) => [session._id, session]));
}
