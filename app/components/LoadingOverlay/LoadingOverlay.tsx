import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { RoundButton } from 'app/components/ItemHeader/RoundButton';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Modal } from 'app/platform/modal';
import { useIsFocused } from 'app/services/navigation/useIsFocused';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

interface Props {
  visible: boolean;
  text: string;
  /**
   * Gives it up: by the cross, which is there for this, by every other way back, and when the screen goes.
   * It is called at the end too, when there is nothing left to give up.
   */
  onStop?: () => void;
}

/**
 * Covers the whole app while something runs that must not be disturbed. It goes with its screen: one
 * that a message has covered doesn't hear when that is over.
 */
export function LoadingOverlay({ visible, text, onStop }: Props) {
  const { formatMessage } = useIntl();
  const isShown = useIsFocused() && visible;
  const stop = useEffectEvent(() => onStop?.());
  useEffect(() => (isShown ? () => stop() : undefined), [isShown]);
  return (
    <Modal
      visible={isShown}
      transparent
      animationType="fade"
      statusBarTranslucent
      onRequestClose={onStop}
    >
      <View style={styles.cover} accessibilityLiveRegion="polite">
        <ActivityIndicator size="large" color={Theming.color.white} />
        <Typography scale={SCALES.BODY2} color={Theming.color.white} textAlign="center">
          {text}
        </Typography>
        {onStop && (
          <SafeAreaContainer style={styles.corner}>
            <RoundButton
              glyph="close"
              label={formatMessage(sharedMessages.close)}
              testID="loading-overlay__close"
              onPress={onStop}
            />
          </SafeAreaContainer>
        )}
      </View>
    </Modal>
  );
}

const margin = Layout.scalableHeight(16);

const styles = StyleSheet.create({
  cover: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: margin,
    padding: Layout.scalableHeight(24),
    backgroundColor: 'rgba(15, 15, 15, 0.7)',
  },
  /** Where most screens have their own way out. */
  corner: { position: 'absolute', top: 0, left: 0, margin },
});
