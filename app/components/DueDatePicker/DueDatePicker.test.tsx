import { fireEvent, render, screen } from '@testing-library/react-native';

import { inEnglish } from '../../../tests/support/inEnglish';
import { DateTimePicker } from 'app/platform/dateTimePicker';

import { DueDatePicker } from './DueDatePicker';

jest.mock('app/platform/dateTimePicker', () => ({ DateTimePicker: jest.fn(() => null) }));

const now = new Date(2024, 2, 5, 23, 30, 15, 7);
const later = new Date(2024, 3, 1, 8, 15);

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

it.each([
  ['today at 23:00 for a first date', 'Due date', null, new Date(2024, 2, 5, 23)],
  ['this very moment for a first time', 'Expiration time', null, now],
  ['now in place of a date that has passed', 'Due date', new Date(2024, 0, 1), now],
  ['a date to come as it is', 'Due date', later.toISOString(), later],
])('opening a row sets %s', (_, row, dueDate, expected) => {
  const onChange = jest.fn();
  render(inEnglish(<DueDatePicker disabled={false} dueDate={dueDate} onChange={onChange} />));
  fireEvent.press(screen.getByRole('button', { name: row }));
  expect(onChange.mock.calls).toEqual([[expected]]);
});

it('a first day is due late, also where the dialog keeps the time at which it opened', () => {
  jest.setSystemTime(new Date(2024, 2, 5, 9, 30));
  render(inEnglish(<DueDatePicker disabled={false} onChange={jest.fn()} />));
  fireEvent.press(screen.getByRole('button', { name: 'Due date' }));
  const [opened] = jest.mocked(DateTimePicker).mock.lastCall!;
  expect(opened.value).toEqual(new Date(2024, 2, 5, 23));
});

it('shows the date and the time, and clears both', () => {
  const onChange = jest.fn();
  render(inEnglish(<DueDatePicker disabled={false} dueDate={later} onChange={onChange} />));
  expect(screen.getByText('Apr 01, 2024')).toBeVisible();
  expect(screen.getByText(/^8:15\sAM$/)).toBeVisible();
  fireEvent.press(screen.getByLabelText('Clear due date'));
  expect(onChange.mock.calls).toEqual([[null]]);
});

it('only shows the date while it is disabled', () => {
  render(inEnglish(<DueDatePicker disabled dueDate={later} onChange={jest.fn()} />));
  expect(screen.getByDisplayValue('Apr 01, 2024').props.editable).toBe(false);
  expect(screen.queryAllByRole('button')).toEqual([]);
});
