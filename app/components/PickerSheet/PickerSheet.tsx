import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { dismissKeyboard } from 'app/platform/keyboard';
import { Modal } from 'app/platform/modal';
import { Pressable } from 'app/platform/pressable';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  doneLabel: string;
  doneStyle?: StyleProp<TextStyle>;
  barColor: string;
  barHeight: number;
  /** A touch beside the sheet closes it as it lands, before the finger lifts. */
  closesAtTouchDown?: boolean;
  onClose: () => void;
  children: ReactNode;
}

const PANEL_COLOR = '#ececec';

/** Slides up from the bottom edge with a picker that reports by itself; it holds no choice. */
export function PickerSheet({
  doneLabel,
  doneStyle,
  barColor,
  barHeight,
  closesAtTouchDown = false,
  onClose,
  children,
}: Props) {
  const close = () => onClose();

  // The keyboard of a field that still has the focus would lie over the picker.
  useEffect(dismissKeyboard, []);

  return (
    <Modal transparent animationType="slide" onRequestClose={close}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        testID="pickerSheet__backdrop"
        style={StyleSheet.absoluteFill}
        {...(closesAtTouchDown ? { onPressIn: close } : { onPress: close })}
      />
      <View style={styles.sheet}>
        <View style={[styles.bar, { minHeight: barHeight, backgroundColor: barColor }]}>
          <Touchable
            withFeedback
            hitSlop={Layout.touchableHitSlop}
            onPress={close}
            style={styles.done}
          >
            <Typography scale={SCALES.SUBTITLE1} color={Theming.color.blue[300]} style={doneStyle}>
              {doneLabel}
            </Typography>
          </Touchable>
        </View>
        <View style={styles.panel}>{children}</View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  // Only what it holds takes touches; beside "Done" they reach what lies behind.
  sheet: { marginTop: 'auto', pointerEvents: 'box-none' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  done: { paddingHorizontal: Layout.scalableHeight(16) },
  panel: { backgroundColor: PANEL_COLOR },
});
