import { useState } from 'react';

import { AddTeskTeam, teamChange } from 'app/containers/items/AddTeskTeam/AddTeskTeam';
import { idOf, idsOf, recordOf } from 'app/data/framework';
import { teamCandidates } from 'app/data/teams/teamCandidates';
import { activeImprovementIdea } from 'app/data/tesks/selectors';
import { trackIdeaUpdate } from 'app/services/trackTeskUpdate';
import { updateIdea } from 'app/services/updateIdea';
import { useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';

/** Who coaches the idea on the screen, and who works on it. */
export function AddImprovementIdeaTeam() {
  const stored = useShallowEqualSelector(activeImprovementIdea);
  const [idea] = useState(stored);
  const candidates = useShallowEqualSelector((state: RootState) =>
    teamCandidates(state, idOf(idea?.owner)),
  );
  if (!idea) return null;

  const { coach, collaborators, teskState: cycle } = idea;
  // Of somebody who isn't known here nobody can say that they coach no longer.
  const isCoach = recordOf(coach)?.isCoach ?? true;
  const track = (change: string, isFirstInput: boolean) =>
    trackIdeaUpdate({ cycle, change, isFirstInput });
  return (
    <AddTeskTeam
      {...candidates}
      selectedCoachId={(isCoach && idOf(coach)) || ''}
      selectedCollaboratorsIds={idsOf(collaborators)}
      onSelectCoach={() => track('coach', !coach)}
      onAddCollaborator={() => track('teamMember', collaborators.length === 0)}
      onRemoveCollaborator={() => track('removeTeamMember', false)}
      onSave={(team) => updateIdea(idea, teamChange(team, idOf(coach)))}
    />
  );
}
