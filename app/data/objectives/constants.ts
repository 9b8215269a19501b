import { createResourceActionTypes } from 'app/data/framework';

export const RESOURCE_KEY = 'objectives';
export const REDUCER_KEY = RESOURCE_KEY;

export default createResourceActionTypes(RESOURCE_KEY);
