import { createSelector } from 'reselect';

import { teamMember } from 'app/data/accounts/teamMember';
import { idOf, recordOf } from 'app/data/framework';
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
    // One made here has its photos before the back end says which of them stands for it.
    image: cycle?.relatePhotos?.[0] ?? cycle?.relatePhoto ?? null,
    points: Number(points) || 0,
    owner: teamMember(idea.owner),
    // Who is no longer a coach doesn't count as one.
    coach: recordOf(coach)?.isCoach ? teamMember(coach) : null,
    collaborators: (collaborators ?? []).map(teamMember),
    challenge: idOf(idea.challenge),
    teskState: idea.teskState,
    teskCondition: idea.teskCondition,
  };
});

export type TeskViewModel = NonNullable<ReturnType<typeof teskViewModelSelector>>;
