import type { IntlShape } from 'react-intl';

import type { MessageDescriptor } from './messages';

/** The back end may know more values than this app. "safety_walk" is a "Safety walk" then. */
export function labelOf(
  labels: Record<string, MessageDescriptor>,
  value: string,
  { formatMessage }: IntlShape,
): string {
  const label = Object.hasOwn(labels, value) && labels[value];
  if (label) return formatMessage(label);
  const words = value.replaceAll(/_+/g, ' ').trim();
  return words.charAt(0).toUpperCase() + words.slice(1);
}
