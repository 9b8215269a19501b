import { combineReducers, type Reducer, type UnknownAction } from 'redux';
import { ACCOUNT_ITSELF } from './accounts/constants';
import { type DataPayload, type DataState, type ResourceKey } from './framework';
import { REDUCER_KEY as OBJECTIVES, reducer as objectives } from './objectives';
import * as Data from './resources';

/** The resources, each with its actions, constants and selectors. */
export { Data };

const reducers = Object.values(Data).map(({ REDUCER_KEY, reducer }) => [REDUCER_KEY, reducer]);

/** Objectives are read only through the records that name them, so the hub leaves them out. */
const tables = combineReducers({
  ...Object.fromEntries(reducers),
  [OBJECTIVES]: objectives,
} as Record<ResourceKey, Reducer>) as unknown as Reducer<DataState, UnknownAction>;

export const dataReducer: typeof tables = (state, action) =>
  tables(state, state ? withoutOwnAccount(state, action) : action);

/**
 * Everything that people are part of brings copies of them, and lists disagree. What the signed-in
 * person sees hangs on their own account, so that it changes only by itself. How much they coach is for
 * those who look for a coach, and as new as with everybody else.
 */
function withoutOwnAccount(data: DataState, action: UnknownAction): UnknownAction {
  const payload = Object(action.payload) as DataPayload;
  const { accounts, sessions } = payload;
  if (!accounts || sessions || action.meta === ACCOUNT_ITSELF) return action;
  const people = { ...accounts };
  for (const { account: id } of Object.values(data.sessions)) {
    const [stored, copy] = [data.accounts[id], accounts[id]];
    if (!stored || !copy) continue;
    const { loadBalance } = copy;
    people[id] = loadBalance ? { ...stored, loadBalance } : stored;
  }
  return { ...action, payload: { ...payload, accounts: people } };
}
