import { useEffect, useEffectEvent } from 'react';

import { accountsSelector } from 'app/data/accounts/selectors';
import type { CommentDraft } from 'app/data/comments/actions';
import { draftCleared, refusedDraft } from 'app/data/comments/outbox';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { getStore } from 'app/state/store';
import { getUserFullName } from 'app/utils/getUserFullName';
import type { Id } from 'app/utils/types';

import { textOf, type MentionText } from './mentionText';

/** Gives back what the back end has refused of one's comments on an item, as soon as there is room. */
export function useReturnedDraft(
  commentable: Id,
  hasRoom: boolean,
  write: (text: MentionText) => void,
): void {
  const refused = useShallowEqualSelector((state) => refusedDraft(state, commentable));
  const clearDraft = useActions(draftCleared);

  const takeBack = useEffectEvent((draft: CommentDraft) => {
    const accounts = accountsSelector(getStore().getState());
    write(textOf(draft, (id) => getUserFullName(accounts[id])));
    clearDraft(draft);
  });
  useEffect(() => {
    if (refused && hasRoom) takeBack(refused);
  }, [refused, hasRoom]);
}
