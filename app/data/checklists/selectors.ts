import { type StateWithData, tableOf } from 'app/data/framework';
import type { Id } from 'app/utils/types';

export const normalizedChecklists = tableOf('checklists');

/** A checklist, or the answers given to one. */
export const checklistById = (state: StateWithData, id: Id) =>
  normalizedChecklists(state)[id] ?? null;
