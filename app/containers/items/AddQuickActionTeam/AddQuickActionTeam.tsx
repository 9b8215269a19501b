import { useState } from 'react';

import { AddTeskTeam, teamChange } from 'app/containers/items/AddTeskTeam/AddTeskTeam';
import { idOf, idsOf } from 'app/data/framework';
import { updateSingle } from 'app/data/quickActions/actions';
import { activeQuickAction } from 'app/data/quickActions/selectors';
import { teamCandidates } from 'app/data/teams/teamCandidates';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';

/** Who coaches the quick action on the screen, and who works on it. */
export function AddQuickActionTeam() {
  const stored = useShallowEqualSelector(activeQuickAction);
  const [quickAction] = useState(stored);
  const { owner, coach, collaborators } = quickAction?.team ?? {};
  const candidates = useShallowEqualSelector((state: RootState) =>
    teamCandidates(state, idOf(owner)),
  );
  const update = useActions(updateSingle);
  return (
    <AddTeskTeam
      {...candidates}
      disableCoachLoadBalance
      selectedCoachId={idOf(coach)}
      selectedCollaboratorsIds={idsOf(collaborators)}
      onSave={(team) => update({ team: teamChange(team, idOf(coach)) }, quickAction)}
    />
  );
}
