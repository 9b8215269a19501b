import type { Challenge } from 'app/data/challenges/types';
import { idOf, named, recordOf, type Read, type Related } from 'app/data/framework';
import type { QuickAction } from 'app/data/quickActions/types';
import { tagsOf } from 'app/data/siteAttributes/tags';
import type { Tesk } from 'app/data/teskKinds';
import type { Named, Priority } from 'app/services/navigation/editorParams';
import type { Id, Time } from 'app/utils/types';

/** What the About screens of both kinds show of an item. */
export interface TeskAboutModel {
  id: Id;
  name: string;
  attributes: Named[];
  location: { businessUnit?: Named; country?: Named; site?: Named };
  /** Nothing also for one that isn't stored here. */
  challenge: LinkedChallenge | null;
  priority?: Priority | null;
  dueDate: Date | null;
  createdAt: Time;
  /** Of an idea, for analytics. */
  teskState?: string;
}

export interface LinkedChallenge {
  id: Id;
  name: string;
  imageURL: string;
  startAt: Date;
  endAt: Date;
}

/** An idea has its place and tags on itself, a quick action in its `location`. */
export const aboutModel = (
  item: Tesk,
  place: Partial<Read<QuickAction>['location']>,
): TeskAboutModel => ({
  id: idOf(item),
  name: item.name,
  attributes: tagsOf(place.tags),
  location: {
    businessUnit: named(place.businessUnit),
    country: named(place.country),
    site: named(place.site),
  },
  challenge: linkedChallenge(item.challenge),
  priority: item.priority,
  dueDate: item.dueDate ? new Date(item.dueDate) : null,
  createdAt: item.createdAt,
});

function linkedChallenge(linked: Related<Challenge> | null): LinkedChallenge | null {
  const challenge = recordOf(linked);
  if (!challenge) return null;
  return {
    id: challenge._id,
    name: challenge.name,
    imageURL: challenge.photo?.localMediumPath ?? '',
    startAt: new Date(challenge.startAt),
    endAt: new Date(challenge.endAt),
  };
}
