import { useDeferredValue, useState } from 'react';

import type { CommentListItem } from 'app/data/comments/types';
import type { Id } from 'app/utils/types';

/** More than any screen holds, so that there is always something to scroll. */
const PAGE = 20;
/** What was said before the comment that is to be shown. */
const CONTEXT = 3;

const NONE: CommentListItem[] = [];

/**
 * The end of a thread, which is what people come for: hundreds of comments take seconds to draw. Older
 * ones join as somebody reads up to them.
 */
export function useNewestComments(comments: CommentListItem[], highlightedId?: Id | null) {
  const [count, setCount] = useState(PAGE);
  const highlighted = comments.findIndex(({ id }) => id === highlightedId);
  const needed = highlighted < 0 ? 0 : comments.length - highlighted + CONTEXT;
  const newest = comments.slice(-Math.max(count, needed));
  return {
    // The screen opens at once and draws them then.
    shown: useDeferredValue(newest, NONE),
    showOlder: () => {
      if (newest.length < comments.length) setCount(newest.length + PAGE);
    },
  };
}
