import { fireEvent, render, screen } from '@testing-library/react-native';

import { TextField, type TextFieldProps } from './TextField';

it.each<[string, TextFieldProps, boolean]>([
  ['hides it while nothing is wrong', {}, false],
  ['shows it for a wrong value', { passwordError: true }, true],
  ['shows it beside a helper text', { helperText: 'At most 20' }, true],
  ['hides it on a field to press', { passwordError: true, onPress: jest.fn() }, false],
])('keeps its error text ready and %s', (_, props, isShown) => {
  render(<TextField label="Name" errorLabel="Too long" {...props} />);
  expect(screen.queryByText('Too long') !== null).toBe(isShown);
});

it('shows zero as a value and nothing as an empty field', () => {
  render(<TextField label="Amount" value={0} />);
  expect(screen.getByLabelText('Amount').props.value).toBe('0');
  screen.rerender(<TextField label="Amount" value={null} />);
  expect(screen.getByLabelText('Amount').props.value).toBe('');
});

it('is pressed as a whole but for a button of its own', () => {
  const onPress = jest.fn();
  render(<TextField label="Owner" value="Anna" onPress={onPress} />);
  fireEvent.press(screen.getByText('Anna'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
