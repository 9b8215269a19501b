import { IntlService } from './intlService';

/** The text with a capital first letter, which for an "i" depends on the language; the rest as it is. */
export const capitalized = (text: string): string =>
  text.charAt(0).toLocaleUpperCase(IntlService.getIntl().locale) + text.slice(1);
