import { useState } from 'react';

import type { TeskKind } from 'app/data/teskKinds';
import { entityLocalId } from 'app/queue/selectors';
import { useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';

/**
 * A key for what shows the open item: it stays the same when an item made here gets its id from the
 * back end, and changes with another item.
 */
export function useOpenTesk(kind: TeskKind) {
  const open = useShallowEqualSelector((state: RootState) =>
    entityLocalId(state, kind.activeId(state)),
  );
  // A deleted item is no longer open, while its view still slides away.
  const [shown, show] = useState(open);
  if (open && open !== shown) show(open);
  return open || shown;
}
