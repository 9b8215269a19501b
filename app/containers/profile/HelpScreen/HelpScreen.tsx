import { ScrollView, StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { OptionRow } from 'app/components/OptionRow/OptionRow';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { currentAccountOrganization } from 'app/data/organizations/selectors';
import { showConversations, showHelpCenter } from 'app/platform/chat';
import { runIfOnline } from 'app/services/guards';
import type { Navigation } from 'app/services/navigation/types';
import { openSupport } from 'app/services/openSupport';
import { useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.containers.HelpScreen', {
  helpTitle: { id: 'help_title', text: 'Help' },
  helpMessage: {
    id: 'help_message',
    text: 'If you have any issue or need help, you can contact us on our chat or access our help center with the most frequent questions and issues.',
  },
  helpCenterMessage:
    'If you have any issue, you can access our help center with the most frequent questions and issues.',
  helpCenter: { id: 'help_center', text: 'Help Center' },
  chat: 'Chat with support',
});

const hasIntercomDisabled = (state: RootState) =>
  !!currentAccountOrganization(state)?.hasIntercomDisabled;

export function HelpScreen({ navigation }: { navigation: Navigation }) {
  const { formatMessage } = useIntl();
  const hasNoChat = useShallowEqualSelector(hasIntercomDisabled);

  return (
    <HeaderPage title={formatMessage(messages.helpTitle)} leftIconName="close">
      <ScrollView>
        <Typography
          scale={SCALES.BODY2}
          color={Theming.color.ui[700]}
          textAlign="center"
          style={styles.text}
        >
          {formatMessage(hasNoChat ? messages.helpCenterMessage : messages.helpMessage)}
        </Typography>
        <OptionRow
          label={formatMessage(messages.helpCenter)}
          onPress={() => void runIfOnline(() => openSupport(showHelpCenter))}
        />
        {!hasNoChat && (
          <OptionRow
            label={formatMessage(messages.chat)}
            onPress={() => void runIfOnline(() => openSupport(showConversations))}
          />
        )}
      </ScrollView>
    </HeaderPage>
  );
}

const styles = StyleSheet.create({
  text: {
    paddingHorizontal: Layout.scalableHeight(24),
    paddingVertical: Layout.scalableHeight(32),
  },
});
