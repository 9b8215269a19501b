import { InputField, type InputFieldProps } from './InputField';
import { PressableField, type PressableFieldProps } from './PressableField';

export type TextFieldProps = InputFieldProps & Partial<Pick<PressableFieldProps, 'onPress'>>;

/** A labelled text to type into or, with `onPress`, one whose press opens what changes it. */
export function TextField({ onPress, ...field }: TextFieldProps) {
  return onPress ? <PressableField {...field} onPress={onPress} /> : <InputField {...field} />;
}
