import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { List } from 'app/components/List/List';
import { NobodyFound } from 'app/components/NobodyFound/NobodyFound';
import { useSearch } from 'app/components/NobodyFound/useSearch';
import { UserListItem } from 'app/components/UserListItem/UserListItem';
import { PeopleStrip } from 'app/containers/items/PeopleStrip/PeopleStrip';
import { isInactive } from 'app/data/accounts/isInactive';
import { wordsFor } from 'app/data/accounts/searchPeople';
import type { TeamCandidate } from 'app/data/teams/teamCandidates';
import { useActions } from 'app/state/hooks';
import { searchIn } from 'app/utils/searchFuzzily';
import type { Id } from 'app/utils/types';
import { useDebounced } from 'app/utils/useDebounced';

import { messages } from './messages';
import * as workflow from './workflow';

interface Props {
  people: TeamCandidate[];
  /** Those of the chosen who are known here. */
  chosen: TeamCandidate[];
  chosenIds: Id[];
  /** Looks for coaches only. */
  isForCoach?: boolean;
  /** Says how much each coach has to do already. */
  showsLoad?: boolean;
  notices: ReactNode;
  terms: string;
  onChangeTerms: (terms: string) => void;
  onPress: (id: Id) => void;
  onRemove: (id: Id) => void;
}

/** Who was chosen, a search, and whom else one may choose. */
export function PeopleTab({
  people,
  chosen,
  chosenIds,
  isForCoach = false,
  showsLoad = false,
  notices,
  terms,
  onChangeTerms,
  onPress,
  onRemove,
}: Props) {
  const { formatMessage } = useIntl();
  const searchAccounts = useActions(workflow.searchAccounts);
  const { search, found } = useSearch((text, onSuccess) =>
    searchAccounts({ terms: text, isCoach: isForCoach, onSuccess }),
  );
  const searchSoon = useDebounced(search);
  const offered = people.filter(candidateSearch.containing(terms));

  const loadOf = ({ currentLoad = 0, maxLoad = 0 }: TeamCandidate['loadBalance']) =>
    formatMessage(messages.coachLoadBalance, {
      currentLoad: Math.max(currentLoad, 0),
      maxLoad: Math.max(maxLoad, 0),
    });

  return (
    <View style={styles.tab}>
      <PeopleStrip
        people={chosen.map((person) => ({
          ...person,
          name: person.name || person.email,
          inactive: isInactive(person),
        }))}
        onRemove={onRemove}
        placeholder={formatMessage(messages.searchInputPlaceholder)}
        terms={terms}
        onChangeTerms={(text) => {
          onChangeTerms(text);
          searchSoon(text);
        }}
        inputTestID="addTeamSearchField"
      />
      {notices}
      <List
        data={offered}
        keyExtractor={({ id }) => id}
        extraData={chosenIds}
        bounces={false}
        automaticallyAdjustKeyboardInsets
        ListEmptyComponent={
          terms === '' ? null : <NobodyFound found={found(terms)} terms={terms} />
        }
        renderItem={({ item: person }) => (
          <UserListItem
            id={person.id}
            name={person.name}
            email={person.email}
            photo={person.photo}
            position={person.position}
            isCoach={person.isCoach}
            loadBalance={person.loadBalance}
            coachLoadBalanceText={showsLoad ? loadOf(person.loadBalance) : ''}
            disableCoachLoadBalance={!showsLoad}
            selected={chosenIds.includes(person.id)}
            inactive={isInactive(person)}
            onPress={onPress}
          />
        )}
      />
    </View>
  );
}

const candidateSearch = searchIn((person: TeamCandidate) => [...wordsFor(person), person.position]);

const styles = StyleSheet.create({ tab: { flex: 1 } });
