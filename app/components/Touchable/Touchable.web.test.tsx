/** @jest-environment jsdom */
import { act } from 'react';
import { createRoot } from 'react-dom/client';

import { Touchable, type TouchableProps } from './Touchable';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

it.each<[TouchableProps, number]>([
  [{ role: 'checkbox' }, 1],
  [{ role: 'tab' }, 1],
  [{ role: 'radio', disabled: true }, 0],
])('the space bar presses what is focused: %j', (props, presses) => {
  const onPress = jest.fn();
  const page = document.body.appendChild(document.createElement('div'));
  act(() => createRoot(page).render(<Touchable {...props} onPress={onPress} />));
  const press = (type: string) =>
    page
      .querySelector('[role]')!
      .dispatchEvent(new KeyboardEvent(type, { key: ' ', bubbles: true, cancelable: true }));
  act(() => {
    press('keydown');
    press('keyup');
  });
  expect(onPress).toHaveBeenCalledTimes(presses);
});
