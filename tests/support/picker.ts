import { fireEvent, screen } from '@testing-library/react-native';

/** Chooses in the sheet that a press on the field opens, and gives what it offered. */
export function chooseIn(field: string, option: string): string[] {
  fireEvent.press(screen.getByLabelText(field));
  const picker = screen.getByTestId('picker');
  const offered: { label: string; value: string }[] = picker.props.items.slice(1);
  const at = offered.findIndex(({ label }) => label === option);
  if (at < 0) throw new Error(`"${field}" doesn't offer "${option}".`);
  fireEvent(picker, 'change', {
    nativeEvent: { newValue: offered[at]!.value, newIndex: at + 1 },
  });
  fireEvent.press(screen.getByText('Done'));
  return offered.map(({ label }) => label);
}
