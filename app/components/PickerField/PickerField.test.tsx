import { fireEvent, render, screen } from '@testing-library/react-native';

import { inEnglish } from '../../../tests/support/inEnglish';
import { PickerField } from './PickerField';

const options = [
  { value: 'h', label: 'Hours' },
  { value: 'd', label: 'Days' },
];

function open(value: string | null = 'd') {
  const handlers = { onChange: jest.fn(), onClose: jest.fn(), onPress: jest.fn() };
  render(
    inEnglish(
      <PickerField
        {...handlers}
        pickerVisible
        label="Unit"
        placeholder="Choose"
        options={options}
        value={value}
      />,
    ),
  );
  return handlers;
}

it.each([
  ['d', 'Days'],
  [null, 'Choose'],
  ['', 'Choose'],
  ['gone', ''],
])('shows for the value %p the text %p', (value, text) => {
  open(value);
  expect(screen.getByRole('button', { name: 'Unit' })).toHaveTextContent(new RegExp(`^${text}`));
});

it('reports an option with its place and stays open; the placeholder is no choice', () => {
  const { onChange, onClose } = open();
  const choose = (newIndex: number, newValue: string) =>
    fireEvent(screen.getByTestId('picker'), 'onChange', { nativeEvent: { newIndex, newValue } });
  choose(0, '');
  choose(1, 'h');
  expect(onChange.mock.calls).toEqual([['h', 0]]);
  expect(onClose).not.toHaveBeenCalled();
});

it('closes as a finger lands beside the wheel', () => {
  const { onClose } = open();
  fireEvent(screen.getByTestId('pickerSheet__backdrop'), 'pressIn');
  expect(onClose).toHaveBeenCalledTimes(1);
});
