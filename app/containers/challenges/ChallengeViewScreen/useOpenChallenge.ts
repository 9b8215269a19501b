import { useState } from 'react';

import { currentChallengeSelector } from 'app/data/challenges/selectors';
import { useShallowEqualSelector } from 'app/state/hooks';

/** The challenge that is shown, as it was last when it is no longer stored. */
export function useOpenChallenge() {
  const stored = useShallowEqualSelector(currentChallengeSelector);
  const isStored = Boolean(stored.id);
  const [challenge, keep] = useState(stored);
  if (isStored && stored !== challenge) keep(stored);
  return { challenge, isStored };
}
