/*
 * Fills the screen with the message that the challenge was removed, under a header whose close
 * icon calls `goBack`. It fetches nothing and keeps no state, so when it appears and where closing
 * leads is up to the caller.
 */
import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { EmptyState } from 'app/components/EmptyState/EmptyState';
import { Header } from 'app/components/Header/Header';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { NoChallengesIllustration } from 'app/illustrations/NoChallengesIllustration';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

export function ChallengeRemovedState({ goBack }: { goBack: () => void }) {
  const { formatMessage } = useIntl();
  useSystemBars();
  return (
    <SafeAreaContainer style={styles.screen}>
      <Header backgroundColor={Theming.color.white} leftIconName="close" onLeftPress={goBack} />
      <EmptyState
        Picture={NoChallengesIllustration}
        title={formatMessage(messages.noChallenge)}
        message={formatMessage(messages.challengeHasBeenRemoved)}
      />
    </SafeAreaContainer>
  );
}

/**
 * The same white as the header's, so that no edge shows between the two.
 */
const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Theming.color.white } });
