import { fireEvent, screen } from '@testing-library/react-native';

import { setActiveQuickAction } from 'app/state/appState/actions';
import { seedId } from 'app/../backend/seed/ids';
import { answerAlert } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';

const open = (params?: { isNewFromFinding: true }) =>
  openScreen('QuickActionView', params, {
    first: ({ run }) => run(setActiveQuickAction(seedId('quickAction', 1))),
  });

it('greets whoever has just made it from a finding, over what was done', async () => {
  await open({ isNewFromFinding: true });
  screen.getByText('Wooho!');
  fireEvent.press(screen.getByText('Understood'));
  expect(screen.queryByText('Wooho!')).toBeNull();
  screen.getByRole('tab', { name: 'After', selected: true });
});

it('says that it is being deleted until the back end has answered', async () => {
  const { shown, wait, world } = await open();
  fireEvent.press(screen.getByTestId('item-header__menu'));
  await wait(1000);
  world.distance = 1000;
  fireEvent.press(screen.getByText('Delete'));
  answerAlert('Delete');
  await wait();
  screen.getByText('Deleting Quick Action...');
  await wait(3000);
  expect(screen.queryByText('Deleting Quick Action...')).toBeNull();
  expect(shown().routeName).toBe('Main');
});
