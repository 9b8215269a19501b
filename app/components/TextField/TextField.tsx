import { InputField, type InputFieldProps } from './InputField';
import { PressableField, type PressableFieldProps } from './PressableField';

export type TextFieldProps = InputFieldProps &
  Partial<Pick<PressableFieldProps, 'onPress' | 'buttonRef'>>;

/** A labelled text to type into or, with `onPress`, one whose press opens what changes it. */
export function TextField({ onPress, buttonRef, ...field }: TextFieldProps) {
  if (!onPress) return <InputField {...field} />;
  return <PressableField {...field} onPress={onPress} buttonRef={buttonRef} />;
}
