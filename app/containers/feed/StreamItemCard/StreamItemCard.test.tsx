import { fireEvent, screen } from '@testing-library/react-native';
import { Profiler } from 'react';

import * as quickActions from 'app/data/quickActions/actions';
import { teskKinds, type TeskType } from 'app/data/teskKinds';
import * as ideas from 'app/data/tesks/actions';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { createImprovementIdeaComment } from 'app/sagas/comments';
import { shareTesk } from 'app/sagas/shareTesk';
import { fetchTesksForValidations, setActiveImprovementIdea } from 'app/state/appState/actions';
import { activeImprovementIdeaId } from 'app/state/appState/selectors';
import { Reporter } from 'app/utils/reporter';
import { seedId } from 'app/../backend/seed/ids';
import { alerts } from '../../../../tests/support/app';
import { openElement } from '../../../../tests/support/openScreen';

import { StreamItemCard } from './StreamItemCard';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../../../tests/support/memoryFiles'));
jest.mock('app/platform/picture/Picture', () => {
  const { View } = jest.requireActual<typeof import('react-native')>('react-native');
  return { Picture: ({ path }: { path: string }) => <View testID={path} /> };
});

const IDEA = seedId('idea', 15);
const QUICK_ACTION = seedId('quickAction', 3);

const labelOf = (name: RegExp) =>
  screen.getByRole('button', { name }).props.accessibilityLabel as string;

const open = (id: string, teskType: string) =>
  openElement(<StreamItemCard id={id} teskType={teskType} />, { first: (app) => app.loadItems() });

it('says how far an idea has come', async () => {
  const { run } = await open(IDEA, 'improvementIdea');
  const judged = (isValidated: boolean) => ({
    validations__implementation__isValidated: isValidated,
  });
  const cases: [Partial<ImprovementIdea>, string[]][] = [
    [{ ...judged(false), teskCondition: 'failed', points: 1 }, ['Learned', '1 point']],
    [{ teskCondition: 'implemented', points: 1200 }, ['Completed', '1,200 points']],
    [{ teskCondition: 'pendingValidation' }, ['Status unknown']],
    [judged(true), ['Validated']],
  ];
  for (const [changes, texts] of cases) {
    await run(ideas.updateTesk(IDEA, changes));
    for (const text of texts) expect(screen.getByText(text)).toBeTruthy();
  }
});

it('says how far a quick action has come', async () => {
  const { run } = await open(QUICK_ACTION, 'quickAction');
  await run(quickActions.updateLocal(QUICK_ACTION, { status: 'inProgress' }));
  expect(screen.getByText('In progress')).toBeTruthy();
  await run(
    quickActions.updateLocal(QUICK_ACTION, {
      status: 'completed',
      hasImplementationValidation: true,
    }),
  );
  expect(screen.getByText('Validated')).toBeTruthy();
});

it('goes on counting a comment and a share when an older list comes after them', async () => {
  const { run, wait, world } = await open(IDEA, 'improvementIdea');
  const count = (name: string) => Number(/\d+/.exec(labelOf(new RegExp(`^${name}`)))?.[0] ?? 0);
  const before = [count('Comments'), count('Share')];
  world.faults.push({ late: 3_000 });
  await run(fetchTesksForValidations({ sort: { limit: 100 } }));
  await run(setActiveImprovementIdea(IDEA));
  await run(createImprovementIdeaComment({ content: 'Well done', accounts: [] }));
  const sharedTo = [seedId('account', 2)];
  const share = { teskId: IDEA, sharedTo, message: '', sharedObjectType: 'ImprovementIdea' };
  await run(shareTesk(share as Parameters<typeof shareTesk>[0]));
  await wait(3_000);
  expect([count('Comments'), count('Share')]).toEqual(before.map((one) => one + 1));
});

it.each<[TeskType, string]>([
  ['improvementIdea', IDEA],
  ['quickAction', QUICK_ACTION],
])('likes an %s, and says offline why it does not', async (teskType, id) => {
  const track = jest.spyOn(Reporter, 'track').mockResolvedValue();
  const { wait, setOffline, state, sent } = await open(id, teskType);
  const { totalLikes = 0 } = teskKinds[teskType].byId(state(), id)!;
  track.mockClear();
  fireEvent.press(screen.getByRole('button', { name: `Like, ${totalLikes}` }));
  await wait();
  expect(sent().map(({ request }) => request)).toContainEqual(expect.stringMatching(/\/like$/));
  expect(track.mock.calls).toEqual([
    ['tesk.Like', expect.objectContaining({ isLiked: true, teskType, status: 'success' })],
  ]);

  await setOffline(true);
  sent();
  track.mockClear();
  for (const name of [`Like, ${totalLikes + 1}`, /^Comments/, /^Share/]) {
    fireEvent.press(screen.getByRole('button', { name }));
    await wait();
  }
  expect(alerts()).toEqual(Array(3).fill(expect.stringContaining('disabled in Offline mode')));
  expect(track).not.toHaveBeenCalled();
  expect(screen.getByRole('button', { name: `Like, ${totalLikes + 1}` })).toBeTruthy();
});

it('shows the photo of an idea made offline, opens it, and keeps it from others until it is sent', async () => {
  let id = '';
  const { shown } = await openElement(<Newest />, {
    async first(app) {
      app.world.isOffline = true;
      await app.world.pass(30_000);
      await app.run(ideas.create({ name: 'A tray', images: ['photos/1.jpg'], challenge: null }));
      id = activeImprovementIdeaId(app.state());
    },
  });
  function Newest() {
    return <StreamItemCard id={id} teskType="improvementIdea" />;
  }
  expect(screen.getByTestId('photos/1.jpg')).toBeTruthy();
  expect(screen.queryByText('In Progress')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: /^Like/ }));
  expect(alerts()).toEqual([expect.stringContaining('Your data has to be uploaded')]);
  fireEvent.press(screen.getByText('A tray'));
  expect(shown().routeName).toBe('TeskView');
});

it('draws nothing for a kind that it does not know, or an item that is not there', async () => {
  await openElement(
    <>
      <StreamItemCard id={IDEA} teskType="problemSolving" />
      <StreamItemCard id="gone" teskType="improvementIdea" />
      <StreamItemCard id="gone" teskType="quickAction" />
    </>,
  );
  expect(screen.queryAllByRole('button')).toEqual([]);
});

it('is drawn anew for a change of its own item only', async () => {
  const drawn: string[] = [];
  const ids = [1, 2, 3, 4, 5].map((n) => seedId('idea', n));
  const { run } = await openElement(
    ids.map((id) => (
      <Profiler key={id} id={id} onRender={(name) => void drawn.push(name)}>
        <StreamItemCard id={id} teskType="improvementIdea" />
      </Profiler>
    )),
    { first: (app) => app.loadItems() },
  );
  drawn.length = 0;
  await run(ideas.likeLocal(ids[2]!));
  expect(drawn).toEqual([ids[2]]);
});
