import { startCrashReports } from 'app/platform/crashReports';

jest.mock('app/platform/crashReports');
jest.mock('app/platform/polyfill', () => ({}));
jest.mock('expo', () => ({ registerRootComponent: jest.fn() }));
jest.mock('app/App', () => ({ App: () => null }));
jest.mock('app/utils/config', () => {
  const actual = jest.requireActual('app/utils/config');
  return { ...actual, AppConfig: { ...actual.AppConfig, buildType: 'production' } };
});

const APP = 'https://app.example/';

it.each([
  ['a sign-in window notes no address, and keeps no token in its own', '?state=1&code=secret', []],
  ['any other window has its crashes reported', '', [APP]],
])('%s', (_, search, noted) => {
  const location = { href: `${APP}${search}`, search, hash: '', origin: APP.slice(0, -1) };
  const seen: string[] = [];
  jest.mocked(startCrashReports).mockImplementation(() => void seen.push(location.href));
  const replaceState = (_state: unknown, _title: string, url: string) => (location.href = url);
  globalThis.window = { location, history: { replaceState } } as never;
  const locks = { request: () => new Promise(() => {}) }; // nobody takes the answer
  Object.defineProperty(globalThis, 'navigator', { value: { locks }, configurable: true });
  jest.isolateModules(() => void jest.requireActual('../index'));
  expect([seen, location.href]).toEqual([noted, APP]);
});
