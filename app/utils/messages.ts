import type { MessageFormatElement } from '@formatjs/icu-messageformat-parser';

/** A text in the message syntax. The build turns one that holds values into its parsed tree. */
export type MessageText = string | MessageFormatElement[];

/** Texts by their id; an empty one shows in English. */
export type Messages = Record<string, MessageText>;

export interface MessageDescriptor {
  id: string;
  defaultMessage: MessageText;
}

/** A text whose id doesn't end in the key under which the code reaches it. */
interface RenamedText {
  id: string;
  text: MessageText;
}

/**
 * Descriptors for the texts of one screen, component or workflow. An id is the scope, a dot and the
 * key, or what `{ id, text }` names in place of the key.
 * The texts must be written out in the call: the build parses them there.
 */
export function messageScope<Key extends string>(
  scope: string,
  texts: Record<Key, MessageText | RenamedText>,
): Record<Key, MessageDescriptor> {
  const entries = Object.entries<MessageText | RenamedText>(texts).map(([key, entry]) => [
    key,
    typeof entry === 'string' || Array.isArray(entry)
      ? { id: `${scope}.${key}`, defaultMessage: entry }
      : { id: `${scope}.${entry.id}`, defaultMessage: entry.text },
  ]);
  return Object.fromEntries(entries);
}

/** The texts of one language. They must be written out in the call, too. */
export function messageCatalog(texts: Messages): Messages {
  return texts;
}
