import { createSelector } from 'reselect';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import { teamMember } from 'app/data/accounts/teamMember';
import type { Account } from 'app/data/accounts/types';
import { idOf, recordOf, type Read, type Related } from 'app/data/framework';
import { activeQuickAction as storedQuickAction } from 'app/data/quickActions/selectors';
import { situationTypeKeys } from 'app/data/quickActions/situationTypes';
import type { QuickAction } from 'app/data/quickActions/types';
import { tagsByType, tagsOf } from 'app/data/siteAttributes/tags';
import { getUserFullName } from 'app/utils/getUserFullName';
import type { Id } from 'app/utils/types';

type StoredQuickAction = Read<QuickAction>;
type Person = Related<Account> | null | undefined;

/** The quick action on the screen, its people as the header draws them. */
export const activeQuickAction = createSelector(storedQuickAction, (quickAction) => {
  if (!quickAction) return null;
  const { beforePhase, team } = quickAction;
  return {
    ...quickAction,
    team: {
      owner: teamMember(team?.owner),
      coach: teamMember(team?.coach),
      collaborators: (team?.collaborators ?? []).map(teamMember),
    },
    image: beforePhase?.media?.[0] ?? null,
  };
});

export type QuickActionViewRecord = NonNullable<ReturnType<typeof activeQuickAction>>;

const HOUR = 60 * 60 * 1000;

/** What analytics events about the active quick action carry along. */
export const trackingData = createSelector(storedQuickAction, (quickAction) => {
  if (!quickAction) return null;
  const { beforePhase, categories, createdAt, reviewPhase } = quickAction;
  const durationInHours = Math.trunc((Date.now() - Date.parse(createdAt)) / HOUR);
  return {
    cycle: openStage(quickAction),
    metadata: {
      durationInDays: Math.trunc(durationInHours / 24),
      durationInHours,
      benefits: [...new Set(categories)],
      costReduction: reviewPhase?.costReduction?.capturedValue ?? 0,
      revenueGenerated: reviewPhase?.revenue?.capturedValue ?? 0,
      investmentMade: reviewPhase?.investment?.capturedValue ?? 0,
      problemType: situationTypeKeys(beforePhase?.situationTypes),
    },
  };
});

/** The first stage in which something is left to do. */
function openStage({ beforePhase, afterPhase, reviewPhase }: StoredQuickAction) {
  if (!beforePhase?.situation?.trim()) return 'before';
  if (!afterPhase?.solution?.trim()) return 'after';
  // What an older record lacks altogether doesn't hold it back.
  const isReviewOpen =
    reviewPhase?.costReduction === null ||
    reviewPhase?.investment === null ||
    reviewPhase?.estimationExplanation === '';
  return isReviewOpen ? 'review' : 'complete';
}

/** The tags of the places that the signed-in person knows. */
export const availableTags = createSelector(currentAccountSelector, ({ site }) =>
  tagsByType(tagsOf(recordOf(site)?.siteAttributes)),
);

export const suggestedTags = createSelector(storedQuickAction, (quickAction) =>
  tagsOf(quickAction?.afterPhase?.suggestedTags),
);

export interface QuickActionTeamMember {
  id: Id;
  name: string;
  photo: Read<Account>['photo'] | '';
  position: 'Author' | 'Coach' | 'Collaborator';
}

/** Everybody who may have solved the problem. Who has two parts in the team stands there twice. */
export const quickActionTeam = createSelector(storedQuickAction, (quickAction) => {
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
