import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';

import { PhotoEditor } from 'app/components/PhotoEditor/PhotoEditor';
import { ConnectivityIndicator } from 'app/containers/ConnectivityIndicator/ConnectivityIndicator';
import { StartupHandler } from 'app/containers/StartupHandler/StartupHandler';
import { StoreLoadingView } from 'app/containers/StartupHandler/StoreLoadingView';
import { RootNavigator } from 'app/navigation/RootNavigator';
import { useFontsReady } from 'app/platform/fonts';
import { setStatusBarBackground, setStatusBarStyle } from 'app/platform/statusBar';
import { SystemBars } from 'app/platform/systemBars';
import { openTestDoor } from 'app/platform/testDoor';
import { ToastHost } from 'app/platform/toast';
import { FeatureFlags } from 'app/services/featureFlags';
import { LanguageProvider } from 'app/services/language/LanguageProvider';
import { NavigationService } from 'app/services/navigation/navigationService';
import { PersistenceGate } from 'app/state/persistence/PersistenceGate';
import { configureStore } from 'app/store';
import { Theming } from 'app/utils/theming';

// Made when the app is first shown, and kept when the system builds its window anew.
const { store, persistor } = configureStore();
openTestDoor('store', store);

const { setTopLevelNavigator } = NavigationService;

export function App() {
  const areFontsReady = useFontsReady();

  useEffect(() => {
    setStatusBarStyle('light-content');
    setStatusBarBackground(Theming.color.blue[500]);
  }, []);

  if (!areFontsReady) return <StoreLoadingView />;
  return (
    <GestureHandlerRootView style={styles.app}>
      <SystemBars>
        <StoreProvider store={store}>
          <PersistenceGate persistor={persistor} loading={<StoreLoadingView />}>
            <LanguageProvider>
              <FeatureFlags.Provider>
                <SafeAreaProvider>
                  <StartupHandler>
                    <BottomSheetModalProvider>
                      <ConnectivityIndicator>
                        <RootNavigator ref={setTopLevelNavigator} />
                      </ConnectivityIndicator>
                      <PhotoEditor />
                      <ToastHost />
                    </BottomSheetModalProvider>
                  </StartupHandler>
                </SafeAreaProvider>
              </FeatureFlags.Provider>
            </LanguageProvider>
          </PersistenceGate>
        </StoreProvider>
      </SystemBars>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
