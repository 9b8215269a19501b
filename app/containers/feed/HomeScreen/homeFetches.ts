import { FILTERS as CHALLENGE_FILTERS } from 'app/data/challenges/constants';
import * as challenges from 'app/data/challenges/actions';
import * as findings from 'app/data/findings/actions';
import * as routineDefinitions from 'app/data/routineDefinitions/actions';
import * as routines from 'app/data/routines/actions';
import * as teams from 'app/data/teams/actions';
import type { AppAction } from 'app/state/store';
import type { Id } from 'app/utils/types';

/** Asks for all that concerns a person, beside the items of the feed. */
export function homeFetches(me: Id, site: Id | undefined, hasRoutines: boolean): AppAction[] {
  const first = { skip: 0, limit: 20 };
  return [
    challenges.fetchList({
      challengeLocalFilters: { site: CHALLENGE_FILTERS.MY_SITE },
      lastChallengeIndex: 0,
    }),
    ...(hasRoutines
      ? [
          findings.fetchList({
            filters: { assignees: [me], status: 'inProgress' },
            sort: { by: 'routine', order: 'desc', ...first },
          }),
          routineDefinitions.fetchList({
            filters: { assignees: [me], site, isDeleted: false },
            relations: ['assignees', 'checklist', 'businessUnit', 'country', 'site', 'createdBy'],
            sort: first,
          }),
          routines.fetchList({ filters: { createdBy: me, status: 'inProgress' }, sort: first }),
          // Those made without a definition.
          routines.fetchList({
            filters: { createdBy: me, routineDefinition: 'null' },
            sort: first,
          }),
        ]
      : []),
    teams.fetchList({
      filters: { member: me },
      sort: { by: 'isLeader', order: 'desc', skip: 0, limit: 50 },
    }),
  ];
}
