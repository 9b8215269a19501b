import { createIntl, ReactIntlErrorCode, type IntlShape } from 'react-intl';

import type { MessageDescriptor, Messages } from './messages';
import { Reporter } from './reporter';

/** Makes the one formatter of a language. */
export function createFormatter(locale: string, messages: Messages = {}): IntlShape {
  const intl = createIntl({
    locale,
    messages: messages as IntlShape['messages'],
    defaultLocale: 'en',
    onError(error) {
      // A text that a language lacks shows in English, and so does a language without a catalog.
      const isGap =
        error.code === ReactIntlErrorCode.MISSING_TRANSLATION ||
        error.code === ReactIntlErrorCode.MISSING_DATA;
      if (!isGap) Reporter.warn(error);
    },
  });

  // Most texts hold no values. The library would write out and look up each one at every drawing.
  const formatMessage = (message: MessageDescriptor, values?: Parameters<typeof format>[1]) => {
    const text = messages[message.id] || message.defaultMessage;
    return typeof text === 'string' ? text : format(message, values);
  };
  const format = intl.formatMessage;
  return { ...intl, formatMessage: formatMessage as typeof format };
}
