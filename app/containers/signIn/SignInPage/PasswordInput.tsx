import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import { BlurValidatedInput } from 'app/components/LabelledInput/BlurValidatedInput';
import type { LabelledInputProps } from 'app/components/LabelledInput/LabelledInput';

import { PasswordEye } from './PasswordEye';

interface Props extends Omit<
  LabelledInputProps,
  'errorMessage' | 'onBlur' | 'nativeTextInputRef' | 'rightComponent' | 'secureTextEntry'
> {
  error: string;
  toggleTestID: string;
}

/** Hides what is typed until its eye is pressed. */
export function PasswordInput({ toggleTestID, ...input }: Props) {
  const field = useRef<TextInput>(null);
  const [isVisible, setVisible] = useState(false);

  function toggle() {
    setVisible(!isVisible);
    // A field that keeps the focus takes over the new mode only at the next key.
    field.current?.blur();
    field.current?.focus();
  }

  return (
    <BlurValidatedInput
      fluid
      autoCapitalize="none"
      autoCorrect={false}
      enablesReturnKeyAutomatically
      {...input}
      secureTextEntry={!isVisible}
      nativeTextInputRef={field}
      rightComponent={<PasswordEye testID={toggleTestID} isVisible={isVisible} onPress={toggle} />}
    />
  );
}
