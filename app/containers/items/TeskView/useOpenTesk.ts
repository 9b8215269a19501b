import { useEffect, useEffectEvent, useState } from 'react';

import type { TeskKind } from 'app/data/teskKinds';
import { entityLocalId, presentId } from 'app/queue/selectors';
import type { FocusEvent } from 'app/services/navigation/types';
import { useIsFocused } from 'app/services/navigation/useIsFocused';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useShallowEqualSelector } from 'app/state/hooks';
import { getStore, type RootState } from 'app/state/store';

/**
 * A key for what shows the open item: the key stays the same when an item made here gets its id from the
 * back end, and changes with another item. A screen above may open another item: coming back from there
 * makes this item the active one again.
 */
export function useOpenTesk(kind: TeskKind) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const open = useShallowEqualSelector((state: RootState) =>
    entityLocalId(state, kind.activeId(state)),
  );
  // A deleted item is no longer open, while its view still slides away.
  const [shown, show] = useState(open);
  if (open && open !== shown && (isFocused || !shown)) show(open);

  const reopen = useEffectEvent(({ action }: FocusEvent) => {
    if (!shown || !action || action.type === 'navigate') return;
    const { dispatch, getState } = getStore();
    const id = presentId(getState(), shown);
    if (kind.activeId(getState()) !== id) dispatch(kind.setActive(id));
  });
  useEffect(() => {
    const listeners = (['willFocus', 'willReturn'] as const).map((name) =>
      navigation.addListener(name, (event) => reopen(event)),
    );
    return () => listeners.forEach((listener) => listener.remove());
  }, [navigation]);

  return shown;
}
