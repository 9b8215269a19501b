import { fireEvent, screen } from '@testing-library/react-native';

import { showAlert } from 'app/platform/alert';
import { completeTask, createTask, setIdMapValue, setJobError } from 'app/queue/actions';
import { isSyncPending, jobById } from 'app/queue/selectors';
import { alerts, answerAlert } from '../../../tests/support/app';
import { openAlone } from '../../../tests/support/openAlone';

import { SyncStatusBadge } from './SyncStatusBadge';

jest.mock('app/platform/alert');

const change = { id: 'idea', entity: 'improvementIdea', op: 'update', data: {} } as const;

it('explains why an item waits, and goes once it is sent, under either id of the item', () => {
  const { store, dispatch } = openAlone(() => <SyncStatusBadge id="server's id" />);
  expect(screen.toJSON()).toBeNull();

  dispatch(setIdMapValue('idea', "server's id"));
  dispatch(createTask(change));
  fireEvent.press(screen.getByRole('button', { name: 'Offline Content' }));
  expect(alerts()).toEqual([expect.stringContaining('This content is saved in your device')]);

  const [task] = jobById(store.getState(), 'idea')!.tasks;
  dispatch(completeTask('idea', task!.id));
  expect(screen.toJSON()).toBeNull();
});

it('tells why sending failed, and tries again only when asked to', () => {
  const { store, dispatch } = openAlone(() => <SyncStatusBadge id="idea" />);
  dispatch(createTask(change));
  dispatch(setJobError('idea', 'Site {closed}. Log ID: 27'));
  const badge = () => screen.getByRole('button', { name: 'Something went wrong' });

  fireEvent.press(badge());
  expect(jest.mocked(showAlert).mock.lastCall![1]).toMatch(/Details: Site \{closed\}. Log ID: 27$/);
  answerAlert('Cancel');
  fireEvent.press(badge());
  answerAlert('Retry');
  expect(screen.getByRole('button', { name: 'Offline Content' })).toBeTruthy();
  expect(isSyncPending(store.getState(), 'idea')).toBe(true);
});
