import { createIntl, type IntlShape } from 'react-intl';

import { formatterSettings } from './formatterSettings';
import type { Messages } from './messages';

let current: IntlShape | undefined;

/**
 * The formatter for code outside the component tree. Ask for it each time a text is needed: it
 * changes with the language. Before the app has chosen a language it speaks English.
 */
export const IntlService = {
  init(settings: { locale: string; messages?: Messages }): void {
    current = createIntl(formatterSettings(settings.locale, settings.messages));
  },
  getIntl(): IntlShape {
    current ??= createIntl(formatterSettings('en'));
    return current;
  },
};
