import type { ReactNode } from 'react';
import { createIntl, ReactIntlErrorCode, type FormatDateOptions, type IntlShape } from 'react-intl';

import { dayjs } from './dates';
import type { MessageDescriptor, Messages, MessageText } from './messages';
import { Reporter } from './reporter';

/**
 * Makes the one formatter of a language. Most texts hold no values and are shown as they are. Whatever
 * else is asked of it, the library's formatter does: it is made then, as a browser spends a tenth of
 * the app's start on its first number format.
 */
export function createFormatter(locale: string, messages: Messages = {}): IntlShape {
  const library = inTimeZone(() => createLibrary(locale, messages));

  const formatMessage = (message: MessageDescriptor, values?: Values) => {
    const text = messages[message.id] || message.defaultMessage;
    if (typeof text === 'string') return text;
    const shown: ReactNode = library().formatMessage(message, values);
    // The library gives up and shows the id when a value is missing in the English text too.
    if (shown !== message.id) return shown;
    return library().formatMessage(message, { ...blanksFor(message.defaultMessage), ...values });
  };
  return new Proxy({ formatMessage } as IntlShape, {
    get: (own, name: keyof IntlShape) => own[name] ?? library()[name],
  });
}

/** Makes a formatter on demand, and anew after a journey: each keeps the time zone in which it was made. */
function inTimeZone(make: () => IntlShape): () => IntlShape {
  let made: { offset: number; formatter: IntlShape } | undefined;
  return () => {
    const offset = new Date().getTimezoneOffset();
    if (made?.offset !== offset) made = { offset, formatter: make() };
    return made.formatter;
  };
}

function createLibrary(locale: string, messages: Messages): IntlShape {
  const library = createIntl(settings(locale, messages));
  if (Intl.DateTimeFormat.supportedLocalesOf(locale).length > 0) return library;
  // A browser that has no Zulu would write the month in its own language, or "M01".
  const english = createIntl(settings('en', {}));
  const formatDate = (date?: string | number | Date, options?: FormatDateOptions) => {
    const month = english.formatDate(date, { month: 'short' });
    return english.formatDate(date, options).replace(month, dayjs(date).format('MMM'));
  };
  return { ...library, formatDate };
}

/** A blank for everything that the text may ask for. Its words are among the names, and do no harm. */
function blanksFor(text: MessageText): Record<string, string> {
  if (typeof text === 'string') return {};
  return Object.assign(
    {},
    ...text.map((element) => ({
      ...('value' in element && { [element.value]: '' }),
      ...('options' in element &&
        blanksFor(Object.values(element.options).flatMap((option) => option.value))),
    })),
  );
}

type Values = Parameters<IntlShape['formatMessage']>[1];

const settings = (locale: string, messages: Messages): Parameters<typeof createIntl>[0] => ({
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
