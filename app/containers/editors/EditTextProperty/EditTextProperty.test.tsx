import { fireEvent, screen } from '@testing-library/react-native';

import { openScreen } from '../../../../tests/support/openScreen';

const input = () => screen.getByTestId('textInput');

async function open(params = {}) {
  const save = jest.fn();
  const texts = { title: 'Tesk name', mainActionText: 'Save' };
  await openScreen('ValidationBenefitsEdit', { ...texts, mainActionTextOnPress: save, ...params });
  return save;
}

it('hands the text back as it was typed, unless it holds what no text may hold', async () => {
  const save = await open({ initialValue: 'a > b < c' });
  screen.getByText("Remove the '>' character to continue");
  for (const text of ['a < b', ' a b ', '']) {
    fireEvent.changeText(input(), text);
    fireEvent.press(screen.getByText('Save'));
  }
  expect(save.mock.calls).toEqual([[' a b '], ['']]);
});

it('asks who leaves with a changed text what becomes of it', async () => {
  const leftIconOnPress = jest.fn();
  const save = await open({ initialValue: 'Old', leftIconOnPress });
  fireEvent.press(screen.getByLabelText('Back'));
  expect(leftIconOnPress).toHaveBeenCalledTimes(1);
  fireEvent.changeText(input(), 'New');
  fireEvent.press(screen.getByLabelText('Back'));
  expect(leftIconOnPress).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('Save and close'));
  expect(save.mock.calls).toEqual([['New']]);
});

it('leaves a name alone that was emptied', async () => {
  const leftIconOnPress = jest.fn();
  const save = await open({ initialValue: 'Old', isRequired: true, leftIconOnPress });
  fireEvent.changeText(input(), ' ');
  fireEvent.press(screen.getByText('Save'));
  fireEvent.press(screen.getByLabelText('Back'));
  expect(save).not.toHaveBeenCalled();
  expect(leftIconOnPress).toHaveBeenCalledTimes(1);
});

it('takes as much as its caller can store', async () => {
  await open();
  expect(input().props.maxLength).toBe(140);
  screen.unmount();
  await open({ maxLength: 280 });
  expect(input().props.maxLength).toBe(280);
});
