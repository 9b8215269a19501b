import { fetchList } from 'app/data/challenges/actions';
import { FETCH_CHALLENGES_LIST_REMOTE } from 'app/data/challenges/constants';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';

import { ExplorerList } from '../ExplorerList';
import { ExplorerChallengeCard } from './ExplorerChallengeCard';
import { filteredChallenges } from './selectors';

/** The challenges of the user's site, and whatever others are known here. */
export function ChallengesTab({ searchTerm }: { searchTerm: string }) {
  const fetchChallenges = useActions(fetchList);
  const challenges = useShallowEqualSelector((state) => filteredChallenges(state, searchTerm));

  return (
    <ExplorerList
      data={challenges}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item }) => <ExplorerChallengeCard id={item._id} />}
      isNarrowed={searchTerm !== ''}
      requestId={FETCH_CHALLENGES_LIST_REMOTE}
      scope={searchTerm}
      hasOwnOrder={searchTerm.trim() !== ''}
      ask={({ from, isRefresh, onSuccess }) =>
        fetchChallenges({
          terms: searchTerm,
          resetCache: isRefresh && searchTerm === '',
          lastChallengeIndex: from,
          onSuccess,
        })
      }
    />
  );
}
