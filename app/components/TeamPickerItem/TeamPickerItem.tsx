import { useIntl } from 'react-intl';

import { Chip } from 'app/components/Chip/Chip';
import { Icon } from 'app/components/Icon/Icon';
import { accountsSelector } from 'app/data/accounts/selectors';
import type { Stored } from 'app/data/framework';
import type { Team } from 'app/data/teams/types';
import { useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import { getUserFullName } from 'app/utils/getUserFullName';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';
import { TeamRow } from './TeamRow';

interface Props {
  team: Stored<Team>;
  /** Of the signed-in person. */
  accountIsLeader: boolean;
  onPress: (team: Stored<Team>) => void;
  selected?: boolean;
}

const { blue, teal, ui, white } = Theming.color;

/** A team to choose, with who leads it and how many belong to it. */
export function TeamPickerItem({ team, accountIsLeader, onPress, selected = false }: Props) {
  const { formatMessage } = useIntl();
  const leaderId = team.leaders[0];
  const leader = useShallowEqualSelector((state: RootState) =>
    leaderId ? accountsSelector(state)[leaderId] : undefined,
  );
  const members = team.members.length;
  return (
    <TeamRow
      name={team.name}
      role="radio"
      aria-checked={selected}
      onPress={() => onPress(team)}
      facts={
        <>
          {leaderId && (
            <Chip
              type="user"
              image={leader?.photo}
              {...(accountIsLeader
                ? {
                    value: formatMessage(messages.leader),
                    textColor: teal[400],
                    backgroundColor: teal[100],
                    borderColor: teal[100],
                  }
                : {
                    value: getUserFullName(leader),
                    textColor: ui[800],
                    backgroundColor: white,
                    borderColor: ui[300],
                  })}
            />
          )}
          {members > 0 && <Chip value={`+${members}`} borderColor={ui[300]} />}
        </>
      }
    >
      {selected && <Icon family="community" name="check-circle" size={24} color={blue[300]} />}
    </TeamRow>
  );
}
