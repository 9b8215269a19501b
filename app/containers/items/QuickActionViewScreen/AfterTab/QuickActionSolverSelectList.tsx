import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useIntl } from 'react-intl';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { messages as headerMessages } from 'app/components/ItemHeader/messages';
import { UserListItem } from 'app/components/UserListItem/UserListItem';
import { idOf } from 'app/data/framework';
import { activeQuickAction } from 'app/data/quickActions/selectors';
import type { Navigation } from 'app/services/navigation/types';
import { useShallowEqualSelector } from 'app/state/hooks';
import type { MessageDescriptor } from 'app/utils/messages';
import type { Id } from 'app/utils/types';

import { quickActionTeam, type QuickActionTeamMember } from '../selectors';
import { messages } from './messages';

interface Props {
  navigation: Navigation<'QuickActionSolverSelectList'>;
}

/** As the header of the item calls them. */
const PARTS: Record<QuickActionTeamMember['position'], MessageDescriptor> = {
  Author: headerMessages.owner,
  Coach: headerMessages.coach,
  Collaborator: headerMessages.collaborator,
};

/** Who of the team solved the problem: one of them, or nobody. */
export function QuickActionSolverSelectList({ navigation }: Props) {
  const { formatMessage } = useIntl();
  const { quickAction, team } = useShallowEqualSelector({
    quickAction: activeQuickAction,
    team: quickActionTeam,
  });
  const solver = idOf(quickAction?.completedBy);
  // Nothing as long as nobody has been chosen, null once somebody was ticked and unticked.
  const [chosen, setChosen] = useState<Id | null | undefined>(solver);
  const hasChosen = chosen !== undefined && chosen !== solver;

  return (
    <EditorPage
      title={formatMessage(messages.whoSolvedTitle)}
      mainActionText={formatMessage(messages.save)}
      canSave={hasChosen}
      onSave={() => navigation.state.params.onSave(chosen ?? null)}
    >
      <ScrollView bounces={false}>
        {team.map(({ id, position, ...person }) => (
          <UserListItem
            key={`${position} ${id}`}
            {...person}
            id={id}
            position={formatMessage(PARTS[position])}
            selected={id === chosen}
            onPress={() => setChosen(id === chosen ? null : id)}
          />
        ))}
      </ScrollView>
    </EditorPage>
  );
}
