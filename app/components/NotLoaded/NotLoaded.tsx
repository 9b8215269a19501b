import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { PictureNotice } from 'app/components/PictureNotice/PictureNotice';
import { EmptyListIllustration } from 'app/illustrations/EmptyListIllustration';
import { OfflineIllustration } from 'app/illustrations/OfflineIllustration';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';

import { messages } from './messages';
import { RetryButton } from './RetryButton';

interface Props extends ComponentProps<typeof RetryButton> {
  /** What a screen says offline in its own words. */
  offlineTexts?: { title: string; message?: string };
}

/** In place of what could not be had, with a way to ask for it again. */
export function NotLoaded({ offlineTexts, ...retry }: Props) {
  const { formatMessage } = useIntl();
  const offline = useShallowEqualSelector(isOffline);
  const texts = (offline && offlineTexts) || {
    title: formatMessage(messages.title),
    message: offline ? formatMessage(messages.offline) : undefined,
  };
  return (
    <PictureNotice
      {...texts}
      Picture={offline ? OfflineIllustration : EmptyListIllustration}
      pictureSize={155}
      messageStyle={styles.message}
    >
      <RetryButton {...retry} />
    </PictureNotice>
  );
}

const styles = StyleSheet.create({ message: { maxWidth: '75%' } });
