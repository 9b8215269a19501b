import type { IntlShape } from 'react-intl';

import { createFormatter } from './createFormatter';
import type { Messages } from './messages';

let current: IntlShape | undefined;

/**
 * The formatter for code outside the component tree. Ask for it each time a text is needed: it
 * changes with the language. Before the app has chosen a language it speaks English.
 */
export const IntlService = {
  init(settings: { locale: string; messages?: Messages }): void {
    current = createFormatter(settings.locale, settings.messages);
  },
  getIntl(): IntlShape {
    current ??= createFormatter('en');
    return current;
  },
};
