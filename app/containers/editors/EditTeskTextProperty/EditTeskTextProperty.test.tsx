import { act, fireEvent, screen } from '@testing-library/react-native';

import { hasDrafts } from 'app/state/drafts/reducer';

import { openScreen } from '../../../../tests/support/openScreen';

const press = (text: string) => fireEvent.press(screen.getByText(text));
const type = (text: string) => fireEvent.changeText(screen.getByTestId('textInput'), text);

async function open(initialValue: string | null = null, more = {}) {
  const calls = { mainActionOnPress: jest.fn(), closeActionOnPress: jest.fn() };
  const params = { title: 'Problem', mainActionText: 'Next', initialValue, ...calls, ...more };
  return { ...(await openScreen('EditTeskTextProperty', params)), ...calls };
}

it('hands the trimmed text over once, however often it is pressed', async () => {
  const { mainActionOnPress, wait } = await open();
  type('  The valve leaks ');
  press('Next');
  press('Next');
  expect(mainActionOnPress).not.toHaveBeenCalled();
  await wait(300);
  expect(mainActionOnPress.mock.calls).toEqual([['The valve leaks']]);
});

it.each([
  ['twice', 'Old', 'Back', 1],
  ['right after saving', 'New', 'Next', 0],
])('closes no other page when somebody goes back %s', async (_, text, first, closings) => {
  const { NavigationService } = jest.requireActual('app/services/navigation/navigationService');
  const closeActionOnPress = jest.fn(() => NavigationService.pop());
  await open('Old', { closeActionOnPress });
  type(text);
  const back = screen.getByLabelText('Back');
  act(() => {
    fireEvent.press(first === 'Back' ? back : screen.getByText(first));
    fireEvent.press(back);
  });
  expect(closeActionOnPress).toHaveBeenCalledTimes(closings);
  expect(screen.queryByText('Discard changes')).toBeNull();
});

it.each([
  ['nothing but blanks', null, '   ', 'closes'],
  ['the same text with a blank', 'Old', 'Old ', 'closes'],
  ['a new text', 'Old', 'New', 'asks'],
])('who leaves with %s: it %s', async (_, initial, text, outcome) => {
  const { closeActionOnPress } = await open(initial);
  type(text);
  fireEvent.press(screen.getByLabelText('Back'));
  expect(closeActionOnPress).toHaveBeenCalledTimes(outcome === 'closes' ? 1 : 0);
  expect(screen.queryAllByText('Discard changes')).toHaveLength(outcome === 'asks' ? 1 : 0);
});

it('saves the correction of a text that is longer than its limit', async () => {
  const { mainActionOnPress, wait } = await open('Too longg', { maxLength: 4 });
  expect(screen.getByTestId('textInput').props.maxLength).toBe(9);
  type('Too long');
  press('Next');
  await wait(300);
  expect(mainActionOnPress.mock.calls).toEqual([['Too long']]);
});

it('never saves a text with "<", whichever way', async () => {
  const { mainActionOnPress, closeActionOnPress, wait } = await open();
  type('a > b < c');
  screen.getByText("Remove the '>' character to continue");
  press('Next');
  fireEvent.press(screen.getByLabelText('Back'));
  press('Save and close');
  await wait(300);
  expect(mainActionOnPress).not.toHaveBeenCalled();
  expect(closeActionOnPress).not.toHaveBeenCalled();
  type('a, b, c');
  press('Next');
  await wait(300);
  expect(mainActionOnPress).toHaveBeenCalledWith('a, b, c');
});

it('starts anew when it is opened again with the next question', async () => {
  const { NavigationService } = jest.requireActual('app/services/navigation/navigationService');
  await open();
  type('The valve leaks');
  act(() =>
    NavigationService.navigate({
      routeName: 'EditTeskTextProperty',
      params: { title: 'Idea', placeholder: 'What would help?', initialValue: 'A new seal' },
    }),
  );
  screen.getByText('Idea');
  screen.getByPlaceholderText('What would help?');
  screen.getByDisplayValue('A new seal');
});

it('keeps what is being written for whom something else takes away, until it is handed over', async () => {
  const { NavigationService } = jest.requireActual('app/services/navigation/navigationService');
  const { mainActionOnPress, shown, state, wait } = await open('Old', { item: 'idea' });
  const { params } = shown();
  type('The valve leaks');
  act(() => NavigationService.navigate({ routeName: 'Main' }));
  act(() => NavigationService.navigate({ routeName: 'EditTeskTextProperty', params }));
  await wait();
  screen.getByDisplayValue('The valve leaks');
  press('Next');
  await wait(300);
  expect(mainActionOnPress).toHaveBeenCalledWith('The valve leaks');
  expect(hasDrafts(state())).toBe(false);
});

it('shows what a colleague has written since above the text that was begun before', async () => {
  const { NavigationService } = jest.requireActual('app/services/navigation/navigationService');
  const { mainActionOnPress, shown, wait } = await open('Oil leaks', { item: 'idea' });
  const params = { ...shown().params, initialValue: 'Oil leaks at press 4' };
  type('Oil leaks, and it stinks');
  act(() => NavigationService.navigate({ routeName: 'Main' }));
  act(() => NavigationService.navigate({ routeName: 'EditTeskTextProperty', params }));
  await wait();
  const both = 'Oil leaks at press 4\nOil leaks, and it stinks';
  expect(screen.getByTestId('textInput').props.value).toBe(both);
  press('Next');
  await wait(300);
  expect(mainActionOnPress).toHaveBeenCalledWith(both);
});
