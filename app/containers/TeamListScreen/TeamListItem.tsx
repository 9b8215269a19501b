/*
 * Draws one row of the team list: the name, the number of people and, for a leader, a chip. The
 * row keeps no state and leaves it to its parent to say who leads and what a press does. People
 * are members plus leaders, so four members and no list of leaders make 5, while an empty list of
 * leaders adds nothing.
 */
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Chip } from 'app/components/Chip/Chip';
import { Icon } from 'app/components/Icon/Icon';
import { messages } from 'app/components/TeamPickerItem/messages';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { Read } from 'app/data/framework';
import type { Team } from 'app/data/teams/types';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  team: Read<Team>;
  /** Of the signed-in person. */
  accountIsLeader: boolean;
  /**
   * Gets the team itself and not just its id, because the list screen passes it on to the details
   * as a parameter.
   */
  onPress: (team: Read<Team>) => void;
}

const { teal, ui } = Theming.color;

/** One of the person's own teams. */
export function TeamListItem({ team, accountIsLeader, onPress }: Props) {
  const { formatMessage } = useIntl();
  // A team has a leader even where the list of them is missing.
  const number = (team.members?.length ?? 0) + (team.leaders?.length ?? 1);
  return (
    <Touchable withDelay withFeedback onPress={() => onPress(team)} style={styles.row}>
      <View style={styles.texts}>
        <Typography scale={SCALES.SUBTITLE1} numberOfLines={1}>
          {team.name}
        </Typography>
        <View style={styles.facts}>
          <Typography scale={SCALES.BODY2} color={ui[500]}>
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
        </View>
      </View>
      <Icon name="chevron-right" size={24} color={ui[500]} />
    </Touchable>
  );
}

/**
 * Has to stand above `styles`, which reads it while the module loads; the paddings and gaps below
 * are multiples of it, so they scale together.
 */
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
  texts: { flex: 1, gap: gap / 2 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap },
});
