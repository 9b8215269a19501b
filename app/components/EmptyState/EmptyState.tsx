import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { OfflineIllustration } from 'app/illustrations/OfflineIllustration';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  title: string;
  message: string;
  /** Without it the state is that of a list which can't be shown offline. */
  Picture?: ComponentType<SvgProps>;
  /** Of the whole width, for a message of several sentences. */
  messageWidth?: `${number}%`;
}

/** Takes the place of a list that has nothing to show. */
export function EmptyState({
  title,
  message,
  Picture = OfflineIllustration,
  messageWidth = '50%',
}: Props) {
  return (
    <View style={styles.area}>
      <Picture width={pictureSize} height={pictureSize} />
      <Typography scale={SCALES.SUBTITLE1} textAlign="center" style={styles.title}>
        {title}
      </Typography>
      <Typography
        scale={SCALES.LABEL}
        color={Theming.color.ui[600]}
        textAlign="center"
        style={{ maxWidth: messageWidth }}
      >
        {message}
      </Typography>
    </View>
  );
}

const pictureSize = Layout.scalableHeight(155);

const styles = StyleSheet.create({
  area: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Theming.color.ui[200],
  },
  title: {
    marginVertical: Layout.scalableHeight(20),
    paddingHorizontal: Layout.scalableHeight(16),
  },
});
