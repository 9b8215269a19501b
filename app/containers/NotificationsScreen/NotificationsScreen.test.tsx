/*
 * Runs the app against the sample back end to check when notifications are marked as read, where a
 * press on one leads, and how messages and empty states appear. Each test looks at three traces:
 * the requests, the tracked events and the state of the store. Requests and events are taken in
 * portions, so the order of the looks matters.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { fetchList, saveList } from 'app/data/notifications/actions';
import { notificationsListSelector } from 'app/data/notifications/selectors';
import { Reporter } from 'app/utils/reporter';

import { seedId } from '../../../backend/seed/ids';
import { openScreen } from '../../../tests/support/openScreen';

/**
 * Replaced by a stub that resolves at once, so nothing is reported and the calls can be inspected.
 */
const track = jest.spyOn(Reporter, 'track').mockResolvedValue();
/**
 * Emptying the recorded calls with splice makes each look return just the events since the one
 * before.
 */
const tracked = () => track.mock.calls.splice(0).map(([event, props]) => [event, props]);

/** At Home, with the sample's notifications loaded. */
async function open() {
  const app = await openScreen('Home', undefined, { first: ({ run }) => run(fetchList()) });
  // Drops the events of opening the app, so a test starts with a clean record.
  tracked();
  return {
    ...app,
    // Leaves out the requests that merely fetch, since marking as read is a POST.
    asked: () => app.sent().filter(({ request }) => request.startsWith('POST')),
    unread: () =>
      notificationsListSelector(app.state())
        .filter(({ read }) => !read)
        .map(({ _id }) => _id),
    async pressTab(name: string) {
      fireEvent.press(screen.getByRole('tab', { name }));
      await app.wait(600);
    },
    async press(text: string) {
      fireEvent.press(screen.getByText(text));
      await app.wait();
    },
  };
}

it('marks all as read when somebody comes to the tab, not when a menu closes over it', async () => {
  const { asked, pressTab, run, state, unread } = await open();
  const before = unread();
  // Makes sure the sample has several unread entries, so the single request below really proves
  // that they go out together.
  expect(before.length).toBeGreaterThan(2);
  await pressTab('Notifications');
  const request = 'POST {o}/notifications/read';
  expect(asked()).toEqual([{ request, body: { notificationIds: before } }]);
  expect(unread()).toEqual([]);
  expect(tracked()).toEqual([['menu.Navigate', { option: 'notifications' }]]);

  const [newest] = notificationsListSelector(state());
  // Makes the newest entry unread again while the tab is open, so that a wrongly repeated marking
  // would have something to send.
  await run(saveList([{ ...newest!, read: false }]));
  for (const menu of ['Menu', 'Create']) await pressTab(menu);
  expect(asked()).toEqual([]);
  // The two menus are tracked as navigation although neither leads to a request.
  expect(tracked()).toHaveLength(2);
  await pressTab('Home');
  await pressTab('Notifications');
  // Leaving for Home and returning counts as coming to the tab, and only the entry that is unread
  // by then is sent.
  expect(asked()).toEqual([{ request, body: { notificationIds: [newest!._id] } }]);
  await pressTab('Home');
  await pressTab('Notifications');
  // With nothing left unread, another visit sends no request at all.
  expect(asked()).toEqual([]);
});

// Each row gives the message, whether it is read already, the route expected after the press and
// its params. The last one tells of something deleted, so the press marks it as read but stays on
// the list.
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
  const { asked, press, pressTab, run, shown, state } = await open();
  const list = notificationsListSelector(state());
  const { _id } = list.find(({ message }) => message === text)!;
  await pressTab('Notifications');
  await run(saveList(list)); // as it was before
  // Discards the requests and events caused by opening the tab, so the checks below see those of
  // the press alone.
  asked();
  tracked();
  await press(text);
  expect(asked()).toEqual(
    isRead ? [] : [{ request: 'POST {o}/notifications/read', body: { notificationIds: [_id] } }],
  );
  expect(tracked()[0]).toEqual(['notification.Select', { option: 'selectOne', isRead }]);
  // Params are compared only where the row names them.
  expect(shown()).toMatchObject({ routeName: route, ...(params && { params }) });
});

it('shows what people wrote as text, and references once decoded', async () => {
  const { pressTab, run, state } = await open();
  const [newest] = notificationsListSelector(state());
  // One pass of decoding is expected: the doubly encoded ampersand keeps one layer and ends as
  // &amp;, tags remain visible as text, and &nbsp; stays as written.
  await run(
    saveList([
      { ...newest!, read: true, message: '&lt;b&gt;A &amp;amp; B&#39;s &quot;C&quot;&nbsp;' },
    ]),
  );
  await pressTab('Notifications');
  screen.getByText('<b>A &amp; B\'s "C"&nbsp;');
});

it('says why there is nothing', async () => {
  // Opened without fetching the list first, which leaves it empty for both explanations.
  const app = await openScreen('Notifications');
  screen.getByText('No notifications yet');
  await app.setOffline(true);
  screen.getByText('Not available');
  await app.setOffline(false);
  await app.run(fetchList());
  screen.getByText('Bernd Becker deleted “Longer breaks”');
});
