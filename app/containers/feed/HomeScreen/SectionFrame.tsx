import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from 'app/components/Card/Card';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  title: string;
  buttonText?: string;
  /** Without it there is no button. */
  onButtonPress?: () => void;
  children: ReactNode;
}

/** A titled block of the home feed. */
export function SectionFrame({ title, buttonText = '', onButtonPress, children }: Props) {
  return (
    <Card style={styles.section}>
      <Typography scale={SCALES.SUBTITLE1} accessibilityRole="header" style={styles.title}>
        {title}
      </Typography>
      {children}
      {onButtonPress && (
        <View style={styles.footer}>
          <Touchable
            withFeedback
            accessibilityLabel={`${buttonText}: ${title}`}
            style={styles.button}
            onPress={onButtonPress}
          >
            <Typography scale={SCALES.BUTTON} color={Theming.color.blue[300]} style={styles.bold}>
              {buttonText}
            </Typography>
          </Touchable>
        </View>
      )}
    </Card>
  );
}

const padding = Layout.scalableHeight(12);

const styles = StyleSheet.create({
  section: { paddingVertical: padding, gap: padding },
  title: { paddingHorizontal: padding, ...typeface('Inter-Bold') },
  footer: { paddingHorizontal: padding },
  button: {
    minHeight: Layout.scalableHeight(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Layout.scalableHeight(4),
    backgroundColor: Theming.color.blue[100],
  },
  bold: { ...typeface('Inter-Bold') },
});
