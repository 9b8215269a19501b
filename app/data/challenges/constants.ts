import { createResourceActionTypes, toCamel } from 'app/data/framework';

export const RESOURCE_KEY = 'challenges';
export const REDUCER_KEY = toCamel(RESOURCE_KEY);

export default createResourceActionTypes(RESOURCE_KEY);
