import { createResourceActionTypes, PREFIX } from 'app/data/framework';

export const RESOURCE_KEY = 'checklists';
export const REDUCER_KEY = RESOURCE_KEY;

export const CREATE = `${PREFIX}${RESOURCE_KEY}/CREATE`;
export const UPDATE = `${PREFIX}${RESOURCE_KEY}/UPDATE`;

export default createResourceActionTypes(RESOURCE_KEY);
