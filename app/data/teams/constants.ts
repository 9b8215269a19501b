import { createResourceActionTypes, PREFIX } from 'app/data/framework';

export const RESOURCE_KEY = 'teams';
export const REDUCER_KEY = RESOURCE_KEY;

export const FETCH_LIST = `${PREFIX}${RESOURCE_KEY}/FETCH_LIST`;
export const FETCH_SINGLE = `${PREFIX}${RESOURCE_KEY}/FETCH_SINGLE`;
export const UPDATE_MEMBERS = `${PREFIX}${RESOURCE_KEY}/UPDATE_MEMBERS`;
export const DELETE_SINGLE = `${PREFIX}${RESOURCE_KEY}/DELETE_SINGLE`;
export const SET_SINGLE = `${PREFIX}${RESOURCE_KEY}/SET_SINGLE`;

export default createResourceActionTypes(RESOURCE_KEY);
