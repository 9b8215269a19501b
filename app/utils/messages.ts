export interface MessageDescriptor {
  id: string;
  defaultMessage: string;
}

/** Descriptors for the texts of one screen, component or workflow; the ids are the scope, a dot and the key. */
export function messageScope<Key extends string>(
  scope: string,
  texts: Record<Key, string>,
): Record<Key, MessageDescriptor> {
  const entries = Object.entries<string>(texts).map(([key, defaultMessage]) => [
    key,
    { id: `${scope}.${key}`, defaultMessage },
  ]);
  return Object.fromEntries(entries);
}
