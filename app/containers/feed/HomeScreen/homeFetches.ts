import { FILTERS as CHALLENGE_FILTERS } from 'app/data/challenges/constants';
import * as challenges from 'app/data/challenges/actions';
import * as findings from 'app/data/findings/actions';
import { fetchAssigned } from 'app/data/routineDefinitions/actions';
import * as routines from 'app/data/routines/actions';
import type { Listener } from 'app/state/network/types';
import type { AppAction } from 'app/state/store';
import type { Id } from 'app/utils/types';

type Fetch = (onSuccess: Listener['onSuccess']) => AppAction;

export const fetchOwnChallenges: Fetch = (onSuccess) =>
  challenges.fetchList({
    challengeLocalFilters: { site: CHALLENGE_FILTERS.MY_SITE },
    lastChallengeIndex: 0,
    onSuccess,
  });

/** The requests for everything that concerns a person in the routines of their site. */
export function routineFetches(me: Id, site: Id | undefined): Fetch[] {
  const first = { skip: 0, limit: 20 };
  return [
    (onSuccess) =>
      findings.fetchList({
        filters: { assignees: [me], status: 'inProgress' },
        sort: { by: 'routine', order: 'desc', ...first },
        onSuccess,
      }),
    (onSuccess) => fetchAssigned(me, site, { sort: first, onSuccess }),
    (onSuccess) =>
      routines.fetchList({
        filters: { createdBy: me, status: 'inProgress' },
        sort: first,
        onSuccess,
      }),
    // Those made without a definition.
    (onSuccess) =>
      routines.fetchList({
        filters: { createdBy: me, routineDefinition: 'null' },
        sort: first,
        onSuccess,
      }),
  ];
}
