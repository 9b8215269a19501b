import { CHANGE_LOCALE } from './constants';

export const changeLocale = (locale: string) => ({ type: CHANGE_LOCALE, payload: { locale } });
