import { act, fireEvent, screen } from '@testing-library/react-native';

import { deleteMultiple, saveList } from 'app/data/findings/actions';
import { saveSingle as saveRoutine } from 'app/data/routines/actions';

import { seedId } from 'app/../backend/seed/ids';
import { openScreen } from '../../../../tests/support/openScreen';

jest.mock('app/platform/files', () => jest.requireActual('../../../../tests/support/memoryFiles'));

const me = seedId('account', 1);
const finding = (id: string, routine: string, day: number, status = 'inProgress') => ({
  ...{ id, routine, situation: id, status: status as 'inProgress', assignees: [me] },
  createdAt: `2027-01-0${day}T00:00:00.000Z`,
});

const open = () =>
  openScreen('FindingsToAddress', undefined, {
    async first({ run }) {
      await run(saveRoutine({ id: 'walk', name: 'Walk' }));
      await run(
        saveList([
          finding('oldest', 'walk', 1),
          finding('middle', 'gone', 2),
          finding('newest', 'walk', 3),
          finding('solved', 'walk', 4, 'completed'),
        ]),
      );
    },
  });

const listsAsked = (sent: { request: string }[]) =>
  sent.map(({ request }) => request).filter((request) => request.includes('/findings?'));

const shown = (...texts: string[]) =>
  screen.getAllByText(new RegExp(`^(${texts.join('|')})$`)).map(({ props }) => props.children);

it('lists what waits for the person by routine, the newest first', async () => {
  const { sent, shown: route, state, run, goBack } = await open();
  expect(shown('Walk', 'oldest', 'middle', 'newest', 'solved')).toEqual([
    'Walk',
    'newest',
    'oldest',
    'middle',
  ]);
  expect(listsAsked(sent())).toEqual([]);
  fireEvent.press(screen.getByText('middle'));
  expect(route().routeName).toBe('FindingDetail');
  expect(state().appState.activeFindingId).toBe('middle');
  goBack();
  await run(deleteMultiple(['oldest', 'middle', 'newest']));
  screen.getByText('The clock is wrong'); // of which this phone didn't know
});

it('says that all is done once the back end does, and not before', async () => {
  const {
    wait,
    setOffline,
    world: line,
  } = await openScreen('FindingsToAddress', undefined, {
    async first({ world }) {
      world.db.findings.clear();
      world.rule = ({ request }) =>
        request.includes('/findings?') ? { late: 1000, status: 500 } : undefined;
    },
  });
  expect(screen.queryByText('All done!')).toBeNull();
  await wait(1000);
  line.rule = () => undefined;
  fireEvent.press(screen.getByText('Try again'));
  await wait();
  screen.getByText('All done!');
  await setOffline(true);
  screen.getByText('All done!');
});

it('asks the back end once when it is pulled down, and not offline', async () => {
  const { sent, wait, setOffline } = await open();
  const pull = (row: string) => act(() => void fireEvent(screen.getByText(row), 'refresh'));
  pull('newest');
  pull('newest');
  await wait();
  expect(listsAsked(sent())).toEqual([
    expect.stringContaining(`filters[assignees]=${me}&filters[status]=inProgress`),
  ]);
  screen.getByText('The clock is wrong');

  await setOffline(true);
  sent();
  pull('The clock is wrong');
  await wait();
  expect(listsAsked(sent())).toEqual([]);
});
