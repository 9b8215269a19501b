/**
 * The framework of the entity tables. A resource is a folder under `app/data` with
 * - `types.ts`: the record as the server sends it, its relations marked: `owner: Ref<Account>`.
 *   `Stored<Account>` is how its table keeps it (ids), `Read<Account>` how selectors give it (records,
 *   or ids: `related.ts`).
 * - `constants.ts`: `RESOURCE_KEY`, `REDUCER_KEY`, the resource's action types.
 * - `entity.ts`: `export const { entity, entityFactory } = createEntity<Account>({…})`; the compiler
 *   asks for exactly the relations that the type marks, and for what every record has at least.
 * - `actions.ts`: `dataAction('UPDATE', accounts, [entity])` saves records, `apiRequest(ID, 'GET',
 *   `/organizations/${org}/accounts`, sessionToken, { params })` is a request, triggers are plain actions.
 * - `selectors.ts`: `tableOf('accounts')`, `createListSelector(entity)`, `createByIdSelector(entity)`;
 *   for others `createSelector([…, dataShownBy(entity)], (…, data) => readRecords(data, entity, ids),
 *   KEEP_SAME_LIST)`.
 * - `reducer.ts`, only if it has action types of its own: `createTableReducer(entity, {
 *   [DELETE_LOCAL]: (table, { id }: { id: Id }) => without(table, id) })`.
 * - `index.ts`: what others reach through `Data`; without a `reducer.ts` the plain reducer stands here.
 * What each table does with the generic actions stands in `tables.ts`.
 */
export * from './actions';
export * from './constants';
export { createEntity, Entity, Union } from './entity';
export { isLocal } from './isLocal';
export { normalise, type DataPayload } from './normalise';
export * from './order';
export { readRecord } from './read';
export * from './related';
export * from './selectors';
export {
  createTableReducer,
  isReplacedBy,
  without,
  withoutWhere,
  withRecord,
  withRecords,
} from './tableReducer';
export type * from './types';
