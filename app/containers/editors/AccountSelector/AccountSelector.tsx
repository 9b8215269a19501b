import { useEffect, useRef, useState, type Dispatch, type SetStateAction } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { InfoBanner } from 'app/components/InfoBanner/InfoBanner';
import { List } from 'app/components/List/List';
import { NobodyFound } from 'app/components/NobodyFound/NobodyFound';
import { useSearch } from 'app/components/NobodyFound/useSearch';
import { SearchBar } from 'app/components/SearchBar/SearchBar';
import { TopNotice } from 'app/components/TopNotice/TopNotice';
import { UserListItem } from 'app/components/UserListItem/UserListItem';
import { fetchList } from 'app/data/accounts/actions';
import { FILTERS } from 'app/data/accounts/constants';
import { isInactive } from 'app/data/accounts/isInactive';
import type { Account } from 'app/data/accounts/types';
import { idOf, recordsOf, type Read, type Related } from 'app/data/framework';
import { teamsSelector } from 'app/data/teams/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import { getUserFullName } from 'app/utils/getUserFullName';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';

import { ChosenAccounts } from './ChosenAccounts';
import { messages } from './messages';
import { Mode, type SelectorMode } from './mode';
import { filteredAccounts } from './selectors';

export type AccountSelection = Related<Account>[];

interface Props {
  /** Somebody whose record isn't stored here stays chosen and isn't shown. */
  selectedAccounts: AccountSelection;
  setSelectedAccounts: Dispatch<SetStateAction<AccountSelection>>;
  /** Whose people are offered while nothing is searched for. */
  teamId?: Id;
  /** Where people are searched for; without it at the signed-in person's site. */
  siteId?: Id;
  maxSelectedAccounts?: number;
  /** Those never offered. */
  blackListAccounts?: AccountSelection;
  limitReachedMessage?: string;
  mode?: SelectorMode;
}

const NOBODY: AccountSelection = [];
const LIMIT_MESSAGE_MS = 2000;

/** Chooses people for the screen around it, which keeps the selection. */
export function AccountSelector({
  selectedAccounts,
  setSelectedAccounts,
  teamId,
  siteId,
  maxSelectedAccounts = Infinity,
  blackListAccounts = NOBODY,
  limitReachedMessage,
  mode = Mode.MULTIPLE_ACCOUNTS_SELECTOR,
}: Props) {
  const { formatMessage } = useIntl();
  const [term, setTerm] = useState('');
  const [isWarned, warn] = usePassingWarning();
  const [hidesInactive, setHidesInactive] = useState(false);
  const [hidesTeam, setHidesTeam] = useState(!teamId);
  const { offered, team } = useShallowEqualSelector({
    offered: (state: RootState) => filteredAccounts(state, term, blackListAccounts, teamId, siteId),
    team: (state: RootState) => (teamId ? teamsSelector(state)[teamId] : undefined),
  });
  const fetchAccounts = useActions(fetchList);

  const chosen = recordsOf(selectedAccounts);
  const chosenIds = new Set(selectedAccounts.map((account) => idOf(account)));
  const remove = (id: Id) =>
    setSelectedAccounts((current) => current.filter((account) => idOf(account) !== id));

  const { search, found } = useSearch((terms, onSuccess) =>
    fetchAccounts({
      terms,
      accountLocalFilters: { site: siteId ?? FILTERS.MY_SITE },
      onSuccess,
    }),
  );

  function toggle(account: Read<Account>) {
    if (chosenIds.has(account._id)) remove(account._id);
    else if (mode === Mode.SINGLE_ACCOUNT_SELECTOR) setSelectedAccounts([account]);
    else if (selectedAccounts.length >= maxSelectedAccounts) warn();
    else setSelectedAccounts((current) => [...current, account]);
  }

  const showsInactive = !hidesInactive && chosen.some(isInactive);
  const shownTeam = !hidesTeam && term.trim() === '' ? team : undefined;

  return (
    <View style={styles.selector}>
      <TopNotice isPassing text={isWarned && limitReachedMessage} />
      <SearchBar
        searchTerm={term}
        onChangeSearchTerm={(terms) => {
          setTerm(terms);
          search(terms);
        }}
      />
      <ChosenAccounts accounts={chosen} onRemove={remove} />
      {(showsInactive || shownTeam) && (
        <View style={styles.banners}>
          {showsInactive && (
            <InfoBanner
              icon="error"
              title={formatMessage(messages.inactiveUsersTitle)}
              message={formatMessage(messages.inactiveUsersMessage)}
              actions={[
                {
                  text: formatMessage(messages.inactiveUsersActionClose),
                  onPress: () => setHidesInactive(true),
                },
              ]}
            />
          )}
          {shownTeam && (
            <InfoBanner
              icon="groups"
              message={formatMessage(messages.teamBannnerMessage, { teamName: shownTeam.name })}
              actions={[
                { text: formatMessage(sharedMessages.close), onPress: () => setHidesTeam(true) },
              ]}
            />
          )}
        </View>
      )}
      <List
        data={offered}
        keyExtractor={({ _id }) => _id}
        extraData={selectedAccounts}
        bounces={false}
        automaticallyAdjustKeyboardInsets
        showsVerticalScrollIndicator={false}
        ListEmptyComponent={
          term === '' ? null : <NobodyFound found={found(term)} terms={term} texts={messages} />
        }
        renderItem={({ item: account }) => (
          <UserListItem
            name={getUserFullName(account)}
            photo={account.photo}
            position={account.position}
            disableCoachLoadBalance
            selected={chosenIds.has(account._id)}
            inactive={isInactive(account)}
            onPress={() => toggle(account)}
          />
        )}
      />
    </View>
  );
}

/** Shows until a while after it was last called for. */
function usePassingWarning(): [boolean, () => void] {
  const [isShown, setShown] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return [
    isShown,
    () => {
      setShown(true);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setShown(false), LIMIT_MESSAGE_MS);
    },
  ];
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  selector: { flex: 1, backgroundColor: Theming.color.ui[100] },
  banners: { gap, padding: gap },
});
