import { DATA_ACTION_TYPES, type Given, normalise } from 'app/data/framework';

import { FETCH_GROUPS_LIST } from './constants';
import { entity } from './entity';
import type { Group } from './types';

export const fetchList = () => ({ type: FETCH_GROUPS_LIST });

/** Takes all groups of the organisation. The places that they name are known from its tree. */
export const saveList = (list?: Given<Group>[] | null) => {
  const { groups = {} } = normalise(list ?? [], [entity]).tables;
  return { type: DATA_ACTION_TYPES.UPDATE, payload: { groups } };
};
