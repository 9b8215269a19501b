import { StyleSheet, View } from 'react-native';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { OfflineIllustration } from 'app/illustrations/OfflineIllustration';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  title: string;
  message: string;
}

/** Takes the place of a list that can't be shown offline. */
export function EmptyState({ title, message }: Props) {
  return (
    <View style={styles.area}>
      <OfflineIllustration width={pictureSize} height={pictureSize} />
      <Typography scale={SCALES.SUBTITLE1} textAlign="center" style={styles.title}>
        {title}
      </Typography>
      <Typography
        scale={SCALES.LABEL}
        color={Theming.color.ui[600]}
        textAlign="center"
        style={styles.message}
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
  message: { maxWidth: '50%' },
});
