import { useIntl } from 'react-intl';

import { Chip } from 'app/components/Chip/Chip';
import { Icon } from 'app/components/Icon/Icon';
import { messages } from 'app/components/TeamPickerItem/messages';
import { TeamRow } from 'app/components/TeamPickerItem/TeamRow';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { Read } from 'app/data/framework';
import type { Team } from 'app/data/teams/types';
import { Theming } from 'app/utils/theming';

interface Props {
  team: Read<Team>;
  /** Of the signed-in person. */
  accountIsLeader: boolean;
  onPress: (team: Read<Team>) => void;
}

const { teal, ui } = Theming.color;

/** One of the person's own teams. */
export function TeamListItem({ team, accountIsLeader, onPress }: Props) {
  const { formatMessage } = useIntl();
  // A team has a leader even where nobody is named.
  const number = team.members.length + Math.max(1, team.leaders.length);
  return (
    <TeamRow
      name={team.name}
      onPress={() => onPress(team)}
      facts={
        <>
          <Typography scale={SCALES.BODY2} color={ui[700]}>
            {formatMessage(messages.members, { number })}
          </Typography>
          {accountIsLeader && (
            <Chip
              value={formatMessage(messages.leader)}
              backgroundColor={teal[100]}
              borderColor={teal[400]}
              textColor={teal[400]}
            />
          )}
        </>
      }
    >
      <Icon name="chevron-right" size={24} color={ui[500]} />
    </TeamRow>
  );
}
