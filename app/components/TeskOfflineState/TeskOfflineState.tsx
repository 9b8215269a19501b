import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { RetryButton } from 'app/components/NotLoaded/RetryButton';
import { PictureNotice } from 'app/components/PictureNotice/PictureNotice';
import { OfflineIllustration } from 'app/illustrations/OfflineIllustration';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.components.TeskOfflineState', {
  title: "Can't load Tesk content",
  message: 'Network connectivity limited or unavailable.\nPlease try again later.',
});

/** Takes the place of an item that isn't on the device and can't be fetched. */
export function TeskOfflineState({ onRetry }: { onRetry: () => unknown }) {
  const { formatMessage } = useIntl();
  return (
    <HeaderPage leftIconName="close">
      <PictureNotice
        Picture={OfflineIllustration}
        title={formatMessage(messages.title)}
        message={formatMessage(messages.message)}
        style={styles.area}
        messageStyle={styles.message}
      >
        <RetryButton onRetry={onRetry} />
      </PictureNotice>
    </HeaderPage>
  );
}

const styles = StyleSheet.create({
  area: { backgroundColor: Theming.color.ui[200] },
  message: { maxWidth: '75%' },
});
