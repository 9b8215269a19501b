import { currentAccountSelector } from 'app/data/accounts/selectors';
import { sendLostComments } from 'app/data/comments/outbox';
import { fetchList as fetchGroups } from 'app/data/groups/actions';
import { fetchList as fetchNotifications } from 'app/data/notifications/actions';
import { Media } from 'app/media';
import type { PushRegistration } from 'app/platform/pushNotifications';
import { Analytics } from 'app/services/analytics';
import { PushNotification } from 'app/services/pushNotification';
import { Survicate } from 'app/services/survicate';
import { fetchOrganizationCategories, fetchOrganizationTree } from 'app/state/appState/actions';
import { isOffline } from 'app/state/network/selectors';
import { registerDeviceToken } from 'app/state/session/actions';
import { sessionToken } from 'app/state/session/selectors';
import { getStore, type RootState } from 'app/state/store';
import { APP_EXECUTION, APP_RENDER, Reporter } from 'app/utils/reporter';

import * as actions from './actions';

/** What a session sets going: at the start of the app, or as soon as somebody has signed in. */
export function handleAuthenticatedStart(): void {
  const { dispatch } = getStore();
  attempt(setupPushNotification);
  attempt(setupAnalyticsServices);
  dispatch(fetchOrganizationTree());
  dispatch(fetchOrganizationCategories());
  dispatch(fetchNotifications());
  fetchCurrentAccount();
  dispatch(fetchGroups());
  dispatch(sendLostComments());
  attempt(() => Survicate.triggerSurvey(Survicate.EVENTS.ACTIVE_USER__4_MONTHS));
  attempt(Media.init);
}

/** Catches up with what happened while the app was in the background. */
export function handleReturn(): void {
  const { dispatch } = getStore();
  fetchCurrentAccount();
  dispatch(fetchOrganizationTree());
  dispatch(fetchNotifications());
  dispatch(fetchGroups());
  track(APP_EXECUTION, { type: 'launchApp' });
}

export const track = (...event: Parameters<typeof Reporter.track>) =>
  attempt(() => Reporter.track(...event));

export const shouldEnableAnalytics = (state: RootState) =>
  Boolean(currentAccountSelector(state).shareAnalytics);

const setupPushNotification = () => PushNotification.configure(handleNotificationRegistration);

/** The push service may report long after the start, and to somebody else. */
function handleNotificationRegistration({ token }: PushRegistration): void {
  const { dispatch, getState } = getStore();
  const currentSession = sessionToken(getState());
  if (currentSession) dispatch(registerDeviceToken(token, currentSession));
}

async function setupAnalyticsServices(): Promise<void> {
  if (!shouldEnableAnalytics(getStore().getState())) return Analytics.disable();
  // Events that are tracked before analytics are on would be dropped.
  await attempt(Analytics.enable);
  await Reporter.track(APP_RENDER, { firstView: 'home' });
}

function fetchCurrentAccount(): void {
  const { dispatch, getState } = getStore();
  const token = sessionToken(getState());
  if (token && !isOffline(getState())) dispatch(actions.fetchCurrentAccount(token));
}

/** Nobody waits for an outside service, and none that fails may hold up what comes after it. */
async function attempt(step: () => unknown): Promise<void> {
  try {
    await step();
  } catch (error) {
    Reporter.warn('Error during the start. Details: ', error);
  }
}
