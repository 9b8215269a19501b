import { fireEvent, screen } from '@testing-library/react-native';

import { TimeImpact } from 'app/utils/timeImpact';
import { openScreen } from '../../../../tests/support/openScreen';

it.each([
  [null, '1.5', 'hours', { value: '1', timeUnit: 'hours' }],
  ['7', '12345', 'days', { value: '7', timeUnit: 'days' }],
  ['12345', '54321', 'hours', { value: '54321', timeUnit: 'hours' }],
  ['7', '7', 'hours', undefined],
  ['7', '', 'days', undefined],
])('from %s hours, "%s" and %s', async (initialValue, typed, unit, result) => {
  const mainActionOnPress = jest.fn();
  await openScreen('EditQuickActionTimeInvested', {
    label: 'Time',
    mainActionText: 'Save',
    availableTimeUnits: TimeImpact.getPickerOptionsFotTimeInvested(),
    initialUnit: 'hours',
    initialValue,
    maxLength: 4,
    mainActionOnPress,
    onClose: jest.fn(),
  });
  fireEvent.changeText(screen.getByLabelText('Time'), typed);
  fireEvent(screen.getByLabelText('Select an option...'), 'change', unit);
  fireEvent.press(screen.getByText('Save'));
  expect(mainActionOnPress.mock.calls).toEqual(result ? [[result]] : []);
});

it('saves on leaving as its button does, unless its opener wants another thing', async () => {
  const mainActionOnPress = jest.fn();
  await openScreen('EditQuickActionTimeInvested', {
    label: 'Time',
    initialUnit: 'hours',
    mainActionOnPress,
    onClose: jest.fn(),
  });
  fireEvent.changeText(screen.getByLabelText('Time'), '3');
  fireEvent.press(screen.getByLabelText('Back'));
  fireEvent.press(screen.getByText('Save and close'));
  expect(mainActionOnPress).toHaveBeenCalledWith({ value: '3', timeUnit: 'hours' });
});

it.each([
  ['anna', '1.5', '1'],
  ['anna', '.05', '0'],
  ['anna', '1.<2', '2'],
  ['anna', '12', '12'],
  ['anna', '1,5', '1'],
  ['anna', '1,5005', '15005'],
  ['anna', '1.500,00', '1500'],
  ['bernd', '1,5', '1'],
  ['bernd', '1.5', '1'],
  ['bernd', '1.500', '1500'],
  ['bernd', '1,500.00', '1500'],
  ['bernd', '1.234.567', '1234567'],
])('typed by %s key by key, "%s" is %s', async (name, keys, shown) => {
  await openScreen(
    'EditQuickActionTimeInvested',
    { label: 'Time', initialUnit: 'hours', onClose: jest.fn() },
    { as: `${name}@example.com` }, // Bernd writes German
  );
  const field = () => screen.getByLabelText('Time');
  for (const key of keys) {
    const text: string = field().props.value;
    fireEvent.changeText(field(), key === '<' ? text.slice(0, -1) : text + key);
  }
  expect(field().props.value).toBe(shown);
});

it.each([
  [['1', '1.', '1.5'], '1'],
  [['1500,', '1500,0', '15000'], '1500'], // the field has followed before the last key
  [['1.', '15', '150', '10'], '1500'],
  [['3', '.', '05'], '0'], // over the 3, which was selected
])('typed faster than the field follows, %j is %s', async (texts, shown) => {
  const as = 'bernd@example.com';
  const params = { label: 'Time', initialValue: texts[0]!.slice(0, -1), onClose: jest.fn() };
  await openScreen('EditQuickActionTimeInvested', params, { as });
  const field = () => screen.getByLabelText('Time');
  for (const text of texts) fireEvent.changeText(field(), text);
  expect(field().props.value).toBe(shown);
});

it('goes on with what it shows when somebody comes back', async () => {
  await openScreen('EditQuickActionTimeInvested', { label: 'Time', onClose: jest.fn() });
  const field = screen.getByLabelText('Time');
  for (const text of ['1', '1.', '15']) fireEvent.changeText(field, text);
  fireEvent(field, 'focus');
  fireEvent.changeText(field, '12');
  expect(screen.getByLabelText('Time').props.value).toBe('12');
});
