import { useEffect, useEffectEvent } from 'react';

import { accountsSelector } from 'app/data/accounts/selectors';
import type { CommentDraft } from 'app/data/comments/actions';
import { draftCleared, draftLeft, returnedDraft } from 'app/data/comments/outbox';
import type { FocusEvent } from 'app/services/navigation/types';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { getStore } from 'app/state/store';
import { getUserFullName } from 'app/utils/getUserFullName';
import type { Id } from 'app/utils/types';

import { draftOf, textOf, type MentionText } from './mentionText';

/**
 * Gives back what the back end has refused of one's comments on an item, as soon as there is room, and
 * what somebody was writing when a tapped push message took them elsewhere.
 */
export function useReturnedDraft(
  commentable: Id,
  value: MentionText,
  write: (text: MentionText) => void,
): void {
  const navigation = useNavigation();
  const returned = useShallowEqualSelector((state) => returnedDraft(state, commentable));
  const actions = useActions({ draftCleared, draftLeft });
  const hasRoom = value.text === '';

  const keep = useEffectEvent(({ action }: FocusEvent) => {
    const isTakenAway = action?.type === 'reset' || action?.type === 'navigate';
    if (!isTakenAway || navigation.isOpen() || value.text.trim() === '') return;
    actions.draftLeft(draftOf(value), commentable);
  });
  useEffect(() => {
    const listener = navigation.addListener('didBlur', (event) => keep(event));
    return () => listener.remove();
  }, [navigation]);

  const takeBack = useEffectEvent((draft: CommentDraft) => {
    const accounts = accountsSelector(getStore().getState());
    write(textOf(draft, (id) => getUserFullName(accounts[id])));
    actions.draftCleared(draft);
  });
  useEffect(() => {
    if (returned && hasRoom) takeBack(returned);
  }, [returned, hasRoom]);
}
