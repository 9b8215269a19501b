/*
 * Saves one list after another while the same bell stays open and looks for the dot after each, so
 * the dot has to go as well as come. An empty or fully read list shows none, and a missing `read`
 * counts as unread.
 */
import { screen } from '@testing-library/react-native';

import { saveList } from 'app/data/notifications/actions';
import type { Notification } from 'app/data/notifications/types';
import { openAlone } from '../../../tests/support/openAlone';

import { NotificationsTabIcon } from './TabIcons';

it('the bell has a dot as long as one notification is unread', () => {
  const { dispatch } = openAlone(() => <NotificationsTabIcon focused />);
  const hasDotFor = (...reads: (boolean | undefined)[]) => {
    const list = reads.map((read, i) => ({ _id: `${i}`, createdAt: '2026-01-01', read }));
    dispatch(saveList(list as unknown as Notification[]));
    return screen.queryByTestId('notifications-unread') !== null;
  };
  expect(hasDotFor()).toBe(false);
  expect(hasDotFor(true, false)).toBe(true);
  expect(hasDotFor(true, undefined)).toBe(true);
  expect(hasDotFor(true, true)).toBe(false);
});
