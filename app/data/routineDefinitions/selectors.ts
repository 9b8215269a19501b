import { createSelector } from 'reselect';

import { normalizedCurrentAccount } from 'app/data/accounts/selectors';
import { newestFirst, type StateWithData, tableOf } from 'app/data/framework';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

const table = tableOf('routineDefinitions');

export const normalizedRoutineDefinitionById = (state: StateWithData, id: Id) => table(state)[id];

/** The definitions that the signed-in person may execute at the own site, as they are stored. */
export const routinesAssignedToCurrentUser = createSelector(
  [table, normalizedCurrentAccount],
  (definitions, account) =>
    Object.values(definitions)
      .filter(
        ({ assignees, site }) =>
          account && site === account.site && assignees?.includes(account._id),
      )
      .sort(newestFirst),
);

export const currentUserHasAssignedRoutines = (state: RootState) =>
  routinesAssignedToCurrentUser(state).length > 0;
