import { startCrashReports } from 'app/platform/crashReports';

jest.mock('app/platform/crashReports');
jest.mock('app/platform/polyfill', () => ({}));
jest.mock('expo', () => ({ registerRootComponent: jest.fn() }));
jest.mock('app/App', () => ({ App: () => null }));
jest.mock('app/utils/config', () => {
  const actual = jest.requireActual('app/utils/config');
  return { ...actual, AppConfig: { ...actual.AppConfig, buildType: 'production' } };
});

jest.useFakeTimers(); // nobody waits for the window's last words

const APP = 'https://app.example/';

it.each([
  ['ends before anything notes its address', true, [], `${APP}?state=1&code=secret`],
  ['that nobody waits for starts the app under an address without a token', false, [APP], APP],
])('a sign-in window %s', (_, isAwaited, noted, left) => {
  const location = { href: `${APP}?state=1&code=secret`, search: '?state=1&code=secret' };
  const seen: string[] = [];
  jest.mocked(startCrashReports).mockImplementation(() => void seen.push(location.href));
  globalThis.window = {
    location: { ...location, origin: APP.slice(0, -1) },
    opener: isAwaited ? { postMessage: jest.fn() } : null,
    history: {
      replaceState: (_state: unknown, _title: string, url: string) => (location.href = url),
    },
  } as never;
  jest.isolateModules(() => void jest.requireActual('../index'));
  expect([seen, location.href]).toEqual([noted, left]);
});
