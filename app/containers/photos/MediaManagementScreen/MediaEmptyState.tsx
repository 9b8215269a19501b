import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { PictureNotice } from 'app/components/PictureNotice/PictureNotice';
import { AddMediaIllustration } from 'app/illustrations/AddMediaIllustration';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

export function MediaEmptyState({ maxImages }: { maxImages: number }) {
  const { formatMessage } = useIntl();
  return (
    <PictureNotice
      Picture={AddMediaIllustration}
      pictureSize={157}
      title={formatMessage(messages.emptyStateTitle)}
      message={formatMessage(messages.emptyStateDescription, { maxImages })}
      titleStyle={styles.title}
      messageStyle={styles.description}
    />
  );
}

const { white: color } = Theming.color;

const styles = StyleSheet.create({
  title: { color },
  description: { color, width: Layout.scalableHeight(160) },
});
