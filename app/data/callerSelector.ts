import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf, type Caller } from 'app/data/framework';
import { currentSession } from 'app/data/sessions/selectors';
import type { RootState } from 'app/state/store';

/** In whose name requests go out. */
export const callerSelector = (state: RootState): Caller => ({
  organizationId: idOf(currentAccountSelector(state).organization) ?? '',
  sessionToken: currentSession(state),
});
