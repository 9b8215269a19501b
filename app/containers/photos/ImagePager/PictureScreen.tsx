import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { Layout } from 'app/utils/layout';

interface Props {
  /** What fills the screen, below the bars. */
  pictures: ReactNode;
  /** A `PictureBar`, and what else lies on the pictures. */
  children: ReactNode;
}

/** A black screen for looking at pictures. */
export function PictureScreen({ pictures, children }: Props) {
  return (
    <SafeAreaContainer style={styles.screen}>
      <View style={styles.fill}>
        <View style={StyleSheet.absoluteFill}>{pictures}</View>
        {children}
      </View>
    </SafeAreaContainer>
  );
}

/** The row of controls at the top, through which a tall picture can be seen. */
export const PictureBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.bar}>{children}</View>
);

const gap = Layout.scalableHeight(16);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  fill: { flex: 1 },
  bar: {
    minHeight: Layout.scalableHeight(56),
    paddingHorizontal: gap,
    flexDirection: 'row',
    alignItems: 'center',
    gap,
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
});
