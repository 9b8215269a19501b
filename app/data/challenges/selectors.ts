import { createSelector } from 'reselect';
import {
  createByIdSelector,
  createListSelector,
  KEEP_SAME_LIST,
  type Read,
  type Stored,
  tableOf,
} from 'app/data/framework';
import { challengeIdSelector } from 'app/state/appState/selectors';
import type { RootState } from 'app/state/store';
import { thisMinute } from 'app/utils/dates';
import type { Id } from 'app/utils/types';
import { entity } from './entity';
import type { Challenge } from './types';

export const challengesSelector = tableOf('challenges');

export const normalizedChallengeByIdFactory =
  () =>
  (state: RootState, id: Id): Stored<Challenge> | undefined =>
    challengesSelector(state)[id];

const challengeById = createByIdSelector(entity);

export const challengeListSelector = createListSelector(entity);

/** The challenges that are running, brought up to date each minute. */
export const activeChallengeListSelector = createSelector(
  [challengeListSelector, thisMinute],
  (challenges) => {
    const now = Date.now();
    return challenges.filter(
      ({ startAt, endAt }) => Date.parse(startAt) < now && now < Date.parse(endAt),
    );
  },
  KEEP_SAME_LIST,
);

const NOTHING = Object.freeze({});

/** A copy that its reader may change; an empty record when no challenge is shown. */
export const normalizedCurrentChallengeSelector = createSelector(
  (state: RootState) => challengesSelector(state)[challengeIdSelector(state)],
  (challenge): Partial<Stored<Challenge>> =>
    challenge ? (JSON.parse(JSON.stringify(challenge)) as Stored<Challenge>) : NOTHING,
);

const SHOWN = [
  'categories',
  'tesksCount',
  'name',
  'KPIs',
  'photo',
  'startAt',
  'endAt',
  'description',
  'rewardsText',
  'account',
  'objectives',
  'results',
  'sites',
  'countries',
  'businessUnit',
  'siteAttributes',
] as const;

export type CurrentChallenge = Pick<Read<Challenge>, 'id' | (typeof SHOWN)[number]> & {
  imageURL?: string;
};

/** What the challenge view shows; an empty record when there is no such challenge. */
export const currentChallengeSelector = createSelector(
  (state: RootState) => challengeById(state, challengeIdSelector(state)),
  (challenge): Partial<CurrentChallenge> => {
    if (!challenge) return NOTHING;
    const shown = SHOWN.filter((field) => field in challenge).map((field) => [
      field,
      challenge[field],
    ]);
    return {
      ...(Object.fromEntries(shown) as Partial<CurrentChallenge>),
      id: challenge._id,
      imageURL: challenge.photo?.localMediumPath,
      categories: [...new Set(challenge.categories)],
    };
  },
);
