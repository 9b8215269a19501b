import type { MessageFormatElement } from '@formatjs/icu-messageformat-parser';
import { ReactIntlErrorCode, type IntlConfig } from 'react-intl';

import { Reporter } from './reporter';

/** From message id to parsed text; an empty text is a gap. */
export type Messages = Record<string, MessageFormatElement[] | ''>;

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
