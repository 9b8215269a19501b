/// <reference types="expo/types/metro-require" />
import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { Middleware } from 'redux';
import { withExtraArgument } from 'redux-thunk';

import { BottomSheetHost } from 'app/components/BottomSheetMenu/BottomSheetHost';
import { Modules, Utils } from 'app/hubs';
import { useFontsReady } from 'app/platform/fonts';
import { GestureRoot } from 'app/platform/gestureRoot';
import { ToastHost } from 'app/platform/toast';
import { LanguageProvider } from 'app/services/language/LanguageProvider';
import { buildStore } from 'app/store';
import { Theming } from 'app/utils/theming';

import { enlargeTexts } from './enlargeTexts';

/** What a `<Name>.gallery.tsx` exports: its examples by the name of the state that they show. */
type Examples = Record<string, ReactElement>;

const files = require.context('../../app', true, /\.gallery\.tsx$/);
const wishes = new URLSearchParams(window.location.search);

// No workflow runs: nothing looks for a back end, and nothing is saved.
const locale = wishes.get('language') ?? 'en';
const store = buildStore({ language: { locale, isRTL: false } }, [
  withExtraArgument({ Utils, Modules }) as Middleware,
]);

enlargeTexts(Number(wishes.get('text') ?? 1));

/** Stands in the app's place: every component and picture in its states, on one page. */
export function App() {
  if (!useFontsReady()) return null;
  return (
    <GestureRoot style={styles.fill}>
      <Provider store={store}>
        <LanguageProvider>
          <SafeAreaProvider>
            <ScrollView style={styles.page} testID="gallery">
              {files.keys().map((file) => (
                <Section key={file} file={file} />
              ))}
            </ScrollView>
            <BottomSheetHost />
            <ToastHost />
          </SafeAreaProvider>
        </LanguageProvider>
      </Provider>
    </GestureRoot>
  );
}

function Section({ file }: { file: string }) {
  const name = /([^/]+)\.gallery\.tsx$/.exec(file)![1]!;
  const wanted = wishes.getAll('show');
  if (wanted.length > 0 && !wanted.includes(name)) return null;
  const { gallery } = files<{ gallery: Examples }>(file);
  return (
    <>
      <Text style={styles.name}>{name}</Text>
      {Object.entries(gallery).map(([state, example]) => (
        <View key={state} testID={`${name}: ${state}`}>
          <Text style={styles.state}>{state}</Text>
          <View style={styles.example}>{example}</View>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { backgroundColor: Theming.color.ui[200] },
  name: { padding: 16, paddingBottom: 0, fontFamily: 'Inter-Bold', fontSize: 20 },
  state: { padding: 16, paddingBottom: 4, fontFamily: 'Inter-Regular', fontSize: 12 },
  example: { backgroundColor: Theming.color.white },
});
