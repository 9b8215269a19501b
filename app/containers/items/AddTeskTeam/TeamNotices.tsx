import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { InfoBanner } from 'app/components/InfoBanner/InfoBanner';
import { Layout } from 'app/utils/layout';

import { messages } from './messages';

interface Props {
  /** Each notice is there while it can be closed. */
  onCloseTeams: (() => void) | false;
  onCloseInactive: (() => void) | false;
}

export function TeamNotices({ onCloseTeams, onCloseInactive }: Props) {
  const { formatMessage } = useIntl();
  if (!onCloseTeams && !onCloseInactive) return null;
  return (
    <View style={styles.notices}>
      {onCloseTeams && (
        <InfoBanner
          icon="groups"
          message={formatMessage(messages.showingTeamMembersMessage)}
          actions={[
            { text: formatMessage(messages.showingTeamMembersActionClose), onPress: onCloseTeams },
          ]}
        />
      )}
      {onCloseInactive && (
        <InfoBanner
          icon="error"
          title={formatMessage(messages.inactiveUsersTitle)}
          message={formatMessage(messages.inactiveUsersMessage)}
          actions={[
            { text: formatMessage(messages.inactiveUsersActionClose), onPress: onCloseInactive },
          ]}
        />
      )}
    </View>
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({ notices: { gap, padding: gap } });
