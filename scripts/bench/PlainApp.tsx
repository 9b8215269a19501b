/*
 * Sets up a small app that wraps one screen in the providers of its libraries: store,
 * translations, safe area and navigation. The store, the saga middleware, `intl` and the stack are
 * made once, when the module loads, and `App` uses them when it renders.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { FlashList } from '@shopify/flash-list';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';
import { createIntl, RawIntlProvider } from 'react-intl';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';

const saga = createSagaMiddleware();
/**
 * The reducer gives its state back as it is, so no action changes anything.
 */
const store = createStore((state = {}) => state, applyMiddleware(saga));
const intl = createIntl({ locale: 'en' });
const Stack = createStackNavigator();

// Has to follow `createStore`: the middleware can't run a saga before it is applied to a store.
saga.run(function* nothing() {});

/** Large libraries that lie in the app's first script, too, but don't run at its start. */
export const held = () => [FlashList, Ionicons, MaterialCommunityIcons, MaterialIcons];

/** What `start.bench.ts` compares the app with: the same libraries and one text. */
export const App = () => (
  <Provider store={store}>
    <RawIntlProvider value={intl}>
      <SafeAreaProvider>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="plain" component={Plain} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </RawIntlProvider>
  </Provider>
);

/**
 * Can stand below `App`, because `App` reads it when it renders and not when the module loads.
 */
const Plain = () => (
  <>
    <Svg width={10} height={10}>
      <Path d="M0 0h10v10z" />
    </Svg>
    <Text>Plain</Text>
  </>
);
