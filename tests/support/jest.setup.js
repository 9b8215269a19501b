jest.mock('react-native-safe-area-context', () => {
  const { default: played } = require('react-native-safe-area-context/jest/mock');
  const { insets, ...metrics } = played.initialWindowMetrics;
  // A phone with a notch.
  return { ...played, initialWindowMetrics: { ...metrics, insets: { ...insets, top: 44 } } };
});
jest.mock('@gorhom/bottom-sheet', () => require('./bottomSheet'));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('@intercom/intercom-react-native', () => ({
  __esModule: true,
  default: { initialize: jest.fn(), presentSpace: jest.fn() },
  Space: { home: 'HOME' },
}));
jest.mock('expo-crypto/build/ExpoCrypto', () => require('expo-crypto/build/ExpoCrypto.web'));
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () =>
  require('expo-crypto/build/aes/ExpoCryptoAES.web'),
);
jest.mock('expo-secure-store', () => {
  const kept = new Map();
  return {
    getItemAsync: async (key) => kept.get(key) ?? null,
    setItemAsync: async (key, value) => void kept.set(key, value),
    deleteItemAsync: async (key) => void kept.delete(key),
  };
});
// Whoever uses the phone lets the app follow what they do.
jest.mock('expo-tracking-transparency/build/ExpoTrackingTransparency', () => {
  const ask = async () => ({ status: 'granted' });
  return { __esModule: true, default: { getPermissionsAsync: ask, requestPermissionsAsync: ask } };
});
jest.mock('react-native/Libraries/Settings/NativeSettingsManager', () => ({
  __esModule: true,
  default: {
    getConstants: () => ({ settings: { AppleLocale: 'en_US', AppleLanguages: ['en-US'] } }),
    setValues: () => {},
    deleteValues: () => {},
  },
}));
// Icons are drawn at once, as they are on a phone whose fonts have loaded.
jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));
// It takes a test for an app that lacks push notifications, and says so in every log.
jest.mock('expo-notifications/build/warnOfExpoGoPushUsage', () => ({
  warnOfExpoGoPushUsage: () => {},
}));
// Each shows at once: nobody sees the last one leave the screen.
jest.mock('app/platform/modal', () => ({ Modal: require('react-native').Modal }));
// Nothing is left on a disk.
jest.mock('app/platform/files', () => require('./memoryFiles'));
