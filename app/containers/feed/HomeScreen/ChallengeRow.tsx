import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { Image } from 'app/components/Image/Image';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { withToken } from 'app/containers/feed/withToken';
import { currentSession } from 'app/data/sessions/selectors';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { setChallengeId } from 'app/state/appState/actions';
import { useActions, useNow, useShallowEqualSelector } from 'app/state/hooks';
import { dayjs } from 'app/utils/dates';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';
import type { Id, Time } from 'app/utils/types';

import { messages } from './messages';
import { trackHome } from './trackHome';

interface Props {
  id: Id;
  name: string;
  /** Its address on the back end. */
  photo?: string;
  endAt: Time;
}

export function ChallengeRow({ id, name, photo, endAt }: Props) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const now = useNow();
  const token = useShallowEqualSelector(currentSession);
  const choose = useActions(setChallengeId);
  return (
    <Touchable
      withDelay
      withFeedback
      style={styles.row}
      onPress={() => {
        trackHome('Active Challenges', 'View Challenge');
        choose(id);
        navigation.navigate('ChallengeView');
      }}
    >
      {photo ? (
        <View style={styles.photo}>
          <Image image={withToken(photo, token)} />
        </View>
      ) : (
        <Icon name="broken-image" size={83} color={Theming.color.ui[300]} />
      )}
      <View style={styles.texts}>
        <Typography
          scale={SCALES.OVERLINE}
          color={Theming.color.ui[600]}
          numberOfLines={2}
          style={styles.end}
        >
          {`${formatMessage(messages.ends)} ${dayjs(endAt).from(now)}`}
        </Typography>
        <Typography scale={SCALES.BODY2} numberOfLines={2}>
          {name}
        </Typography>
      </View>
    </Touchable>
  );
}

const photoSize = Layout.scalableHeight(83);
const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  row: {
    minHeight: Layout.scalableHeight(85),
    marginBottom: gap,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Theming.color.white,
  },
  photo: {
    width: photoSize,
    height: photoSize,
    borderRadius: Layout.scalableHeight(2),
    overflow: 'hidden',
  },
  texts: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap,
    marginLeft: 2 * gap,
    paddingVertical: gap / 2,
    borderBottomWidth: 1,
    borderBottomColor: Theming.color.ui[400],
  },
  end: { textTransform: 'uppercase' },
});
