import { createResourceActionTypes, PREFIX } from 'app/data/framework';

export const RESOURCE_KEY = 'groups';
export const REDUCER_KEY = RESOURCE_KEY;

export const FETCH_GROUPS_LIST = `${PREFIX}FETCH_GROUPS_LIST`;
export const FETCH_GROUPS_LIST_REMOTE = `${PREFIX}FETCH_GROUPS_LIST_REMOTE`;

export default createResourceActionTypes(RESOURCE_KEY);
