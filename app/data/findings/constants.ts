import { createResourceActionTypes, PREFIX } from 'app/data/framework';

export const RESOURCE_KEY = 'findings';
export const REDUCER_KEY = RESOURCE_KEY;

export const FETCH_LIST = `${PREFIX}${RESOURCE_KEY}/FETCH_LIST`;
/** Under this id stands how it is with those that wait for the signed-in person, and their routines. */
export const FETCH_TO_ADDRESS = `${PREFIX}${RESOURCE_KEY}/FETCH_TO_ADDRESS`;
export const FETCH_SINGLE = `${PREFIX}${RESOURCE_KEY}/FETCH_SINGLE`;
export const CREATE = `${PREFIX}${RESOURCE_KEY}/CREATE`;
export const UPDATE = `${PREFIX}${RESOURCE_KEY}/UPDATE`;
export const UPDATE_REMOTE = `${PREFIX}${RESOURCE_KEY}/UPDATE_REMOTE`;
export const UPDATE_REMOTE_SUCCESS = `${UPDATE_REMOTE}_SUCCESS`;
export const UPDATE_REMOTE_FAILURE = `${UPDATE_REMOTE}_FAILURE`;
export const DELETE_SINGLE = `${PREFIX}${RESOURCE_KEY}/DELETE_SINGLE`;
export const DELETE_MULTIPLE = `${PREFIX}${RESOURCE_KEY}/DELETE_MULTIPLE`;
export const ADDRESS_FINDING = `${PREFIX}${RESOURCE_KEY}/ADDRESS_FINDING`;
export const DELETE_MULTIPLE_BY_ROUTINE_ID = `${PREFIX}${RESOURCE_KEY}/DELETE_MULTIPLE_BY_ROUTINE_ID`;
export const DELETE_MULTIPLE_BY_ROUTINE_DEFINITION_ID = `${PREFIX}${RESOURCE_KEY}/DELETE_MULTIPLE_BY_ROUTINE_DEFINITION_ID`;

export default createResourceActionTypes(RESOURCE_KEY);
