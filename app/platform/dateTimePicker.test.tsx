import { DateTimePickerAndroid as Dialog } from '@react-native-community/datetimepicker';
import { render } from '@testing-library/react-native';

import { DateTimePicker } from './dateTimePicker';

jest.mock('./device', () => ({ isAndroid: true }));
jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn() },
}));

it('Android’s dialog keeps what the user has turned to while its owner is drawn anew', () => {
  const minimumDate = new Date(2024, 2, 5, 9, 30);
  const early = new Date(2024, 2, 5, 8, 0);
  const picker = (value: Date, onChange = jest.fn()) => (
    <DateTimePicker mode="time" {...{ value, minimumDate, onChange }} />
  );
  const { rerender } = render(picker(early));
  const onChange = jest.fn();
  rerender(picker(new Date(), onChange));
  expect(Dialog.open).toHaveBeenCalledTimes(1);

  const { value, onValueChange } = jest.mocked(Dialog.open).mock.lastCall![0];
  expect(value).toEqual(minimumDate);
  const chosen = new Date(2024, 2, 5, 11, 0);
  onValueChange!({} as never, chosen);
  expect(onChange).toHaveBeenCalledWith({ type: 'set' }, chosen);
});
