import { ReactIntlErrorCode, type IntlConfig } from 'react-intl';

import type { Messages } from './messages';
import { Reporter } from './reporter';

/** One configuration for the formatter of the components and the one beside them. */
export function formatterSettings(locale: string, messages: Messages = {}): IntlConfig {
  return {
    locale,
    messages: messages as IntlConfig['messages'],
    defaultLocale: 'en',
    onError(error) {
      // A text that a language lacks shows in English, and so does a language without a catalog.
      const isGap =
        error.code === ReactIntlErrorCode.MISSING_TRANSLATION ||
        error.code === ReactIntlErrorCode.MISSING_DATA;
      if (!isGap) Reporter.warn(error);
    },
  };
}
