import { createResourceActionTypes } from 'app/data/framework';

export const RESOURCE_KEY = 'photos';
export const REDUCER_KEY = RESOURCE_KEY;

export default createResourceActionTypes(RESOURCE_KEY);
