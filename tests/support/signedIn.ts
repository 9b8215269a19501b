import type { Account } from 'app/data/accounts/types';
import { setStore, type AppAction, type AppStore, type RootState } from 'app/state/store';

type Related = 'organization' | 'businessUnit' | 'country' | 'site' | 'siteAttributes';
type Person = Partial<Omit<Account, Related>> & { [Field in Related]?: unknown };

const TABLES = {
  organization: 'organizations',
  businessUnit: 'businessUnits',
  country: 'countries',
  site: 'sites',
} as const;

/** The saved records of a signed-in person, whose related records are given in place. */
export function stateOf(person: Person, others: object = {}): RootState {
  const account: Record<string, unknown> = { _id: 'me', ...person };
  const data: Record<string, unknown> = {};
  for (const [field, table] of Object.entries(TABLES)) {
    const record = account[field];
    if (typeof record !== 'object' || record === null) continue;
    const id = `my ${field}`;
    data[table] = { [id]: { _id: id, ...record } };
    account[field] = id;
  }
  return {
    session: { current: 'token' },
    data: {
      ...data,
      accounts: { me: account },
      sessions: { token: { _id: 'token', account: 'me' } },
    },
    ...others,
  } as unknown as RootState;
}

/** Makes this the state of the app for code that asks for the store; returns what is dispatched. */
export function appIsIn(state: RootState): AppAction[] {
  const dispatched: AppAction[] = [];
  setStore({
    getState: () => state,
    dispatch: (action: AppAction) => void dispatched.push(action),
  } as unknown as AppStore);
  return dispatched;
}
