import { idOf, idsOf } from 'app/data/framework';
import type { Id } from 'app/utils/types';

import type { Challenge, ChallengePayload } from './types';

/** A challenge as the back end takes it. */
export const payloadOf = (challenge: Challenge): Partial<ChallengePayload> => ({
  name: challenge.name,
  description: challenge.description,
  KPIs: challenge.KPIs,
  rewardsText: challenge.rewardsText,
  categories: challenge.categories,
  businessUnit: idOf(challenge.businessUnit),
  countries: idsOf(challenge.countries),
  sites: idsOf(challenge.sites),
  objectives: orNull(idsOf(challenge.objectives)),
  siteAttributes: orNull(idsOf(challenge.siteAttributes)),
  owner: idOf(challenge.account),
  startAt: challenge.startAt,
  endAt: challenge.endAt,
});

/** A list of objectives or tags without any. */
export const orNull = (ids: Id[]) => (ids.length > 0 ? ids : null);
