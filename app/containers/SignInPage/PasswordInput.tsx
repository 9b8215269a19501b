/*
 * Turns the validated input into a password field with an eye button at its right end. The only
 * state here is whether the text is visible; value, error and the other input props come from the
 * caller and pass through. Pressing the eye flips the mode and renews the focus.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { useIntl } from 'react-intl';

import { BlurValidatedInput } from 'app/components/BlurValidatedInput/BlurValidatedInput';
import { Icon } from 'app/components/Icon/Icon';
import type { LabelledInputProps } from 'app/components/LabelledInput/LabelledInput';
import { Touchable } from 'app/components/Touchable/Touchable';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.containers.PasswordInput', {
  showPassword: 'Show password',
  hidePassword: 'Hide password',
});

/**
 * Left out are props that are set here, such as secureTextEntry and the ref, so a caller cannot
 * pass them by mistake; error is asked for in place of errorMessage.
 */
interface Props extends Omit<
  LabelledInputProps,
  'errorMessage' | 'onBlur' | 'nativeTextInputRef' | 'rightComponent' | 'secureTextEntry'
> {
  error: string;
  toggleTestID: string;
}

/** Hides what is typed until its eye is pressed. */
export function PasswordInput({ toggleTestID, ...input }: Props) {
  const { formatMessage } = useIntl();
  const field = useRef<TextInput>(null);
  const [isVisible, setVisible] = useState(false);

  function toggle() {
    setVisible(!isVisible);
    // A field that keeps the focus takes over the new mode only at the next key.
    field.current?.blur();
    // Comes second so that the field ends up focused, even if it was not before the press.
    field.current?.focus();
  }

  // The order of the props matters: a caller may override those before the spread, such as fluid,
  // but not the hiding, the ref or the eye after it.
  return (
    <BlurValidatedInput
      fluid
      autoCapitalize="none"
      autoCorrect={false}
      enablesReturnKeyAutomatically
      {...input}
      secureTextEntry={!isVisible}
      nativeTextInputRef={field}
      rightComponent={
        <Touchable
          testID={toggleTestID}
          accessibilityLabel={formatMessage(
            isVisible ? messages.hidePassword : messages.showPassword,
          )}
          style={styles.toggle}
          onPress={toggle}
        >
          <Icon
            name={isVisible ? 'visibility' : 'visibility-off'}
            size={24}
            color={Theming.color.ui[500]}
          />
        </Touchable>
      }
    />
  );
}

const styles = StyleSheet.create({
  toggle: { alignSelf: 'stretch', justifyContent: 'center', padding: Layout.scalableHeight(12) },
});
