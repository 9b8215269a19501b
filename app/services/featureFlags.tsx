import { type ReactElement } from 'react';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf, idsOf, recordOf } from 'app/data/framework';
import { osName } from 'app/platform/device';
import {
  createFlagClient,
  Experiment,
  Feature,
  FlagProvider,
  useExperiment,
  useFeature,
  Variation,
  type FlagUser,
} from 'app/platform/featureFlags/featureFlags';
import { useShallowEqualSelector } from 'app/state/hooks';
import { AppConfig } from 'app/utils/config';

type CurrentAccount = ReturnType<typeof currentAccountSelector>;

export const FEATURES = { ROUTINES: 'fe_routines', TIME_TRACKING: 'web_timetracking' } as const;

const client = createFlagClient({
  sdkKey: AppConfig.optimizelySDKKey,
  eventBatchSize: 10,
  eventFlushInterval: 1000,
  // A developer without a key works on every feature.
  features: AppConfig.buildType === 'local' ? Object.values(FEATURES) : [],
});

/** Tells the flag service who the user is. */
function Provider({ children }: { children: ReactElement }) {
  const account = useShallowEqualSelector(currentAccountSelector);
  const user = flagUserOf(account);
  return (
    <FlagProvider client={client} user={user}>
      {children}
    </FlagProvider>
  );
}

/** Which features are on for the user. */
export const FeatureFlags = {
  Experiment,
  Feature,
  FEATURES,
  Provider,
  useExperiment,
  useFeature,
  Variation,
};

export { Experiment, Feature, useExperiment, useFeature, Variation };

/** Every field of the account, with ids in place of the records that belong to it. */
export function flagUserOf(account: CurrentAccount): FlagUser {
  return {
    id: account._id,
    attributes: {
      ...account,
      platform: 'mobile',
      os: osName,
      version: AppConfig.currentVersion,
      userId: account._id,
      organization: idOf(account.organization),
      businessUnit: idOf(account.businessUnit),
      country: idOf(account.country),
      site: idOf(account.site),
      siteAttributes: idsOf(account.siteAttributes).join(','),
      organizationType: recordOf(account.organization)?.type,
    },
  };
}
