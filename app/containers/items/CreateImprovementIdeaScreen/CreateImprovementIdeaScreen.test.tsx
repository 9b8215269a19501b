import { act, fireEvent, screen } from '@testing-library/react-native';

import { NavigationService } from 'app/services/navigation/navigationService';
import { openScreen } from '../../../../tests/support/openScreen';

const type = (text: string) => fireEvent.changeText(screen.getByTestId('textInput'), text);

it('looks for similar ideas once per pause in typing, and only online', async () => {
  const { goBack, sent, setOffline, shown, wait } = await openScreen('CreateTesk');
  const searches = () =>
    sent().flatMap(({ body }) => (body as { tesk?: { name: string } })?.tesk?.name ?? []);
  for (const text of ['Mir', 'Mirr', 'Mirror']) {
    type(text);
    await wait(200);
  }
  expect(searches()).toEqual([]);
  await wait(400);
  expect(searches()).toEqual(['Mirror']);
  fireEvent.press(screen.getByTestId('matches'));
  expect(shown().routeName).toBe('SimilarTesksScreen');
  goBack();

  await setOffline(true);
  type('Mirror at the corner');
  await wait(1000);
  expect(searches()).toEqual([]);

  // The next idea starts without what was found for this one.
  goBack();
  fireEvent.press(screen.getByText('Discard changes'));
  act(() => NavigationService.navigate({ routeName: 'CreateTesk' }));
  await wait();
  expect(screen.queryByTestId('matches')).toBeNull();
});
