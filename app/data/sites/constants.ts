import { createResourceActionTypes } from 'app/data/framework';

export const RESOURCE_KEY = 'sites';
export const REDUCER_KEY = RESOURCE_KEY;

export default createResourceActionTypes(RESOURCE_KEY);
