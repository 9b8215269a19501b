/** @jest-environment jsdom */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { View } from 'react-native';

import { ListRow } from './listRow.web';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.useFakeTimers();

const page = document.body.appendChild(document.createElement('div'));
const root = createRoot(page);

/** Rows as a list keeps them: each stays where it is in the page, whatever item it shows. */
function show(places: number[]) {
  act(() =>
    root.render(
      <View testID="list">
        {places.map((place, i) => (
          <ListRow key={i} index={place}>
            <button>{place}</button>
          </ListRow>
        ))}
      </View>,
    ),
  );
  act(() => jest.runAllTimers());
  return page.textContent;
}

it('puts the rows of a list that was scrolled in the order that is seen, around the focus', () => {
  expect(show([0, 1, 2, 3])).toBe('0123');
  const focused = page.querySelectorAll('button')[2]!;
  focused.focus();
  expect(show([4, 5, 2, 3])).toBe('2345');
  expect(document.activeElement).toBe(focused);
  expect(show([1, 0, 2])).toBe('012');
});
