import { currentChallengeSelector } from 'app/data/challenges/selectors';
import { createSearchSelector, newestFirst, type Read } from 'app/data/framework';
import { storedEntry } from 'app/data/streamItems/entity';
import type { StreamItem } from 'app/data/streamItems/types';
import { isSyncPending } from 'app/queue/selectors';
import { challengeIdSelector } from 'app/state/appState/selectors';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

const tesksOf = createSearchSelector(
  storedEntry,
  ({ challengeId }, challenge: Id) => challengeId === challenge,
  newestFirst,
);

const NONE: Read<StreamItem>[] = [];

/** Whoever stored them. Without a count they may be there all the same. */
export const challengeTesks = (state: RootState) =>
  currentChallengeSelector(state).tesksCount === 0
    ? NONE
    : tesksOf(state, challengeIdSelector(state));

export const hasUnsentTesks = (state: RootState): boolean =>
  tesksOf(state, challengeIdSelector(state)).some(({ id }) => isSyncPending(state, id));
