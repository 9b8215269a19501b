/*
 * Lists challenges from the store and asks the back end for more by page. The search term goes two
 * ways: it narrows what is known here at once, and it is sent along with each request. The rows
 * come from the selector, not from the request's own answer.
 */
import { fetchList } from 'app/data/challenges/actions';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';

import { ExplorerList } from '../ExplorerList';
import { usePages } from '../usePages';
import { ExplorerChallengeCard } from './ExplorerChallengeCard';
import { filteredChallenges, isLoadingChallenges } from './selectors';

/** The challenges of the user's site, and whatever others are known here. */
export function ChallengesTab({ searchTerm }: { searchTerm: string }) {
  const fetchChallenges = useActions(fetchList);
  const challenges = useShallowEqualSelector((state) => filteredChallenges(state, searchTerm));
  const isLoading = useShallowEqualSelector(isLoadingChallenges);

  const pages = usePages({
    scope: searchTerm,
    rows: challenges.length,
    // The cache is reset only by a refresh without a search term; refreshing a search leaves it
    // alone.
    ask: ({ from, isRefresh, onSuccess }) =>
      fetchChallenges({
        terms: searchTerm,
        resetCache: isRefresh && searchTerm === '',
        lastChallengeIndex: from,
        onSuccess,
      }),
  });

  return (
    <ExplorerList
      data={challenges}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item }) => <ExplorerChallengeCard id={item._id} />}
      searchTerm={searchTerm}
      isLoading={isLoading}
      pages={pages}
    />
  );
}
