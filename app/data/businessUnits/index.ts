import { createTableReducer } from 'app/data/framework';
import { entity } from './entity';

export * as constants from './constants';
export * as selectors from './selectors';
export { REDUCER_KEY } from './constants';

export const reducer = createTableReducer(entity);
