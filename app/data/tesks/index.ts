export * as actions from './actions';
export * as constants from './constants';
export * as selectors from './selectors';
export { REDUCER_KEY } from './constants';
export { reducer } from './reducer';
