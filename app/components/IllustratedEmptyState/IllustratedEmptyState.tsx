import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { Typography } from 'app/components/Typography/Typography';
import { EmptyListIllustration } from 'app/illustrations/EmptyListIllustration';
import { Theming } from 'app/utils/theming';

interface Props {
  title: string;
  message: string;
  /** Drawn at its own size. */
  Image?: ComponentType;
}

/** Fills a list that has nothing to show, and says why. */
export function IllustratedEmptyState({ title, message, Image = EmptyListIllustration }: Props) {
  return (
    <View style={styles.area}>
      <Image />
      <Typography textAlign="center" style={styles.title}>
        {title}
      </Typography>
      <Typography color={Theming.color.ui[600]} textAlign="center" style={styles.message}>
        {message}
      </Typography>
    </View>
  );
}

// As large on a tablet as on a phone, like the picture.
const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: 28, paddingHorizontal: 16, fontSize: 16, lineHeight: 20 },
  message: { marginTop: 4, maxWidth: '50%', fontSize: 12, lineHeight: 16 },
});
