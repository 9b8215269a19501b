import { createSelector } from 'reselect';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import { activeChallengeListSelector as activeChallenges } from 'app/data/challenges/selectors';
import { idOf } from 'app/data/framework';
import type { RootState } from 'app/state/store';

/** The running challenges of the user's site, the newest first. */
export const activeChallengeListSelector = createSelector(
  [activeChallenges, (state: RootState) => idOf(currentAccountSelector(state).site)],
  (challenges, site) =>
    challenges
      .filter(({ sites }) => site && sites.some((one) => idOf(one) === site))
      .map(({ _id, name, photo, createdAt, endAt }) => ({
        id: _id,
        name,
        imageURL: photo?.localMediumPath ?? '',
        createdAt,
        endAt,
      }))
      .sort((a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt)),
);
