import { useEffect, type ReactNode } from 'react';

import { tellLostPick } from 'app/components/withImagesManagement/tellLostPick';
import { onPresenceChange } from 'app/platform/lifecycle';
import { checkAppVersion } from 'app/state/appState/actions';
import { appVersionStatusSelector } from 'app/state/appState/selectors';
import { useShallowEqualSelector } from 'app/state/hooks';
import { injectSaga } from 'app/state/injection/injectSaga';
import { sessionToken } from 'app/state/session/selectors';
import { getStore } from 'app/state/store';
import { APP_EXECUTION, APP_RENDER } from 'app/utils/reporter';

import { AppUpgradeAlert } from './AppUpgradeAlert';
import { handleAuthenticatedStart, handleReturn, track } from './authenticatedStart';
import { checkOTAUpdate } from './checkOTAUpdate';
import { CrashGuard } from './CrashGuard';
import { startupHandlerSaga } from './startupHandlerSaga';

const inject = injectSaga({
  key: 'StartupHandler',
  saga: startupHandlerSaga,
  mode: injectSaga.modes.DAEMON,
});

/**
 * Goes around the running app: asks whether this version may still be used, looks for newer code,
 * starts what a session needs and catches rendering errors.
 */
export const StartupHandler = inject(function StartupHandler({ children }: Props) {
  const { versionStatus, currentSession } = useShallowEqualSelector({
    versionStatus: appVersionStatusSelector,
    currentSession: sessionToken,
  });

  useEffect(() => {
    const stop = onPresenceChange((state) => {
      const hasReturned = state === 'active';
      if (hasReturned) checkOTAUpdate();
      if (!sessionToken(getStore().getState())) return;
      if (hasReturned) handleReturn();
      else track(APP_EXECUTION, { type: 'backgroundApp' });
    });
    getStore().dispatch(checkAppVersion());
    checkOTAUpdate();
    void tellLostPick();
    if (!sessionToken(getStore().getState())) track(APP_RENDER, { firstView: 'login' });
    return stop;
  }, []);

  // After the effect above: the version is asked for before anything else.
  useEffect(() => {
    if (currentSession) handleAuthenticatedStart();
  }, [currentSession]);

  const isOutdated = Boolean(versionStatus) && versionStatus !== 'OK';
  return (
    <>
      <AppUpgradeAlert isVisible={isOutdated} />
      {!isOutdated && <CrashGuard>{children}</CrashGuard>}
    </>
  );
});

interface Props {
  children: ReactNode;
}
