import { fireEvent, screen } from '@testing-library/react-native';

import { openScreen } from '../../../../tests/support/openScreen';

const input = () => screen.getByTestId('financial-input');
const save = () => fireEvent.press(screen.getByText('Save'));

async function open(initialValue: number | null, as?: string) {
  const mainActionOnPress = jest.fn();
  const calls = { mainActionOnPress, onSave: jest.fn(), onClose: jest.fn() };
  const params = { mainActionText: 'Save', maxLength: 10, initialValue, ...calls };
  await openScreen('EditQuickActionCostReductionProperty', params, { as });
  return mainActionOnPress;
}

it.each([
  ['anna@example.com', 12500, '12,500', '12,5001', '125,001', '125001'],
  ['bernd@example.com', 12500, '12.500', '12.5001', '125.001', '125001'],
  ['anna@example.com', 12500, '12,500', '12,50', '1,250', '1250'],
  ['anna@example.com', 12.5, '12', '12.50', '12', undefined],
  // Pasted.
  ['bernd@example.com', 7, '7', "CHF 1'500.00", '1.500', '1500'],
  ['anna@example.com', 7, '7', '1 500,00 €', '1,500', '1500'],
  ['anna@example.com', 12500, '12,500', '1,50 €', '1', '1'],
  ['anna@example.com', null, '', 'Rs.1500', '1,500', '1500'],
  ['anna@example.com', null, '', 'Rs. 1,50,000', '150,000', '150000'],
  ['anna@example.com', null, '', '$ .75', '0', '0'],
  ['yuki@example.com', null, '', '１５００', '1,500', '1500'],
  ['anna@example.com', null, '', '0', '0', '0'],
  ['anna@example.com', 7, '7', '12345678901', '7', undefined],
  ['anna@example.com', 2e10, '20,000,000,000', '20,000,000,001', '20,000,000,001', '20000000001'],
])('%s changes %s', async (as, amount, shown, typed, thenShown, result) => {
  const saved = await open(amount, as);
  expect(input().props.value).toBe(shown);
  fireEvent.changeText(input(), typed);
  expect(input().props.value).toBe(thenShown);
  save();
  expect(saved.mock.calls).toEqual(result === undefined ? [] : [[result]]);
});

/** What a phone tells of one key. */
function key(text: string, caret = text.length) {
  const selection = { start: caret, end: caret };
  fireEvent(input(), 'change', { nativeEvent: { text, selection } });
  fireEvent.changeText(input(), text);
  const { selection: wanted } = input().props;
  fireEvent(input(), 'selectionChange', { nativeEvent: { selection } });
  return wanted?.end;
}

it('leaves the caret behind the same digits', async () => {
  await open(1234);
  expect(key('19,234', 2)).toBe(2);
  expect(key('197,234', 3)).toBe(3);
  expect(key('1977,234', 4)).toBe(5); // 1,977|,234
});

it('leaves the caret at the end of what is typed faster than it is grouped', async () => {
  await open(123);
  fireEvent(input(), 'selectionChange', { nativeEvent: { selection: { start: 3, end: 3 } } });
  expect(key('1234')).toBeUndefined();
  expect(key('12345')).toBeUndefined(); // the field hadn't become "1,234" yet
  expect(key('12,3456')).toBeUndefined();
  expect(key('12,34567')).toBeUndefined();
  expect(input().props.value).toBe('1,234,567');
});

it('loses one digit at a time, however fast they are deleted', async () => {
  await open(12345);
  for (const text of ['12,34', '12,3']) key(text);
  expect(input().props.value).toBe('123');
});

it('is saved by the key of the keyboard as by the button', async () => {
  const saved = await open(7);
  const go = () => fireEvent(input(), 'submitEditing');
  go();
  expect(saved).not.toHaveBeenCalled();
  fireEvent.changeText(input(), '8');
  go();
  expect(saved).toHaveBeenCalledWith('8');
});
