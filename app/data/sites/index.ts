import { createTableReducer } from 'app/data/framework';
import { RESOURCE_KEY } from './constants';

export * as constants from './constants';
export * as selectors from './selectors';
export { REDUCER_KEY } from './constants';

export const reducer = createTableReducer(RESOURCE_KEY);
