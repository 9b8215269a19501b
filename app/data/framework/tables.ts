import type { Id } from 'app/utils/types';
import type { DataActionName } from './constants';
import { isLocal } from './isLocal';
import type { DataState, ResourceKey, Stored, Table } from './types';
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
 * A new record takes the stored one's place, or is laid over it, so that a partial copy inside another
 * record loses nothing. Of the lists that `layOver` names, ids stay that were once stored.
 */
export const TABLES: { [K in ResourceKey]: TableRule<DataState[K][Id]> } = {
  accountProfiles: { takes: SAVED },
  accounts: { takes: SAVED, merge: layOver() },
  attributes: { takes: SAVED },
  businessUnits: { takes: SAVED, merge: layOver('attributes', 'countries', 'domains') },
  challenges: { takes: SAVED, replacedBy: ['SET'], merge: layOver() },
  checklists: { takes: SAVED },
  comments: { takes: ['SAVE'], replacedBy: ['UPDATE'] },
  countries: { takes: SAVED, merge: layOver('sites') },
  findings: { takes: ['SAVE'] },
  groups: { replacedBy: ['UPDATE'] },
  notifications: {},
  objectives: { takes: SAVED },
  organizations: { takes: SAVED, merge: layOver('businessUnits') },
  photos: { takes: SAVED },
  quickActions: { takes: SAVED },
  routineDefinitions: { takes: ['SAVE'] },
  routines: { takes: ['SAVE'], merge: layOverWithLocalFindings },
  sessions: { takes: SAVED, arrange: oneSessionPerAccount },
  siteAttributes: { takes: SAVED, merge: layOver() },
  sites: { takes: SAVED, merge: layOver('siteAttributes') },
  streamItems: { takes: SAVED, replacedBy: ['SET'], merge: withoutMetadata },
  teams: { takes: ['SAVE'], merge: layOver() },
  tesks: { takes: SAVED, replacedBy: ['SET'] },
};

function layOver<F extends string>(...lists: F[]) {
  return <R extends { [K in F]?: unknown }>(incoming: R, stored: R | undefined): R => {
    const whole = lists.map((name) => [name, union(incoming[name], stored?.[name])]);
    return { ...stored, ...incoming, ...Object.fromEntries(whole) };
  };
}

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

const union = (incoming?: unknown, stored?: unknown): unknown[] => [
  ...new Set([...listOf(incoming), ...listOf(stored)]),
];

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
