import { fireEvent, render, screen } from '@testing-library/react-native';

import { inEnglish } from '../../../tests/support/inEnglish';
import { DatePicker, type DatePickerProps } from './DatePicker';

const early = new Date(2024, 2, 5, 9, 30);
const late = new Date(2024, 2, 5, 9, 30, 0, 1);

const picker = (props: Partial<DatePickerProps>) =>
  inEnglish(<DatePicker date={early} onChange={jest.fn()} onClose={jest.fn()} {...props} />);

it.each<[string, Partial<DatePickerProps>, unknown[]]>([
  ['a date after the minimum', { date: late, minimumDate: early }, [[null, late]]],
  ['the minimum in place of an earlier date', { date: early, minimumDate: late }, [[null, late]]],
  ['nothing without a minimum', { date: early }, []],
])('reports %s as it opens', (_, props, reports) => {
  const onChange = jest.fn();
  render(picker({ ...props, onChange }));
  expect(onChange).not.toHaveBeenCalled();
  screen.rerender(picker({ ...props, onChange, visible: true }));
  expect(onChange.mock.calls).toEqual(reports);
});

it('reports at opening only, not when its date changes', () => {
  const onChange = jest.fn();
  const open = { minimumDate: early, onChange, visible: true };
  render(picker(open));
  screen.rerender(picker({ ...open, date: late }));
  expect(onChange).toHaveBeenCalledTimes(1);
});

it.each(['Done', 'pickerSheet__backdrop'])('closes with %s', (name) => {
  const onClose = jest.fn();
  render(picker({ onClose, visible: true }));
  fireEvent.press(screen.queryByText(name) ?? screen.getByTestId(name));
  expect(onClose).toHaveBeenCalledTimes(1);
});
