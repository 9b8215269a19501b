import type * as Device from './device';

function languageSettings(os: string, languageCode?: string, regionCode?: string | null) {
  let settings: ReturnType<typeof Device.languageSettings> | undefined;
  jest.isolateModules(() => {
    const { Platform } = jest.requireActual('react-native');
    const localization = jest.requireActual('expo-localization');
    jest.replaceProperty(Platform, 'OS', os);
    jest.spyOn(localization, 'getLocales').mockReturnValue([{ languageCode, regionCode }]);
    settings = jest.requireActual<typeof Device>('./device').languageSettings();
  });
  return settings;
}

it('reports the language in the form of each system', () => {
  expect(languageSettings('ios')).toEqual({ appleLocale: 'en_US', appleLanguages: ['en-US'] });
  expect(languageSettings('android', 'pt', 'BR')).toEqual({ systemIdentifier: 'pt_BR' });
  expect(languageSettings('android', 'zu', null)).toEqual({ systemIdentifier: 'zu' });
});

it.each([
  ['ar', true],
  ['he_IL', true],
  ['fa-IR', true],
  ['en', false],
  ['pt_BR', false],
  ['', false],
])('knows whether "%s" runs from right to left', (code, expected) => {
  expect(jest.requireActual<typeof Device>('./device').isRightToLeft(code)).toBe(expected);
});

it.each([
  ['ios', { top: 59 }, NaN, 59],
  ['ios', undefined, 54, 54],
  ['ios', undefined, NaN, 0],
  ['android', { top: 0 }, 24, 24],
  ['android', { top: 0 }, NaN, 0],
])('the status bar of %s with %j and %d is %d high', (os, insets, constant, expected) => {
  jest.isolateModules(() => {
    const { Platform } = jest.requireActual('react-native');
    const safeArea = jest.requireMock('react-native-safe-area-context');
    const { default: constants } = jest.requireActual('expo-constants');
    jest.replaceProperty(Platform, 'OS', os);
    jest.replaceProperty(safeArea, 'initialWindowMetrics', insets ? { insets } : null);
    jest.replaceProperty(constants, 'statusBarHeight', constant);
    expect(jest.requireActual<typeof Device>('./device').statusBarHeight).toBe(expected);
  });
});
