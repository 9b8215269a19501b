import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { IllustratedEmptyState } from 'app/components/IllustratedEmptyState/IllustratedEmptyState';
import { EmptyContentIllustration } from 'app/illustrations/EmptyContentIllustration';
import { messageScope } from 'app/utils/messages';

import { contentHeight } from './sizes';

const messages = messageScope('tovima.containers.ProfileScreem', {
  title: { id: 'emptyState.title', text: 'Nothing to show yet' },
  message: {
    id: 'emptyState.message',
    text: 'To begin seeing activity on your profile, start by creating a Tesk',
  },
  messageThirdPerson: {
    id: 'emptyState.messageThirdPerson',
    text: 'This user has no activity to display',
  },
});

export function ProfileEmptyState({ isOwnProfile }: { isOwnProfile: boolean }) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.area}>
      <IllustratedEmptyState
        Image={EmptyContentIllustration}
        title={formatMessage(messages.title)}
        message={formatMessage(isOwnProfile ? messages.message : messages.messageThirdPerson)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ area: { minHeight: contentHeight } });
