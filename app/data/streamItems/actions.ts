import { dataAction, type Given } from 'app/data/framework';
import type { Id } from 'app/utils/types';
import { DELETE_LOCAL } from './constants';
import { entity } from './entity';
import type { StreamItem } from './types';

/** Each brings along the whole items, and all that they hold, for the other tables. */
export const save = (items: Given<StreamItem>[]) => dataAction('UPDATE', items, [entity]);

export const set = (items: Given<StreamItem>[]) => dataAction('SET', items, [entity]);

/** An entry without a type is not stored: it is what `streamItemById` gives for an unknown id. */
export const saveSingle = (item: Given<StreamItem>) => dataAction('UPDATE', item, entity);

export const deleteLocal = (id: Id) => ({ type: DELETE_LOCAL, payload: { id } });
