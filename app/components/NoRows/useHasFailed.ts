import { useState } from 'react';

import type { KnownList } from './listState';

/**
 * Whether a list could not be had, also while it is asked for once more: some do that by themselves every few
 * seconds, and nothing may flicker then.
 */
export function useHasFailed({ state, scope = '' }: Omit<KnownList, 'retry'>): boolean {
  const [failed, setFailed] = useState<string>();
  const now = state === 'asked' ? failed : state === 'failed' ? scope : undefined;
  if (now !== failed) setFailed(now);
  return now === scope;
}
