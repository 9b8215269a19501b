import { act, fireEvent, screen } from '@testing-library/react-native';

import type { EditChoicePropertyParams } from 'app/services/navigation/editorParams';
import { openScreen } from '../../../../tests/support/openScreen';

const press = (text: string) => fireEvent.press(screen.getByText(text));
const reported = jest.fn();

function open(checked: string, params: EditChoicePropertyParams) {
  reported.mockClear();
  const options = ['A', 'B', 'C'].map((text) => ({
    key: text,
    text,
    callbackValue: text.toLowerCase(),
    checked: checked.includes(text),
    onPress: reported,
  }));
  return openScreen('EditChoiceProperty', { options, onMainActionPress: reported, ...params });
}

it('closes before it reports the one option chosen, and ignores the one that is', async () => {
  const { shown } = await open('B', {});
  press('B');
  expect(shown().routeName).toBe('EditChoiceProperty');
  reported.mockImplementationOnce(() => expect(shown().routeName).toBe('Main'));
  press('C');
  expect(reported.mock.calls).toEqual([['c']]);
});

it('reports the first of two rows pressed at once', async () => {
  await open('B', {});
  act(() => ['A', 'C'].forEach(press));
  expect(reported.mock.calls).toEqual([['a']]);
});

it.each([
  ['reports the ticked ones in the order of ticking', 'AB', 'ACA', [['b', 'c', 'a']]],
  ['has nothing to report of a change taken back', 'AB', 'CC', []],
  ['reports an emptied list', 'AB', 'AB', [[]]],
])('with several, %s', async (_, checked, presses, results) => {
  await open(checked, { multiple: true, saveOnPress: false, mainActionText: 'Apply' });
  [...presses].forEach(press);
  press('Apply');
  expect(reported.mock.calls).toEqual(results.map((result) => [result]));
});

it('reports every press where its opener wants that', async () => {
  await open('A', { multiple: true });
  press('C');
  press('A');
  expect(reported.mock.calls).toEqual([[['a', 'c']], [['c']]]);
});

it('asks before changes are lost, and saves them on wish', async () => {
  const leave = jest.fn();
  await open('A', { multiple: true, saveOnPress: false, leftIconOnPress: leave });
  press('B');
  fireEvent.press(screen.getByLabelText('Back'));
  expect(leave).not.toHaveBeenCalled();
  press('Save and close');
  expect(reported).toHaveBeenCalledWith(['a', 'b']);
});
