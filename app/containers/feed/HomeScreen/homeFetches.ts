import { FILTERS as CHALLENGE_FILTERS } from 'app/data/challenges/constants';
import * as challenges from 'app/data/challenges/actions';
import * as findings from 'app/data/findings/actions';
import * as routineDefinitions from 'app/data/routineDefinitions/actions';
import * as routines from 'app/data/routines/actions';
import type { Listener } from 'app/state/network/types';
import type { AppAction } from 'app/state/store';
import type { Id } from 'app/utils/types';

/** Asks for all that concerns a person, beside their teams and the items of the feed. */
export function homeFetches(
  me: Id,
  site: Id | undefined,
  hasRoutines: boolean,
  onSuccess: Listener['onSuccess'],
): AppAction[] {
  const first = { skip: 0, limit: 20 };
  return [
    challenges.fetchList({
      challengeLocalFilters: { site: CHALLENGE_FILTERS.MY_SITE },
      lastChallengeIndex: 0,
      onSuccess,
    }),
    ...(hasRoutines
      ? [
          findings.fetchList({
            filters: { assignees: [me], status: 'inProgress' },
            sort: { by: 'routine', order: 'desc', ...first },
            onSuccess,
          }),
          routineDefinitions.fetchList({
            filters: { assignees: [me], site, isDeleted: false },
            relations: ['assignees', 'checklist', 'businessUnit', 'country', 'site', 'createdBy'],
            sort: first,
            onSuccess,
          }),
          routines.fetchList({
            filters: { createdBy: me, status: 'inProgress' },
            sort: first,
            onSuccess,
          }),
          // Those made without a definition.
          routines.fetchList({
            filters: { createdBy: me, routineDefinition: 'null' },
            sort: first,
            onSuccess,
          }),
        ]
      : []),
  ];
}
