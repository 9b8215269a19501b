import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { Middleware } from 'redux';
import { withExtraArgument } from 'redux-thunk';

import { BottomSheetHost } from 'app/components/BottomSheetMenu/BottomSheetHost';
import { Modules, Utils } from 'app/hubs';
import { loadTypefaces, typeface } from 'app/platform/fonts';
import { GestureRoot } from 'app/platform/gestureRoot';
import { ToastHost } from 'app/platform/toast';
import { LanguageProvider } from 'app/services/language/LanguageProvider';
import { buildStore } from 'app/store';
import { Theming } from 'app/utils/theming';

import { enlargeTexts } from './enlargeTexts';
import { examples } from './examples';

const wishes = new URLSearchParams(window.location.search);

// No workflow runs: nothing looks for a back end, and nothing is saved.
const locale = wishes.get('language') ?? 'en';
const store = buildStore({ language: { locale, isRTL: false } }, [
  withExtraArgument({ Utils, Modules }) as Middleware,
]);

const wanted = wishes.getAll('show').filter(Boolean);
const shown = examples.filter(({ name }) => wanted.length === 0 || wanted.includes(name));

loadTypefaces();
enlargeTexts(Number(wishes.get('text') ?? 1));

/** Stands in the app's place: every component and picture in its states, on one page. */
export function App() {
  return (
    <GestureRoot style={styles.fill}>
      <Provider store={store}>
        <LanguageProvider>
          <SafeAreaProvider>
            <ScrollView style={styles.page} testID="gallery">
              {shown.map((component) => (
                <Section key={component.name} {...component} />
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

function Section({ name, folder, load }: (typeof examples)[number]) {
  return (
    <>
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.folder}>{folder}</Text>
      {Object.entries(load()).map(([state, example]) => (
        <View key={state} testID={`${name}: ${state}`}>
          <Text style={styles.state}>{state}</Text>
          <View style={styles.example}>{example}</View>
        </View>
      ))}
    </>
  );
}

const { ui, white } = Theming.color;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { backgroundColor: ui[200] },
  name: { padding: 16, paddingBottom: 0, ...typeface('Inter-Bold'), fontSize: 20 },
  folder: { paddingHorizontal: 16, ...typeface('Inter-Regular'), fontSize: 12, color: ui[600] },
  state: { padding: 16, paddingBottom: 6, ...typeface('Inter-SemiBold'), fontSize: 12 },
  example: { backgroundColor: white },
});
