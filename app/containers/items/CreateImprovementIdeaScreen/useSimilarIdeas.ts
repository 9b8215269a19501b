import { useEffect } from 'react';

import { fetchSimilarImprovementIdeas } from 'app/data/tesks/actions';
import { FETCH_SIMILAR_IMPROVEMENT_IDEAS } from 'app/data/tesks/constants';
import { setSimilarImprovementIdeas } from 'app/state/appState/actions';
import { similarImprovementIdeas } from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isAwaiting, isOffline } from 'app/state/network/selectors';
import { useDebounced } from 'app/utils/useDebounced';

const isLoadingSimilarImprovementIdeas = isAwaiting(FETCH_SIMILAR_IMPROVEMENT_IDEAS);

/** Looks, while a title is being written, for ideas that somebody has had before. */
export function useSimilarIdeas() {
  const actions = useActions({ fetchSimilarImprovementIdeas, setSimilarImprovementIdeas });
  const { ideas, isLoadingMatches, offline } = useShallowEqualSelector({
    ideas: similarImprovementIdeas,
    isLoadingMatches: isLoadingSimilarImprovementIdeas,
    offline: isOffline,
  });
  useEffect(() => void actions.setSimilarImprovementIdeas([]), [actions]);

  const searchLater = useDebounced((title: string) => {
    actions.setSimilarImprovementIdeas([]);
    actions.fetchSimilarImprovementIdeas(title);
  });
  return {
    totalMatches: ideas.length,
    isLoadingMatches,
    search: (title: string) => {
      if (!offline) searchLater(title);
    },
  };
}
