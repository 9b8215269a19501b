import { isRightToLeft, languageSettings } from 'app/platform/device';

import type { changeLocale } from './actions';
import { CHANGE_LOCALE } from './constants';
import { firstSubtag } from './firstSubtag';
import type { LanguageState } from './types';

export const initialState = stateOf(deviceLanguage());

export function languageReducer(
  state: LanguageState = initialState,
  action: ReturnType<typeof changeLocale>,
): LanguageState {
  return action.type === CHANGE_LOCALE ? stateOf(action.payload.locale) : state;
}

function stateOf(locale: string): LanguageState {
  return { locale, isRTL: isRightToLeft(locale) };
}

function deviceLanguage(): string {
  const { systemIdentifier, appleLocale, appleLanguages } = languageSettings();
  return firstSubtag(systemIdentifier || appleLocale || appleLanguages?.[0] || 'en');
}
