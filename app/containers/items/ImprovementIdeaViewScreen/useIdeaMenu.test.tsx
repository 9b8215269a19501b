import { fireEvent, screen } from '@testing-library/react-native';

import { update } from 'app/data/tesks/actions';
import { setActiveImprovementIdea } from 'app/state/appState/actions';

import { seedId } from 'app/../backend/seed/ids';
import { openScreen } from '../../../../tests/support/openScreen';

/** An idea with its menu open. */
async function openMenu(id: string) {
  const app = await openScreen('TeskView', undefined, {
    first: async (signedIn) => {
      await signedIn.loadItems();
      await signedIn.run(setActiveImprovementIdea(id));
    },
  });
  const press = async (text: string) => {
    fireEvent.press(screen.getByText(text));
    await app.wait(2000);
  };
  fireEvent.press(screen.getByTestId('item-header__menu'));
  await app.wait(1000);
  return { ...app, press };
}

it('saves notes with the idea that they were written for', async () => {
  const [noted, other] = [seedId('idea', 1), seedId('idea', 2)];
  const { press, run, state } = await openMenu(noted);
  await press('Notes');
  fireEvent.changeText(screen.getByTestId('textInput'), 'Ask the night shift');
  await run(setActiveImprovementIdea(other));
  await press('Save');
  const { tesks } = state().data;
  expect([noted, other].map((id) => tesks[id]?.notes)).toEqual(['Ask the night shift', '']);
});

it('is translated until a change has brought the original back', async () => {
  const id = seedId('idea', 3);
  const { press, run } = await openMenu(id);
  await press('Translate');
  screen.getByText('Translated from German');
  await run(update(id, { cycle: { reviewComments: 'Gezählt' } }), 5000);
  screen.getByText('Kürzere Wege beim Rüsten');
  expect(screen.queryByText('Translated from German')).toBeNull();
});
