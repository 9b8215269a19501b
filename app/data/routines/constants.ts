import { createResourceActionTypes, PREFIX } from 'app/data/framework';

export const RESOURCE_KEY = 'routines';
export const REDUCER_KEY = RESOURCE_KEY;

export const CREATE = `${PREFIX}${RESOURCE_KEY}/CREATE`;
export const UPDATE = `${PREFIX}${RESOURCE_KEY}/UPDATE`;
export const SET_SINGLE = `${PREFIX}${RESOURCE_KEY}/SET_SINGLE`;
export const FETCH_LIST = `${PREFIX}${RESOURCE_KEY}/FETCH_LIST`;
export const FETCH_SINGLE = `${PREFIX}${RESOURCE_KEY}/FETCH_SINGLE`;
export const DELETE_SINGLE = `${PREFIX}${RESOURCE_KEY}/DELETE_SINGLE`;
export const DELETE_MULTIPLE_BY_ROUTINE_DEFINITION_ID = `${PREFIX}${RESOURCE_KEY}/DELETE_MULTIPLE_BY_ROUTINE_DEFINITION_ID`;

export default createResourceActionTypes(RESOURCE_KEY);
