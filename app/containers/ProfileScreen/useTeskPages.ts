import { useEffect, useRef, useState } from 'react';

import { FILTERS, REQUEST_PARAMS, TESK_TYPES } from 'app/data/tesks/constants';
import { fetchTeskStream } from 'app/state/appState/actions';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isOnline } from 'app/state/network/selectors';
import type { Id } from 'app/utils/types';

const PAGE_SIZE = REQUEST_PARAMS.DEFAULT_LIMIT;
const PAUSE_MS = 300;

const firstPage = (owner: Id | undefined) => ({ owner, page: 1, lastCount: 0 });

/**
 * Asks for the Tesks that somebody owns, page by page, while online. The result is to be called when
 * the end of the list is near: it goes on once the last page has come, if that was full.
 */
export function useTeskPages(owner: Id | undefined): () => void {
  const fetchPage = useActions(fetchTeskStream);
  const online = useShallowEqualSelector(isOnline);
  const [pages, setPages] = useState(() => firstPage(owner));
  if (pages.owner !== owner) setPages(firstPage(owner));
  const { page } = pages;

  useEffect(() => {
    if (!online || !owner) return;
    fetchPage({
      tesksLocalFilters: { owner, type: TESK_TYPES.ALL, sites: FILTERS.ALL_SITES },
      lastTeskIndex: (page - 1) * PAGE_SIZE,
      onSuccess(reply) {
        // An answer about somebody shown before says nothing about this list.
        setPages((last) =>
          last.owner === owner && last.page === page
            ? { ...last, lastCount: reply?.totalResults ?? 0 }
            : last,
        );
      },
    });
  }, [fetchPage, online, owner, page]);

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const showMore = () =>
    setPages((last) =>
      online && last.lastCount >= PAGE_SIZE ? { ...last, page: last.page + 1, lastCount: 0 } : last,
    );
  return () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(showMore, PAUSE_MS);
  };
}
