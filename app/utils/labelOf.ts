import type { IntlShape } from 'react-intl';

import type { MessageDescriptor } from './messages';

/** The back end may know more values than this app; such a one reads as it is called there. */
export function labelOf(
  labels: Record<string, MessageDescriptor>,
  value: string,
  { formatMessage }: IntlShape,
): string {
  const label = labels[value];
  return label ? formatMessage(label) : value;
}
