/*
 * Fills the picture area when a list has no photos: an illustration, a title and a description
 * that names how many photos the list may hold. The texts are white because the parent screen is
 * black.
 */
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { AddMediaIllustration } from 'app/illustrations/AddMediaIllustration';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

const { white } = Theming.color;

/**
 * The limit goes into the description as a message value, so the text follows whatever maximum the
 * caller passes.
 */
export function MediaEmptyState({ maxImages }: { maxImages: number }) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.area}>
      <AddMediaIllustration width={pictureSize} height={pictureSize} />
      <Typography scale={SCALES.SUBTITLE1} color={white} textAlign="center">
        {formatMessage(messages.emptyStateTitle)}
      </Typography>
      <Typography scale={SCALES.LABEL} color={white} textAlign="center" style={styles.description}>
        {formatMessage(messages.emptyStateDescription, { maxImages })}
      </Typography>
    </View>
  );
}

/**
 * Declared below the component but read only while rendering, when the module has finished
 * loading.
 */
const pictureSize = Layout.scalableHeight(157);

const styles = StyleSheet.create({
  area: { alignItems: 'center', gap: Layout.scalableHeight(8) },
  description: { width: Layout.scalableHeight(160) },
});
