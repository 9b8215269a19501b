import { useIntl } from 'react-intl';

import { messages } from './messages';

/** The first name and how many more there are; nothing for none. */
export function useSummary() {
  const { formatMessage } = useIntl();
  return ([attributeName, ...others]: string[]): string =>
    attributeName === undefined
      ? ''
      : formatMessage(messages.attributesCounter, {
          attributeName,
          attributesCount: others.length + 1,
          attributesCountMinusOne: others.length,
        });
}
