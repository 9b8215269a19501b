import 'app/platform/polyfill';
import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';

import { startCrashReports } from 'app/platform/crashReports';
import { finishSignInWindow } from 'app/platform/signIn/signInWindow';
import { AppConfig } from 'app/utils/config';

LogBox.ignoreLogs(['Setting a timer', 'Require cycle: node_modules']);

// First of all: the address of a sign-in window holds a token, and a crash reporter notes the address.
const isWayBack = finishSignInWindow(async (close) => {
  const { tellWindowIsLeft } = await import('app/services/leftSignInWindow');
  await tellWindowIsLeft(close);
});

if (!isWayBack) {
  if (AppConfig.buildType !== 'local') {
    startCrashReports({
      apiKey: AppConfig.bugsnagApiKey,
      appVersion: AppConfig.currentVersion,
      releaseStage: AppConfig.buildType,
    });
  }
  // Loaded only now: loading the app makes its store, whose failures must be reported too.
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  registerRootComponent((require('app/App') as typeof import('app/App')).App);
}
