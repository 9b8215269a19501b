import { useId, type ReactNode } from 'react';
import { StyleSheet, Text, View, type GestureResponderEvent } from 'react-native';

import { Touchable } from 'app/components/Touchable/Touchable';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { FieldLabel, fieldStyles, fieldText, type FieldValue } from './fieldParts';

export interface PressableFieldProps {
  label?: string | null;
  value?: FieldValue;
  placeholder?: string;
  onPress: (event: GestureResponderEvent) => void;
  passwordError?: boolean;
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
}

export function PressableField({
  label,
  value,
  placeholder = '',
  onPress,
  passwordError = false,
  leftComponent,
  rightComponent,
}: PressableFieldProps) {
  const valueId = useId();
  const text = fieldText(value);
  const right = passwordError ? null : rightComponent;
  return (
    <View>
      <FieldLabel text={label} isWrong={passwordError} />
      <Touchable
        withFeedback
        role="button"
        // What stands at the right may be a button too, which screen readers must reach.
        accessible={!right}
        aria-label={label || placeholder}
        aria-valuetext={text}
        aria-describedby={valueId}
        onPress={onPress}
        style={fieldStyles.box}
      >
        {leftComponent}
        <Text id={valueId} style={[fieldStyles.text, styles.value, !text && styles.placeholder]}>
          {text || placeholder}
        </Text>
        {right}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  value: { flex: 1, paddingVertical: Layout.scalableHeight(12) },
  placeholder: { color: Theming.color.ui[500] },
});
