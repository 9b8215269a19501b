/*
 * Deletes a quick action through the header menu and the confirmation, and checks that a notice
 * stays up while the request is under way and that the main screen follows.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { setActiveQuickAction } from 'app/state/appState/actions';
import { seedId } from '../../../backend/seed/ids';
import { answerAlert } from '../../../tests/support/app';
import { openScreen } from '../../../tests/support/openScreen';

it('says that it is being deleted until the back end has answered', async () => {
  const { shown, wait, world } = await openScreen('QuickActionView', undefined, {
    // The screen is opened without params, so the active quick action has to be in the store
    // beforehand.
    first: ({ run }) => run(setActiveQuickAction(seedId('quickAction', 1))),
  });
  fireEvent.press(screen.getByTestId('item-header__menu'));
  await wait(1000);
  // Changed only now, so that it bears on the deletion and not on the opening of the screen.
  world.distance = 1000;
  fireEvent.press(screen.getByText('Delete'));
  answerAlert('Delete');
  await wait();
  screen.getByText('Deleting Quick Action...');
  await wait(3000);
  expect(screen.queryByText('Deleting Quick Action...')).toBeNull();
  expect(shown().routeName).toBe('Main');
});
