import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { Card } from 'app/components/Card/Card';
import { Touchable } from 'app/components/Touchable/Touchable';
import { withToken } from 'app/containers/feed/withToken';
import { challengeDate } from 'app/data/challenges/challengeDate';
import { challengesSelector } from 'app/data/challenges/selectors';
import { currentSession } from 'app/data/sessions/selectors';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { setChallengeId } from 'app/state/appState/actions';
import { useActions, useNow, useShallowEqualSelector } from 'app/state/hooks';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import type { Id } from 'app/utils/types';

import { ChallengeCardBanner } from './ChallengeCardBanner';
import { ChallengeCardDetails } from './ChallengeCardDetails';

const messages = messageScope('tovima.containers.TeskCard', {
  challengeStarts: 'Starts {formattedDate}',
  challengeEnds: 'Ends {formattedDate}',
  challengeClosed: 'Closed {formattedDate}',
  tesksQty: { id: 'tesk', text: '{tesksQty, plural, one {# tesk} other {# tesks}}' },
});

export function ExplorerChallengeCard({ id }: { id: Id }) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const now = useNow();
  const show = useActions(setChallengeId);
  const { challenge, token } = useShallowEqualSelector({
    challenge: (state) => challengesSelector(state)[id],
    token: currentSession,
  });
  if (!challenge) return null;

  const { photo, name, tesksCount = 0, categories = [] } = challenge;
  const [dateText, date] = challengeDate(challenge, now);
  return (
    <Card style={styles.card}>
      <Touchable
        withFeedback
        withDelay
        onPress={() => {
          show(id);
          navigation.navigate('ChallengeView');
        }}
      >
        <ChallengeCardBanner
          imageURL={photo?.localPath ? withToken(photo.localPath, token) : ''}
          tesksQty={formatMessage(messages.tesksQty, { tesksQty: tesksCount })}
        />
        <ChallengeCardDetails
          dateText={formatMessage(messages[dateText], date)}
          title={name}
          categories={categories}
        />
      </Touchable>
    </Card>
  );
}

const styles = StyleSheet.create({ card: { marginBottom: Layout.scalableHeight(8) } });
