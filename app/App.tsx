import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';

import { BehindSheets } from 'app/components/BottomSheetMenu/BehindSheets';
import { BottomSheetHost } from 'app/components/BottomSheetMenu/BottomSheetHost';
import { ConnectivityIndicator } from 'app/containers/frame/ConnectivityIndicator/ConnectivityIndicator';
import { WaitingOverlay } from 'app/containers/frame/WaitingOverlay';
import { CrashGuard } from 'app/containers/frame/StartupHandler/CrashGuard';
import { OpenElsewhere } from 'app/containers/frame/StartupHandler/OpenElsewhere';
import { OutdatedApp } from 'app/containers/frame/StartupHandler/OutdatedApp';
import { StartupHandler } from 'app/containers/frame/StartupHandler/StartupHandler';
import { StoreLoadingView } from 'app/containers/frame/StartupHandler/StoreLoadingView';
import { PhotoEditor } from 'app/containers/photos/PhotoEditor/PhotoEditor';
import { RootNavigator } from 'app/navigation/RootNavigator';
import { loadTypefaces } from 'app/platform/fonts';
import { GestureRoot } from 'app/platform/gestureRoot';
import { setStatusBarBackground, setStatusBarStyle } from 'app/platform/statusBar';
import { SystemBars } from 'app/platform/systemBars';
import { openTestDoor } from 'app/platform/testDoor';
import { ToastHost } from 'app/platform/toast';
import { FeatureFlags } from 'app/services/featureFlags';
import { LanguageProvider } from 'app/services/language/LanguageProvider';
import { NavigationService } from 'app/services/navigation/navigationService';
import { PersistenceGate } from 'app/state/persistence/PersistenceGate';
import { configureStore } from 'app/store';
import { IntlService } from 'app/utils/intlService';
import { Theming } from 'app/utils/theming';

loadTypefaces();

// Made when the app is first shown, and kept when the system builds its window anew. The export has the
// app start over when a developer changes what the store is made of: a second one would work beside it.
export const { store, persistor } = configureStore();
openTestDoor('store', store);
openTestDoor('navigation', NavigationService);

const { setTopLevelNavigator } = NavigationService;

const AFTER_START = 2000;

export function App() {
  useEffect(() => {
    setStatusBarStyle('light-content');
    setStatusBarBackground(Theming.color.blue[500]);
    // Slow the first time: better now, when the first screen is there, than when something is pressed.
    const timer = setTimeout(() => IntlService.getIntl().formatNumber(0), AFTER_START);
    return () => clearTimeout(timer);
  }, []);

  return (
    <GestureRoot style={styles.app}>
      <SystemBars>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <StoreProvider store={store}>
            <PersistenceGate
              persistor={persistor}
              loading={<StoreLoadingView />}
              elsewhere={
                <LanguageProvider loading={<StoreLoadingView />}>
                  <OpenElsewhere />
                </LanguageProvider>
              }
              outdated={
                <LanguageProvider loading={<StoreLoadingView />}>
                  <OutdatedApp />
                </LanguageProvider>
              }
            >
              <CrashGuard>
                <LanguageProvider loading={<StoreLoadingView />}>
                  <FeatureFlags.Provider>
                    <StartupHandler>
                      <BehindSheets>
                        <ConnectivityIndicator>
                          <RootNavigator ref={setTopLevelNavigator} />
                        </ConnectivityIndicator>
                      </BehindSheets>
                      <BottomSheetHost />
                      <WaitingOverlay />
                      <PhotoEditor />
                      <ToastHost />
                    </StartupHandler>
                  </FeatureFlags.Provider>
                </LanguageProvider>
              </CrashGuard>
            </PersistenceGate>
          </StoreProvider>
        </SafeAreaProvider>
      </SystemBars>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
