import { createSelector } from 'reselect';

import { teamMember } from 'app/data/accounts/teamMember';
import { idOf, recordOf } from 'app/data/framework';
import { improvementIdeaKind } from 'app/data/teskKinds';
import { currentTeskSelector } from 'app/data/tesks/selectors';

/** The idea on the screen, as its view shows it. */
export const teskViewModelSelector = createSelector(currentTeskSelector, (idea) => {
  if (!idea) return undefined;
  const { cycle, coach, collaborators, points } = idea;
  return {
    id: idea._id,
    name: idea.name,
    notes: idea.notes,
    lang: idea.lang,
    isTranslated: idea.isTranslated,
    cycle,
    image: improvementIdeaKind.pictureOf(idea),
    points: Number(points) || 0,
    owner: teamMember(idea.owner),
    // Who is no longer a coach doesn't count as one.
    coach: recordOf(coach)?.isCoach ? teamMember(coach) : null,
    collaborators: collaborators.map(teamMember),
    challenge: idOf(idea.challenge),
    teskState: idea.teskState,
    teskCondition: idea.teskCondition,
  };
});

export type TeskViewModel = NonNullable<ReturnType<typeof teskViewModelSelector>>;
