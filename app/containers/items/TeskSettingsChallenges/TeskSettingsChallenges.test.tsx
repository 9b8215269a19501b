import { fireEvent, screen } from '@testing-library/react-native';

import { fetchSingle } from 'app/data/challenges/actions';
import type { TeskSettingsChallengesParams } from 'app/services/navigation/editorParams';
import { inDays, range, seedId } from 'app/../backend/seed/ids';
import { openScreen } from '../../../../tests/support/openScreen';

const press = (...texts: string[]) =>
  texts.forEach((text) => fireEvent.press(screen.getByText(text)));

async function open(
  challenge?: NonNullable<TeskSettingsChallengesParams['currentTesk']>['challenge'],
  options: Parameters<typeof openScreen>[2] = {},
) {
  const onUpdateTesk = jest.fn();
  const params = { currentTesk: { challenge }, onUpdateTesk, onClosePress: jest.fn() };
  const opened = await openScreen(
    'QuickActionSettingsChallenges',
    { ...params, teskType: 'quickAction' },
    options,
  );
  return { ...opened, onUpdateTesk };
}

const running = seedId('challenge', 2);
const ended = seedId('challenge', 5);

it.each([
  ['links an item', undefined, ['Zero accidents'], running],
  ['takes a link away', { id: running }, ['Zero accidents'], null],
  ['knows the stored record by its _id', { _id: running }, ['Zero accidents'], null],
  [
    'takes away the link to one that has ended',
    { id: ended },
    Array(2).fill('Zero accidents'),
    null,
  ],
])('%s', async (_, linked, presses, challenge) => {
  const { onUpdateTesk } = await open(linked);
  press('Save');
  expect(onUpdateTesk).not.toHaveBeenCalled();
  press(...presses, 'Save');
  expect(onUpdateTesk.mock.calls).toEqual([[{ challenge }]]);
});

it('asks for the next page by what its own pages brought', async () => {
  const { world } = await open(undefined, {
    async first({ run, world: { db } }) {
      for (const i of range(10, 40)) {
        const own = { id: seedId('challenge', i), name: `Older ${i}`, createdAt: inDays(-30 - i) };
        db.challenges.add({ ...db.challenges.get(running), ...own });
      }
      // Somebody has just looked at the last one, which the first page lacks.
      await run(fetchSingle(seedId('challenge', 40)));
    },
  });
  fireEvent(screen.getByText('Zero accidents'), 'endReached');
  expect(world.sent.at(-1)!.request).toContain('from=25');
});
