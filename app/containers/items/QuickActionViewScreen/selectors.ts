import { createSelector } from 'reselect';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import { teamMember } from 'app/data/accounts/teamMember';
import type { Account } from 'app/data/accounts/types';
import { idOf, recordOf, type Read, type Related } from 'app/data/framework';
import { activeQuickAction } from 'app/data/quickActions/selectors';
import { tagsByType, tagsOf } from 'app/data/siteAttributes/tags';
import { quickActionKind } from 'app/data/teskKinds';
import { getUserFullName } from 'app/utils/getUserFullName';
import type { Id } from 'app/utils/types';

type Person = Related<Account> | null | undefined;

/** The quick action on the screen, its people as the header draws them. */
export const shownQuickAction = createSelector(activeQuickAction, (quickAction) => {
  if (!quickAction) return null;
  const { team } = quickAction;
  return {
    ...quickAction,
    team: {
      owner: teamMember(team.owner),
      coach: teamMember(team.coach),
      collaborators: team.collaborators.map(teamMember),
    },
    image: quickActionKind.pictureOf(quickAction),
  };
});

export type QuickActionViewRecord = NonNullable<ReturnType<typeof shownQuickAction>>;

/** The tags of the places that the signed-in person knows. */
export const availableTags = createSelector(currentAccountSelector, ({ site }) =>
  tagsByType(tagsOf(recordOf(site)?.siteAttributes)),
);

export const suggestedTags = createSelector(activeQuickAction, (quickAction) =>
  tagsOf(quickAction?.afterPhase.suggestedTags),
);

export interface QuickActionTeamMember {
  id: Id;
  name: string;
  photo: Read<Account>['photo'] | '';
  position: 'Author' | 'Coach' | 'Collaborator';
}

/** Everybody who may have solved the problem. Who has two parts in the team stands there twice. */
export const quickActionTeam = createSelector(activeQuickAction, (quickAction) => {
  const { author, team } = quickAction ?? {};
  return [
    memberOf(author, 'Author'),
    ...(team?.coach ? [memberOf(team.coach, 'Coach')] : []),
    ...(team?.collaborators ?? []).map((person) => memberOf(person, 'Collaborator')),
  ];
});

const memberOf = (
  person: Person,
  position: QuickActionTeamMember['position'],
): QuickActionTeamMember => ({
  id: idOf(person) ?? '',
  name: getUserFullName(person),
  photo: recordOf(person)?.photo ?? '',
  position,
});
