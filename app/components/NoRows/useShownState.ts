import { useEffect, useState } from 'react';

import { noteEmptyList } from 'app/state/appState/actions';
import { emptyLists } from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';

import type { KnownList, ListState } from './listState';

/**
 * What a list without rows says of itself. It stays said while the list is asked for once more: some do that by
 * themselves every few seconds, and nothing may flicker then. Offline holds what the back end has said last, also
 * in a later life of the app.
 */
export function useShownState({ state, name, scope = '' }: Omit<KnownList, 'retry'>): ListState {
  const id = name && `${name} ${scope}`;
  const { offline, isNoted } = useShallowEqualSelector({
    offline: isOffline,
    isNoted: (root) => id !== undefined && emptyLists(root).includes(id),
  });
  const note = useActions(noteEmptyList);
  useEffect(() => {
    if (id && state === 'answered' && !isNoted) note(id);
  }, [id, isNoted, note, state]);

  const [said, say] = useState({ state, scope });
  const present = offline && isNoted ? 'answered' : state;
  const isRepeated = present === 'asked' && said.scope === scope;
  const shown = isRepeated ? said.state : present;
  if (shown !== said.state || scope !== said.scope) say({ state: shown, scope });
  return shown;
}
