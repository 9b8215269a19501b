import { currentAccountSelector } from 'app/data/accounts/selectors';
import { aRecord } from 'app/state/network/answers';
import { isRefused, statusOf } from 'app/state/network/failures';
import { HTTP } from 'app/state/network/http';
import { leaveSession } from 'app/state/session/actions';
import { getStore } from 'app/state/store';
import { AppConfig } from 'app/utils/config';

const PAUSE = 5000;

/** After too many wrong passwords the back end looks at none for ten minutes, perhaps from the last on. */
const LOCKED = 11 * 60_000;

/**
 * Finds out by signing in whether the back end has this password now. Goes on until it answers, or
 * until nobody wants to know any more.
 */
export async function isInForce(password: string, isWanted: () => boolean): Promise<boolean> {
  const { dispatch, getState } = getStore();
  const { email } = currentAccountSelector(getState());
  while (isWanted()) {
    try {
      const answer = aRecord<{ _id: string }>();
      const { data } = await HTTP.post(
        `${AppConfig.apiURL}/login`,
        { email, password },
        { answer },
      );
      dispatch(leaveSession({ sessionToken: data._id }));
      return true;
    } catch (error) {
      const isLocked = statusOf(error) === 429;
      if (isRefused(error) && !isLocked) return false;
      await new Promise((resolve) => setTimeout(resolve, isLocked ? LOCKED : PAUSE));
    }
  }
  return false;
}
