import { createSelector } from 'reselect';

import { currentChallengeSelector } from 'app/data/challenges/selectors';
import { KEEP_SAME_LIST, newestFirst, type Stored } from 'app/data/framework';
import { normalizedStreamItems } from 'app/data/streamItems/selectors';
import type { StreamItem } from 'app/data/streamItems/types';
import { unsyncedIds } from 'app/queue/selectors';
import { challengeIdSelector } from 'app/state/appState/selectors';
import type { RootState } from 'app/state/store';

const storedTesks = createSelector(
  [normalizedStreamItems, challengeIdSelector],
  (entries, challenge) =>
    Object.values(entries)
      .filter(({ challengeId }) => challengeId === challenge)
      .sort(newestFirst),
  KEEP_SAME_LIST,
);

const NONE: Stored<StreamItem>[] = [];

/** Whoever stored them. Without a count they may be there all the same. */
export const challengeTesks = (state: RootState) =>
  currentChallengeSelector(state).tesksCount === 0 ? NONE : storedTesks(state);

export const hasUnsentTesks = (state: RootState): boolean => {
  const [entries, challenge] = [normalizedStreamItems(state), challengeIdSelector(state)];
  return [...unsyncedIds(state)].some((id) => entries[id]?.challengeId === challenge);
};
