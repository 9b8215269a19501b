import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Chip } from 'app/components/Chip/Chip';
import { Icon } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { accountsSelector } from 'app/data/accounts/selectors';
import type { Stored } from 'app/data/framework';
import type { Team } from 'app/data/teams/types';
import { useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import { getUserFullName } from 'app/utils/getUserFullName';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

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
  const leaderId = team.leaders?.[0];
  const leader = useShallowEqualSelector((state: RootState) =>
    leaderId ? accountsSelector(state)[leaderId] : undefined,
  );
  const members = team.members?.length ?? 0;
  return (
    <Touchable
      withDelay
      withFeedback
      role="radio"
      aria-checked={selected}
      onPress={() => onPress(team)}
      style={styles.row}
    >
      <View style={styles.texts}>
        <Typography scale={SCALES.SUBTITLE1} numberOfLines={1}>
          {team.name}
        </Typography>
        <View style={styles.chips}>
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
        </View>
      </View>
      {selected && <Icon family="community" name="check-circle" size={24} color={blue[300]} />}
    </Touchable>
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap,
    padding: 2 * gap,
    borderBottomWidth: 1,
    borderBottomColor: ui[300],
  },
  texts: { flex: 1, gap },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap },
});
