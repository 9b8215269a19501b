import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from 'react-native';

import { inEnglish } from '../../../tests/support/inEnglish';
import {
  withDiscardChangesConfirmation,
  type InjectedProps,
} from './withDiscardChangesConfirmation';

const onSave = jest.fn();
const onDiscard = jest.fn();
const earlier = jest.fn();

function Editor({ showDiscardChangesConfirmation: ask }: InjectedProps) {
  return (
    <>
      <Button title="Back" onPress={() => ask({ onSave, onDiscard })} />
      <Button title="Twice" onPress={() => [{ onSave: earlier }, { onSave }].forEach(ask)} />
      <Button title="Nothing to do" onPress={() => ask({})} />
    </>
  );
}
Editor.navigationOptions = { gesturesEnabled: false };
const Screen = withDiscardChangesConfirmation(Editor);

beforeEach(() => void jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.clearAllMocks();
});

const press = (name: string) => fireEvent.press(screen.getByText(name));

test.each([
  ['Back', 'Discard changes', [0, 1]],
  ['Back', 'Save and close', [1, 0]],
  ['Twice', 'Save and close', [1, 0]],
  ['Nothing to do', 'Discard changes', [0, 0]],
])('%s, then %s', (leave, answer, calls) => {
  render(inEnglish(<Screen />));
  press(leave);
  press(answer);
  act(() => jest.runAllTimers());
  expect([onSave, onDiscard].map((callback) => callback.mock.calls.length)).toEqual(calls);
  expect(earlier).not.toHaveBeenCalled();
  expect(screen.queryByText(answer)).toBeNull();
});

test('closing the question answers nothing, and it can be asked again', () => {
  render(inEnglish(<Screen />));
  press('Back');
  fireEvent.press(screen.getByTestId('bottomSheet__backdrop'));
  act(() => jest.runAllTimers());
  expect(onSave).not.toHaveBeenCalled();
  expect(onDiscard).not.toHaveBeenCalled();
  press('Back');
  screen.getByText('Save and close');
});

test('the wrapper carries what the screen tells the route tree', () => {
  expect(Screen).toHaveProperty('navigationOptions', { gesturesEnabled: false });
});
