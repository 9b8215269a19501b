// Notifications: what somebody does is told to the others whom it concerns, never to the one who acts.
import type { Notification } from 'app/data/notifications/types';
import type { Id } from 'app/utils/types';
import type { ChallengeRecord, Item } from './database';
import { newId, now } from './ids';
import type { View } from './view';

interface News {
  type: string;
  message: string; // made with `message`
  about?: Pick<Notification, 'entities' | 'metadata'>;
}

export function notify({ db, caller }: View, people: (Id | null)[], news: News): void {
  // News without `about` still gets an empty list of entities and empty metadata.
  const { type, message: text, about = { entities: [], metadata: {} } } = news;
  // The set tells a person in two roles only once, and empty places such as a missing coach are
  // skipped. With caller 1, the people 1, null, 2 and 2 lead to one notification, for 2.
  for (const account of new Set(people)) {
    if (!account || account === caller.id) continue;
    db.notifications.add({
      id: newId(),
      organization: caller.organization,
      account,
      type,
      message: text,
      ...about,
      read: false,
      createdAt: now(),
    });
  }
}

/**
 * The two kinds differ in their metadata: an idea stands under `tesk` with its id in both
 * spellings, a quick action has `id` alone.
 */
export function aboutItem({ type, id }: Item): Pick<Notification, 'entities' | 'metadata'> {
  return {
    entities: [{ type, id }],
    metadata: type === 'quickAction' ? { quickAction: { id } } : { tesk: { _id: id, id } },
  };
}

export const aboutChallenge = ({
  id,
}: ChallengeRecord): Pick<Notification, 'entities' | 'metadata'> => ({
  entities: [{ type: 'challenge', id }],
  metadata: { challenge: { _id: id, id } },
});

const REFERENCES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/** A notification text; the values put into it are escaped. */
export const message = (parts: TemplateStringsArray, ...values: string[]): string =>
  String.raw({ raw: parts }, ...values.map(escapeText));

/**
 * One pass over the text, so the `&` of a new reference is not escaped again: `A & <B>` becomes `A
 * &amp; &lt;B&gt;`.
 */
export const escapeText = (text: string): string =>
  text.replace(/[&<>"']/g, (sign) => REFERENCES[sign] ?? sign);

/**
 * Trimming covers a missing half of the name; the email is used only if both are empty.
 */
export const nameOf = ({
  displayname,
  familyname,
  email,
}: Record<'displayname' | 'familyname' | 'email', string>): string =>
  `${displayname} ${familyname}`.trim() || email;
