import type { IntlShape } from 'react-intl';

import { languageTable } from './languageTable';
import type { MessageDescriptor } from './messages';
import { sharedMessages } from './sharedMessages';

const names: Record<string, MessageDescriptor | undefined> = sharedMessages.languages;

/** What the reader calls a language; its speakers' own word where the texts have none. */
export function languageName({ formatMessage }: Pick<IntlShape, 'formatMessage'>, code: string) {
  const name = names[code];
  return name ? formatMessage(name) : (languageTable['language-names'][code]?.[0] ?? code);
}
