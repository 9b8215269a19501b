import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Modal } from 'app/platform/modal';
import { useIsFocused } from 'app/services/navigation/useIsFocused';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  visible: boolean;
  text: string;
}

/**
 * Covers the whole app while something runs that must not be disturbed. It goes with its screen: one
 * that a message has covered doesn't hear when that is over.
 */
export function LoadingOverlay({ visible, text }: Props) {
  const isFocused = useIsFocused();
  return (
    <Modal visible={visible && isFocused} transparent animationType="fade" statusBarTranslucent>
      <View style={styles.cover} accessibilityLiveRegion="polite">
        <ActivityIndicator size="large" color={Theming.color.white} />
        <Typography scale={SCALES.BODY2} color={Theming.color.white} textAlign="center">
          {text}
        </Typography>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  cover: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Layout.scalableHeight(16),
    padding: Layout.scalableHeight(24),
    backgroundColor: 'rgba(15, 15, 15, 0.7)',
  },
});
