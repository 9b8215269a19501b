import { act, fireEvent, screen } from '@testing-library/react-native';

import { fetchList, saveList } from 'app/data/notifications/actions';
import { notificationsListSelector } from 'app/data/notifications/selectors';
import { NavigationService } from 'app/services/navigation/navigationService';
import type { RootState } from 'app/state/store';
import { Reporter } from 'app/utils/reporter';

import { seedId } from 'app/../backend/seed/ids';
import { openScreen } from '../../../../tests/support/openScreen';
import type { World } from '../../../../tests/support/world';

const track = jest.spyOn(Reporter, 'track').mockResolvedValue();
const tracked = () => track.mock.calls.splice(0).map(([event, props]) => [event, props]);

const unread = (state: RootState) =>
  notificationsListSelector(state).flatMap(({ _id, read }) => (read ? [] : _id));

/** On the tab, with the sample's notifications; `before` are the ids of those that were unread. */
async function open() {
  let before: string[] = [];
  const app = await openScreen('Notifications', undefined, {
    async first({ run, state }) {
      await run(fetchList());
      before = unread(state());
      tracked();
    },
  });
  return {
    ...app,
    before,
    asked: () => app.sent().filter(({ request }) => request.startsWith('POST')),
    async pressTab(name: string) {
      fireEvent.press(screen.getByRole('tab', { name }));
      await app.wait();
    },
  };
}

it('marks all as read when somebody comes to the tab, not when a menu closes over it', async () => {
  const { asked, before, goBack, pressTab, run, state, wait } = await open();
  const request = 'POST {o}/notifications/read';
  expect(before.length).toBeGreaterThan(2);
  expect(asked()).toEqual([{ request, body: { notificationIds: before } }]);
  expect(unread(state())).toEqual([]);
  expect(tracked()).toEqual([['menu.Navigate', { option: 'notifications' }]]);

  const [newest] = notificationsListSelector(state());
  const unreadAgain = () => run(saveList([{ ...newest!, read: false }]));
  await unreadAgain();
  for (const menu of ['Menu', 'Create']) await pressTab(menu);
  expect(asked()).toEqual([]);
  expect(tracked()).toHaveLength(2);
  const goAway = () => act(() => void NavigationService.navigate({ routeName: 'Help' }));
  goAway();
  goBack();
  await wait();
  expect(asked()).toEqual([{ request, body: { notificationIds: [newest!._id] } }]);

  // Also what has come while nobody was there.
  goAway();
  await unreadAgain();
  goBack();
  await wait();
  expect(asked()).toEqual([{ request, body: { notificationIds: [newest!._id] } }]);
});

it.each([
  [
    'Bernd Becker commented on “Team corner beside the line”',
    false,
    'ImprovementIdeaComments',
    { highlightedCommentId: seedId('comment', 3) },
  ],
  ['Carla Conti made you the coach of “Team corner beside the line”', true, 'TeskView', undefined],
  ['Bernd Becker deleted “Longer breaks”', false, 'Notifications', undefined],
])('%s: opens what it is about', async (text, isRead, route, params) => {
  const { asked, run, shown, state, wait } = await open();
  const list = notificationsListSelector(state());
  const pressed = list.find(({ message }) => message === text)!;
  await run(saveList([{ ...pressed, read: isRead }]));
  asked();
  tracked();
  fireEvent.press(screen.getByText(text));
  await wait();
  expect(asked()).toEqual(
    isRead
      ? []
      : [{ request: 'POST {o}/notifications/read', body: { notificationIds: [pressed._id] } }],
  );
  expect(tracked()[0]).toEqual(['notification.Select', { option: 'selectOne', isRead }]);
  expect(shown()).toMatchObject({ routeName: route, ...(params && { params }) });
});

it('keeps as read what an older list still has as unread', async () => {
  const app = await openScreen('Notifications', undefined, {
    async first({ run, world }) {
      await run(fetchList());
      world.faults.push({ late: 1000 });
      await run(fetchList());
    },
  });
  expect(unread(app.state())).toEqual([]);
  await app.wait(1000);
  expect(unread(app.state())).toEqual([]);
});

it('shows what people wrote as text, and references once decoded', async () => {
  const { run, state } = await open();
  const [newest] = notificationsListSelector(state());
  await run(
    saveList([
      { ...newest!, read: true, message: '&lt;b&gt;A &amp;amp; B&#39;s &quot;C&quot;&nbsp;' },
    ]),
  );
  screen.getByText('<b>A &amp; B\'s "C"&nbsp;');
});

it('asks again when somebody comes back to a list that could not be had meanwhile', async () => {
  const app = await openScreen('Notifications', undefined, {
    async first({ world }) {
      world.db.notifications.clear();
      world.distance = 500;
      world.rule = () => ({ status: 500 });
    },
  });
  act(() => void NavigationService.navigate({ routeName: 'Help' }));
  await app.wait(5000);
  app.world.rule = () => undefined;
  app.goBack();
  await app.wait(5000);
  screen.getByText('No notifications yet');
});

it('says why there is nothing', async () => {
  const theirs: ReturnType<World['db']['notifications']['all']> = [];
  const app = await openScreen('Notifications', undefined, {
    async first({ world }) {
      const { db } = world;
      theirs.push(...db.notifications.all());
      db.notifications.clear();
      world.rule = () => ({ status: 500 });
    },
  });
  app.world.rule = () => undefined;
  fireEvent.press(screen.getByText('Try again'));
  await app.wait();
  screen.getByText('No notifications yet');
  await app.setOffline(true);
  screen.getByText('Not available');
  await app.setOffline(false);
  for (const one of theirs) app.world.db.notifications.add(one);
  await app.run(fetchList());
  screen.getByText('Bernd Becker deleted “Longer breaks”');
});
