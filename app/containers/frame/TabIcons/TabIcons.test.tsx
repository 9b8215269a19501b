import { screen } from '@testing-library/react-native';

import { fetchList, markNotificationsAsRead } from 'app/data/notifications/actions';
import { notificationsListSelector } from 'app/data/notifications/selectors';
import { openScreen } from '../../../../tests/support/openScreen';

it('the bell has a dot as long as one notification is unread', async () => {
  const { run, state } = await openScreen('Home');
  const hasDot = () => screen.queryByTestId('notifications-unread') !== null;
  expect(hasDot()).toBe(false);
  await run(fetchList());
  const unread = notificationsListSelector(state()).filter(({ read }) => !read);
  expect(unread.length).toBeGreaterThan(1);
  expect(hasDot()).toBe(true);
  await run(markNotificationsAsRead(unread.slice(1).map(({ _id }) => _id)));
  expect(hasDot()).toBe(true);
  await run(markNotificationsAsRead([unread[0]!._id]));
  expect(hasDot()).toBe(false);
});
