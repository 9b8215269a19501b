import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';

import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { InputBar } from 'app/components/InputBar/InputBar';
import { List } from 'app/components/List/List';
import { NobodyFound } from 'app/components/NobodyFound/NobodyFound';
import { useSearch } from 'app/components/NobodyFound/useSearch';
import { UserListItem } from 'app/components/UserListItem/UserListItem';
import { KeyboardAvoidingScreen } from 'app/containers/frame/ConnectivityIndicator/KeyboardAvoidingScreen';
import { PeopleStrip } from 'app/containers/items/PeopleStrip/PeopleStrip';
import { useOpenTesk } from 'app/containers/items/TeskView/useOpenTesk';
import { fetchList } from 'app/data/accounts/actions';
import { FILTERS } from 'app/data/accounts/constants';
import { peopleSearch } from 'app/data/accounts/searchPeople';
import type { TeskKind } from 'app/data/teskKinds';
import {
  SHARED_KINDS,
  shareMessages as messages,
  shareTesk,
  type SharedType,
} from 'app/sagas/shareTesk';
import { runIfOnline } from 'app/services/guards';
import type { Navigation } from 'app/services/navigation/types';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { getStore, type RootState } from 'app/state/store';
import { ELEMENT_SHARE, Reporter } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';
import { useDebounced } from 'app/utils/useDebounced';

import { accountsSelector, type ShareAccount } from './selectors';

interface RouteProps {
  navigation: Navigation<'ImprovementIdeaShare' | 'QuickActionShare'>;
}

interface Props extends RouteProps {
  teskType: SharedType;
}

export const ImprovementIdeaShare = (props: RouteProps) => (
  <ShareTeskScreen {...props} teskType="ImprovementIdea" />
);

export const QuickActionShare = (props: RouteProps) => (
  <ShareTeskScreen {...props} teskType="QuickAction" />
);

/** Tells colleagues of the item that is open. */
export const ShareTeskScreen = (props: Props) => (
  <Sharing key={useOpenTesk(SHARED_KINDS[props.teskType])} {...props} />
);

/** Closes once they can find it. */
function Sharing({ navigation, teskType }: Props) {
  const { formatMessage } = useIntl();
  const kind: TeskKind = SHARED_KINDS[teskType];
  const { accounts, teskId, item } = useShallowEqualSelector({
    accounts: accountsSelector,
    teskId: kind.activeId,
    item: (state: RootState) => kind.byId(state, kind.activeId(state)),
  });
  const { share, fetchAccounts } = useActions({ share: shareTesk, fetchAccounts: fetchList });
  const { search, found } = useSearch((text, onSuccess) =>
    fetchAccounts({ terms: text, accountLocalFilters: { site: FILTERS.ALL_SITES }, onSuccess }),
  );
  const searchSoon = useDebounced(search);
  const [terms, setTerms] = useState('');
  const [hasSearched, setSearched] = useState(false);
  const [selected, select] = useState<ShareAccount[]>([]);
  const [note, setNote] = useState('');
  const [isSending, setSending] = useState(false);

  const track = (option: string, more?: object) => {
    const stageOrStatus = item && kind.statusOf(item);
    Reporter.track(ELEMENT_SHARE, { type: teskType, stageOrStatus, option, ...more });
  };
  const reportOpening = useEffectEvent(() => track('open'));
  useEffect(() => reportOpening(), []);

  const changeTerms = (typed: string) => {
    setTerms(typed);
    searchSoon(typed);
    if (!hasSearched) track('search');
    setSearched(true);
  };

  const choose = (id: Id) => {
    select([...selected, ...accounts.filter((account) => account.id === id)]);
    setTerms('');
  };

  const send = () =>
    runIfOnline(() => {
      if (!item) return;
      setSending(true);
      const sharedTo = selected.map(({ id }) => id);
      share({ teskId, sharedTo, message: note, sharedObjectType: teskType }, (isShared) => {
        setSending(false);
        if (isShared) {
          track('share', { containsText: note !== '', usersReached: sharedTo.length });
        }
        const isOver = isShared || !kind.byId(getStore().getState(), teskId); // somebody has deleted it
        if (isOver && navigation.isFocused()) navigation.pop();
      });
    });

  const close = () => {
    track('close');
    navigation.pop();
  };

  const chosen = new Set(selected.map(({ id }) => id));
  const isWanted = peopleSearch.containing(terms);
  const offered = accounts.filter((account) => !chosen.has(account.id) && isWanted(account));

  return (
    <HeaderPage title={formatMessage(messages.title)} onClose={close}>
      <KeyboardAvoidingScreen>
        <PeopleStrip
          people={selected}
          onRemove={(id) => select(selected.filter((account) => account.id !== id))}
          placeholder={formatMessage(messages.searchInputPlaceholder)}
          terms={terms}
          onChangeTerms={changeTerms}
        />
        <List
          data={offered}
          keyExtractor={({ id }) => id}
          ListEmptyComponent={
            terms === '' ? null : <NobodyFound found={found(terms)} terms={terms} />
          }
          renderItem={({ item: { id, name, position, photo } }) => (
            <UserListItem id={id} name={name} position={position} photo={photo} onPress={choose} />
          )}
        />
        <InputBar
          placeholder={formatMessage(messages.commentsInputPlaceholder)}
          text={note}
          onChangeText={setNote}
          invalidCharacterError={messages.invalidCharacterError}
          buttonTitle={formatMessage(messages.send)}
          canPress={selected.length > 0}
          isBusy={isSending}
          onPress={send}
          returnKeyType="send"
        />
      </KeyboardAvoidingScreen>
    </HeaderPage>
  );
}
