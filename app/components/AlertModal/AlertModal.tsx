import {
  Children,
  Fragment,
  isValidElement,
  useEffect,
  useState,
  type PropsWithChildren,
  type ReactNode,
} from 'react';
import {
  Animated,
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import { KeyboardAvoidingContainer } from 'app/components/KeyboardAvoidingContainer/KeyboardAvoidingContainer';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { typeface } from 'app/platform/fonts';
import { Modal } from 'app/platform/modal';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

export interface AlertModalButton {
  /** Different from those of the dialog's other buttons. */
  text?: string;
  onPress?: () => void;
  isCancel?: boolean;
  disabled?: boolean;
  textStyle?: StyleProp<TextStyle>;
}

interface Props {
  visible: boolean;
  title: string;
  message?: ReactNode;
  content?: ReactNode;
  centerContent?: boolean;
  svgImage?: ReactNode;
  /** The cancelling one first. */
  buttons?: AlertModalButton[];
}

const NO_BUTTONS: AlertModalButton[] = [];
const { duration, easing } = Theming.animation;

/** The app's own dialog. Only its owner closes it, as a rule when a button is pressed. */
export function AlertModal({
  visible,
  title,
  message = null,
  content = null,
  centerContent = false,
  svgImage = null,
  buttons = NO_BUTTONS,
}: Props) {
  const scale = useCardScale(visible);
  const textAlign = centerContent ? 'center' : 'left';
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      visible={visible}
      onRequestClose={ignoreBackButton}
    >
      <KeyboardAvoidingContainer>
        <View style={styles.overlay}>
          <Animated.View
            role="alertdialog"
            aria-modal
            // Takes the focus as the dialog opens: else a browser frames the first button.
            tabIndex={-1}
            aria-label={title}
            style={[styles.card, { transform: [{ scale }] }]}
          >
            <ScrollView
              alwaysBounceVertical={false}
              keyboardShouldPersistTaps="handled"
              style={styles.body}
              contentContainerStyle={centerContent && styles.centered}
            >
              {svgImage && <View style={styles.image}>{svgImage}</View>}
              <Typography
                scale={SCALES.H6}
                textAlign={textAlign}
                accessibilityRole="header"
                style={styles.title}
              >
                {title}
              </Typography>
              {isView(message) ? (
                <View style={styles.message}>{message}</View>
              ) : (
                message && (
                  <Typography
                    scale={SCALES.SUBTITLE1}
                    color={Theming.color.ui[700]}
                    textAlign={textAlign}
                    style={styles.message}
                  >
                    {message}
                  </Typography>
                )
              )}
              {content}
            </ScrollView>
            <View style={styles.buttons}>
              {buttons.map((button) => (
                <DialogButton key={button.text} {...button} />
              ))}
            </View>
          </Animated.View>
        </View>
      </KeyboardAvoidingContainer>
    </Modal>
  );
}

/** Anything but texts, alone or among the runs of a paragraph: phones show those in a text only. */
function isView(message: ReactNode): boolean {
  if (!isValidElement<PropsWithChildren>(message)) return false;
  if (message.type !== Fragment) return true;
  return Children.toArray(message.props.children).every((part) => typeof part === 'object');
}

const ignoreBackButton = () => {};

function DialogButton({ text, onPress, isCancel, disabled = false, textStyle }: AlertModalButton) {
  return (
    <Touchable
      withFeedback
      disabled={disabled}
      hitSlop={buttonHitSlop}
      style={[styles.button, disabled && styles.disabled]}
      onPress={() => onPress?.()}
    >
      <Typography
        scale={SCALES.BUTTON}
        color={isCancel ? Theming.color.ui[600] : Theming.color.blue[300]}
        style={[styles.buttonText, textStyle]}
      >
        {text}
      </Typography>
    </Touchable>
  );
}

/** Grows the card when it shows, and shrinks it while the window fades out. */
function useCardScale(visible: boolean) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration: visible ? duration.enter.fast : duration.exit.fast,
      easing: visible ? easing.enter : easing.exit,
      useNativeDriver: true,
    }).start();
  }, [progress, visible]);
  return progress.interpolate({ inputRange: [0, 1], outputRange: [0.8, 1] });
}

const margin = Layout.scalableHeight(24);
const buttonHitSlop = { top: 4, bottom: 4 };

const styles = StyleSheet.create({
  overlay: {
    flex: 1,
    padding: margin,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${Theming.color.black}A0`,
  },
  card: {
    width: '100%',
    outlineStyle: 'solid',
    outlineWidth: 0,
    maxHeight: '100%',
    padding: Layout.scalableHeight(24),
    paddingBottom: Layout.scalableHeight(16),
    borderRadius: Layout.scalableHeight(8),
    backgroundColor: Theming.color.white,
    overflow: 'hidden',
    elevation: 6,
    shadowColor: Theming.color.black,
    shadowOffset: { width: 0, height: Layout.scalableHeight(4) },
    shadowOpacity: 0.6,
    shadowRadius: Layout.scalableHeight(8),
  },
  body: { flexGrow: 0, flexShrink: 1 },
  centered: { alignItems: 'center' },
  image: { marginVertical: 24 },
  title: { marginBottom: Layout.scalableHeight(16), ...typeface('Inter-Bold') },
  message: { marginBottom: Layout.scalableHeight(32) },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  button: {
    paddingHorizontal: Layout.scalableHeight(16),
    paddingVertical: Layout.scalableHeight(8),
  },
  disabled: { opacity: 0.5 },
  buttonText: { ...typeface('Inter-SemiBold'), letterSpacing: 0.2 },
});
