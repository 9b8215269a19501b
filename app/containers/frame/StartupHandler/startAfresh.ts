import { restartApp } from 'app/platform/lifecycle';
import { hasWorkToKeep } from 'app/sagas/unsentWork';
import { Analytics } from 'app/services/analytics';
import { storeDrafts } from 'app/state/drafts/draftAt';
import { clearSavedState } from 'app/state/persistence/clearSavedState';
import { leaveSession } from 'app/state/session/actions';
import { presentSession } from 'app/state/session/selectors';
import { getStore } from 'app/state/store';

/**
 * The saved state may be what the app stumbles over, so that nothing of it is kept but work that the
 * back end lacks. It waits, as after a session that expired, until the same person signs in.
 */
export async function startAfresh(): Promise<void> {
  const { dispatch, getState, persistor } = getStore();
  storeDrafts();
  const { data, drafts, outbox, queue } = getState();
  const { sessions } = data; // tell whose work it is
  const session = presentSession(getState());
  if (session.sessionToken) dispatch(leaveSession(session));
  try {
    Analytics.reset();
    await (hasWorkToKeep(getState())
      ? persistor.keepOnly({ data: { sessions }, drafts, outbox, queue })
      : clearSavedState());
  } finally {
    await restartApp();
  }
}
