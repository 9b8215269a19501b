import { act, fireEvent, screen } from '@testing-library/react-native';

import { improvementIdeaKind, quickActionKind } from 'app/data/teskKinds';
import { PushNotification } from 'app/services/pushNotification';
import { Reporter } from 'app/utils/reporter';
import { seedId, seedIds } from 'app/../backend/seed/ids';
import { alerts } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';

jest.mock('app/platform/files', () => jest.requireActual('../../../../tests/support/memoryFiles'));

const idea = seedId('idea', 2);
const track = jest.spyOn(Reporter, 'track');

async function open(route: 'ImprovementIdeaShare' | 'QuickActionShare' = 'ImprovementIdeaShare') {
  const opened = await openScreen(route, undefined, {
    async first(app) {
      await app.loadItems();
      app.store.dispatch(improvementIdeaKind.setActive(idea));
      app.store.dispatch(quickActionKind.setActive(seedId('quickAction', 2)));
      track.mockClear();
    },
  });
  return {
    ...opened,
    isOpen: () => opened.shown().routeName === route,
    /** What was shared since the last look. */
    shares: () =>
      opened.sent().flatMap(({ request, body }) => (request === 'POST {o}/shares' ? [body] : [])),
  };
}

const search = (text: string) => fireEvent.changeText(screen.getByRole('searchbox'), text);
const write = (text: string) => fireEvent.changeText(screen.getByLabelText('Add comment'), text);
const press = (text: string) => fireEvent.press(screen.getByText(text));
const options = () => track.mock.calls.map(([, properties]) => properties?.option);

it.each([
  ['ImprovementIdeaShare', 'ImprovementIdea', 'Tesk', idea],
  ['QuickActionShare', 'QuickAction', 'QuickAction', seedId('quickAction', 2)],
] as const)('%s sends the item to those who were chosen', async (route, type, sentType, item) => {
  const { isOpen, shares, wait } = await open(route);
  press('Send'); // to nobody yet
  search('CONTI CAR');
  press('Carla Conti');
  search('bernd@example');
  press('Bernd Becker');
  write('Have a look');
  press('Send');
  await wait();
  expect(shares()).toEqual([
    expect.objectContaining({
      sharedTo: seedIds('account', 3, 2),
      sharedObjectId: item,
      sharedObjectType: sentType,
      message: 'Have a look',
    }),
  ]);
  expect(isOpen()).toBe(false);
  expect(options()).toEqual(['open', 'search', 'share']);
  expect(track).toHaveBeenLastCalledWith(
    'element.Share',
    expect.objectContaining({ type, containsText: true, usersReached: 2 }),
  );
});

it('keeps the people and the note until the item has been shared', async () => {
  const { isOpen, shares, setOffline, wait, world } = await open();
  press('Carla Conti');
  write('Have a look');
  await setOffline(true);
  press('Send');
  expect(alerts()).toEqual([expect.stringContaining('Not available')]);
  await setOffline(false);
  expect(shares()).toEqual([]);

  world.rule = ({ request }) => (request.endsWith('/shares') ? { status: 500 } : undefined);
  press('Send');
  press('Send'); // while it is on its way
  await wait();
  expect(alerts()).toEqual(['Error: There was an error sharing this tesk, please try again.']);
  expect(shares()).toHaveLength(1);
  expect(options()).toEqual(['open']);
  expect(isOpen()).toBe(true);

  world.rule = () => undefined;
  press('Send');
  await wait();
  expect(shares()).toEqual([expect.objectContaining({ message: 'Have a look' })]);
  expect(isOpen()).toBe(false);
});

it('offers everybody who is not chosen, and sends no note that the back end refuses', async () => {
  const { shares, wait } = await open();
  expect(screen.queryByText('Anna Albers')).toBeNull(); // who shares
  press('Carla Conti');
  fireEvent.press(screen.getByLabelText('Remove Carla Conti'));
  press('Carla Conti');
  screen.getByText('Bernd Becker');
  write('a > b <');
  screen.getByText("Remove the '>' character to continue");
  press('Send');
  await wait();
  expect(shares()).toEqual([]);
  search('nobody like this');
  expect(screen.queryByText('No user found')).toBeNull();
  await wait(1000);
  screen.getByText('No user found');
});

it('finds colleagues whom this phone has never heard of', async () => {
  const { shares, wait } = await open();
  search('rashid');
  expect(screen.queryByText('Rashid Al-Farsi')).toBeNull();
  await wait(1000);
  press('Rashid Al-Farsi');
  press('Send');
  await wait();
  expect(shares()).toHaveLength(1);
});

it('closes when there is nothing left to share', async () => {
  const { isOpen, wait, world } = await open();
  press('Carla Conti');
  world.db.ideas.remove(idea);
  press('Send');
  await wait();
  expect(alerts()).toEqual([expect.stringMatching(/^Tesk deleted: /)]);
  expect(isOpen()).toBe(false);
});

it('a notification that was looked at meanwhile changes nothing of what is shared', async () => {
  const { goBack, shares, wait } = await open();
  press('Carla Conti');
  const entities = [{ type: 'improvementIdea', id: seedId('idea', 14) }];
  act(() => PushNotification.handleNotification({ type: 'teskLiked', entities }));
  await wait();
  goBack();
  await wait();
  press('Send');
  await wait();
  expect(shares()).toEqual([expect.objectContaining({ sharedObjectId: idea })]);
});
