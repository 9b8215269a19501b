import { fireEvent, screen } from '@testing-library/react-native';

import type { Priority } from 'app/services/navigation/editorParams';
import { openScreen } from '../../../../tests/support/openScreen';

const press = (...texts: string[]) =>
  texts.forEach((text) => fireEvent.press(screen.getByText(text)));

it.each<[Priority | null | undefined, string[], Priority | null | undefined]>([
  ['low', ['Low'], null],
  ['low', ['High', 'Low'], undefined],
  [null, ['No Priority'], undefined],
  [undefined, ['No Priority'], null], // nobody has chosen that yet
])('from %s, pressing %s saves %s', async (initialValue, presses, priority) => {
  const calls = { mainActionOnPress: jest.fn(), leftIconOnPress: jest.fn() };
  const texts = { title: 'Priority', mainActionText: 'Save' };
  await openScreen('QuickActionSettingsPriority', { initialValue, ...texts, ...calls });
  press(...presses, 'Save');
  expect(calls.mainActionOnPress.mock.calls).toEqual(
    priority === undefined ? [] : [[{ priority }]],
  );
});
