import { isManager } from 'app/data/accounts/roles';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf, recordOf } from 'app/data/framework';
import { setCrashUser } from 'app/platform/crashReports';
import { isTablet } from 'app/platform/device';
import { requestTracking, trackingStatus } from 'app/platform/trackingConsent';
import { getStore } from 'app/state/store';
import { AppConfig } from 'app/utils/config';
import { getUserFullName } from 'app/utils/getUserFullName';
import { analyticsTracker, Reporter } from 'app/utils/reporter';

import { intercomUser } from './intercomUser';

type CurrentAccount = ReturnType<typeof currentAccountSelector>;

/** Counts the switches, so that an `enable` that still waits for consent doesn't undo a later `disable`. */
let decisions = 0;

/** Switches the outside services that know the user by name on and off. */
export const Analytics = {
  async isIOSTrackingAllowed(): Promise<boolean> {
    const status = await trackingStatus();
    if (status === 'not-determined') return (await requestTracking()) === 'authorized';
    return status === 'authorized' || status === 'unavailable';
  },

  async enable(): Promise<void> {
    const decision = ++decisions;
    const isAllowed = await Analytics.isIOSTrackingAllowed();
    if (decision !== decisions) return;
    if (!isAllowed) return intercomUser.enableAnonymously();

    const account = currentAccountSelector(getStore().getState());
    inBackground(intercomUser.enable());
    inBackground(analyticsTracker.enable(superPropertiesOf(account)));
    if (AppConfig.buildType !== 'local') {
      setCrashUser({ id: account._id, email: account.email, name: getUserFullName(account) });
    }
  },

  disable(): void {
    decisions += 1;
    inBackground(intercomUser.disable());
    analyticsTracker.disable();
    setCrashUser(null);
  },

  reset(): void {
    decisions += 1;
    inBackground(intercomUser.reset());
    inBackground(analyticsTracker.reset());
    setCrashUser(null);
  },
};

/** What goes along with every event. */
function superPropertiesOf(account: CurrentAccount) {
  const organization = recordOf(account.organization);
  const site = recordOf(account.site);
  return {
    accessSource: 'mobile',
    userId: account._id,
    organization: organization?.name,
    organizationType: organization?.type,
    organizationId: idOf(account.organization),
    joinedAt: account.joinedAt ?? null,
    isAdmin: account.isAdmin,
    isOrganizationAdmin: account.isOrganizationAdmin,
    isBusinessUnitAdmin: account.isBusinessUnitAdmin,
    isSiteAdmin: account.isSiteAdmin,
    isCoach: account.isCoach,
    jobTitle: account.position || null,
    isOnlyUser: !isManager(account),
    businessUnitId: idOf(account.businessUnit),
    country: idOf(account.country),
    siteId: idOf(account.site),
    siteName: site?.name,
    language: account.language,
    version: AppConfig.currentVersion,
    isTablet: isTablet(),
  };
}

/** Nobody waits for these services, and none of them may hold up a sign-in or a logout. */
function inBackground(work: Promise<unknown>): void {
  work.catch((error) => Reporter.warn('Error switching analytics. Details: ', error));
}
