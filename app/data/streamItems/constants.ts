import { createResourceActionTypes, PREFIX } from 'app/data/framework';

export const RESOURCE_KEY = 'streamItems';
export const REDUCER_KEY = RESOURCE_KEY;

export const DELETE_LOCAL = `${PREFIX}${RESOURCE_KEY}/DELETE_LOCAL` as const;

export default createResourceActionTypes(RESOURCE_KEY);
