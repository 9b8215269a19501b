import { createResourceActionTypes, PREFIX } from 'app/data/framework';

export const RESOURCE_KEY = 'notifications';
export const REDUCER_KEY = RESOURCE_KEY;

export const FETCH_NOTIFICATIONS = `${PREFIX}${RESOURCE_KEY}/FETCH_NOTIFICATIONS`;
export const READ_ALL_NOTIFICATIONS = `${PREFIX}${RESOURCE_KEY}/READ_ALL_NOTIFICATIONS`;
export const SAVE_LIST = `${PREFIX}${RESOURCE_KEY}/SAVE_LIST`;

export default createResourceActionTypes(RESOURCE_KEY);
