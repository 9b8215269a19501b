import { restartApp } from 'app/platform/lifecycle';
import { hasPendingJobs } from 'app/queue/selectors';
import { clearSavedState } from 'app/state/persistence/clearSavedState';
import { leaveSession } from 'app/state/session/actions';
import { getStore } from 'app/state/store';

/**
 * The saved state may be what the app stumbles over, so that nothing of it is kept but work that the
 * back end lacks. It waits, as after a session that expired, until the same person signs in.
 */
export async function startAfresh(): Promise<void> {
  const { dispatch, getState, persistor } = getStore();
  const { data, queue, session } = getState();
  const { sessions } = data; // tell whose work it is
  const { current: sessionToken, deviceToken } = session;
  if (sessionToken) dispatch(leaveSession({ sessionToken, deviceToken }));
  try {
    await (hasPendingJobs(getState())
      ? persistor.keepOnly({ data: { sessions }, queue })
      : clearSavedState());
  } finally {
    await restartApp();
  }
}
