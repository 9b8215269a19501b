import { useId, type ReactNode, type Ref } from 'react';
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
  /** Of what is pressed, to give it the focus. */
  buttonRef?: Ref<View>;
  passwordError?: boolean;
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
}

export function PressableField({
  label,
  value,
  placeholder = '',
  onPress,
  buttonRef,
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
      <View style={fieldStyles.box}>
        <Touchable
          ref={buttonRef}
          withFeedback
          aria-label={label || placeholder}
          aria-valuetext={text}
          aria-describedby={valueId}
          onPress={onPress}
          style={styles.pressable}
        >
          {leftComponent}
          <Text id={valueId} style={[fieldStyles.text, styles.value, !text && styles.placeholder]}>
            {text || placeholder}
          </Text>
        </Touchable>
        {/* May be a button of its own, which can't lie inside another one. */}
        {!!right && (
          <Touchable withFeedback accessible={false} tabIndex={-1} onPress={onPress}>
            {right}
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pressable: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  value: { flex: 1, minWidth: 0, paddingVertical: Layout.scalableHeight(12) },
  placeholder: { color: Theming.color.ui[500] },
});
