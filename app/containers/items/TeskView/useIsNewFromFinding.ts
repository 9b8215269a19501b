import { useEffect, useState } from 'react';

import type { Navigation } from 'app/services/navigation/types';

/** A view that shows another item later on still has the parameters of the first. */
const used = new WeakSet<object>();

/** Whether the item was just made from a finding, so that its owner is greeted. */
export function useIsNewFromFinding({
  state: { params },
}: Navigation<'TeskView' | 'QuickActionView'>): boolean {
  const [isNew] = useState(() => params?.isNewFromFinding === true && !used.has(params));
  useEffect(() => {
    if (params) used.add(params);
  }, [params]);
  return isNew;
}
