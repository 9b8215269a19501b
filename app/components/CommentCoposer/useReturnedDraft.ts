import { useEffect, useEffectEvent } from 'react';

import { accountsSelector } from 'app/data/accounts/selectors';
import type { CommentDraft } from 'app/data/comments/actions';
import { draftTaken, returnedDraft } from 'app/data/comments/outbox';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { getStore } from 'app/state/store';
import { getUserFullName } from 'app/utils/getUserFullName';
import type { Id } from 'app/utils/types';

import { textOf, type MentionText } from './mentionText';

/** Gives back what the back end has refused of one's comments on an item, as soon as there is room. */
export function useReturnedDraft(
  commentable: Id,
  value: MentionText,
  write: (text: MentionText) => void,
): void {
  const returned = useShallowEqualSelector((state) => returnedDraft(state, commentable));
  const take = useActions(draftTaken);
  const hasRoom = value.text === '';

  const takeBack = useEffectEvent((draft: CommentDraft) => {
    const accounts = accountsSelector(getStore().getState());
    write(textOf(draft, (id) => getUserFullName(accounts[id])));
    take(draft);
  });
  useEffect(() => {
    if (returned && hasRoom) takeBack(returned);
  }, [returned, hasRoom]);
}
