import { createResourceActionTypes } from 'app/data/framework';

export const RESOURCE_KEY = 'countries';
export const REDUCER_KEY = RESOURCE_KEY;

export default createResourceActionTypes('countrys');
