import { useEffect, useState } from 'react';

import type { CommentListItem } from 'app/data/comments/types';
import type { Id } from 'app/utils/types';

/** More than any screen holds, so that there is always something to scroll. */
const PAGE = 20;
/** What was said before the comment that is to be shown. */
const CONTEXT = 3;

/**
 * The end of a thread, which is what people come for: hundreds of comments take seconds to draw. Older
 * ones join as somebody reads up to them. Who comes for one comment sees that first; what was said
 * since follows bit by bit.
 */
export function useNewestComments(comments: CommentListItem[], highlightedId?: Id | null) {
  const [count, setCount] = useState(PAGE);
  const [since, setSince] = useState(PAGE);
  const highlighted = comments.findIndex(({ id }) => id === highlightedId);
  const isSought = highlighted >= 0;
  const needed = isSought ? comments.length - highlighted + CONTEXT : 0;
  const start = Math.max(0, comments.length - Math.max(count, needed));
  const end = isSought ? Math.min(highlighted + since, comments.length) : comments.length;

  const isBehind = end < comments.length;
  useEffect(() => {
    if (!isBehind) return undefined;
    const next = setTimeout(() => setSince(since + PAGE));
    return () => clearTimeout(next);
  }, [isBehind, since]);

  return {
    shown: comments.slice(start, end),
    showOlder: () => {
      if (start > 0) setCount(comments.length - start + PAGE);
    },
  };
}
