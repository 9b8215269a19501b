import type { RootState } from 'app/state/store';
import { isRecord } from 'app/utils/isRecord';

type Fields = Record<string, unknown>;

/**
 * The state to go on with after a start: the saved state, with the starting one laid over it. So nothing is open
 * any more, while records, queue and session token come back.
 */
export function reconcilePersistedState(stored: Fields, starting: Partial<RootState>): RootState {
  const state = merge(stored, starting) as RootState;
  const storedToken = isRecord(stored.session) ? stored.session.current : undefined;
  const current = starting.session?.current || String(storedToken ?? '');
  return { ...state, session: { ...state.session, current } };
}

/** Copies only what both sides hold: everything else is shared with the stored record, which nobody changes. */
function merge(stored: unknown, starting: unknown): unknown {
  if (starting === undefined) return stored;
  if (Array.isArray(starting)) {
    return Array.isArray(stored) ? [...starting, ...stored.slice(starting.length)] : starting;
  }
  if (!isRecord(starting) || !isRecord(stored)) return starting;
  const names = Object.keys(starting);
  if (names.length === 0) return stored; // a table with thousands of records, as a rule
  const merged: Fields = { ...stored };
  for (const name of names) merged[name] = merge(stored[name], starting[name]);
  return merged;
}
