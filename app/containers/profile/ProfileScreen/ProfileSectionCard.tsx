import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Card } from 'app/components/Card/Card';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';

interface Props {
  title?: string;
  titleRight?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function ProfileSectionCard({ title = '', titleRight, containerStyle, children }: Props) {
  return (
    <Card style={[styles.card, containerStyle]}>
      {(title !== '' || titleRight) && (
        <View style={styles.titleRow}>
          <Typography scale={SCALES.SUBTITLE1} accessibilityRole="header" style={styles.title}>
            {title}
          </Typography>
          {titleRight}
        </View>
      )}
      {children}
    </Card>
  );
}

const gap = Layout.scalableHeight(16);

const styles = StyleSheet.create({
  card: { padding: gap },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap,
    marginBottom: gap,
  },
  title: { flexShrink: 1, ...typeface('Inter-Bold') },
});
