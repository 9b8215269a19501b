import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { useIntl } from 'react-intl';

import { ItemHeader } from 'app/components/ItemHeader/ItemHeader';
import { LoadingView } from 'app/components/ItemHeader/LoadingView';
import { LoadedRecord } from 'app/components/LoadedRecord/LoadedRecord';
import { NotFoundComponent } from 'app/components/NotFoundComponent/NotFoundComponent';
import { TeskOfflineState } from 'app/components/TeskOfflineState/TeskOfflineState';
import type { TeskKind } from 'app/data/teskKinds';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import { messageScope } from 'app/utils/messages';
import { Reporter, TESK_VIEW } from 'app/utils/reporter';

import { useOpenTesk } from './useOpenTesk';

const messages = {
  improvementIdea: messageScope('tovima.containers.TezkViewScreen', {
    loadingTesk: 'Loading Improvement Idea...',
    notFoundTeskTitle: 'There are no Tesks here',
    notFoundTeskMessage: 'The tesk you are looking for has been removed.',
  }),
  quickAction: messageScope('tovima.containers.QuickActionViewScreen', {
    loadingTesk: 'Loading Quick Action...',
    notFoundTeskTitle: 'There are no Tesks here',
    notFoundTeskMessage: 'The tesk you are looking for has been removed.',
  }),
};

/** What is stored shows first, and is then refreshed. */
const AFTER_DRAWING_MS = 100;

interface Props {
  kind: TeskKind;
  /** Of a screen that is not the item's own: analytics don't hear that the item was viewed. */
  isQuiet?: boolean;
  children: ReactNode;
}

/** Shows the item that is open at the moment, once there is something to show. */
export const ActiveTesk = ({ kind, ...view }: Props) => (
  <OpenedTesk key={useOpenTesk(kind)} kind={kind} {...view} />
);

function OpenedTesk({ kind, isQuiet = false, children }: Props) {
  const { formatMessage } = useIntl();
  const texts = messages[kind.type];
  const { id, item, offline } = useShallowEqualSelector({
    id: kind.activeId,
    item: (state: RootState) => kind.byId(state, kind.activeId(state)),
    offline: isOffline,
  });
  const fetchSingle = useActions(kind.fetchSingle);

  // What is stored shows at once, and is refreshed as the view opens.
  const open = useEffectEvent(() => {
    // A fresh copy takes a translation away; only the item's own view tells that, and offers it again.
    if (!offline && item && !(isQuiet && item.isTranslated)) fetchSingle(id);
    if (isQuiet) return;
    Reporter.track(TESK_VIEW, {
      teskType: kind.type,
      teskId: id,
      teskStatus: item && kind.statusOf(item),
      view: kind.viewedAs,
    });
  });
  useEffect(() => {
    const timer = setTimeout(open, AFTER_DRAWING_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <LoadedRecord
      fetch={(onEnd) => fetchSingle(id, onEnd)}
      removed={
        <NotFoundComponent
          title={formatMessage(texts.notFoundTeskTitle)}
          content={formatMessage(texts.notFoundTeskMessage)}
        />
      }
      loading={<Loading text={formatMessage(texts.loadingTesk)} />}
      notLoaded={(retry) => <TeskOfflineState onRetry={retry} />}
    >
      {item && children}
    </LoadedRecord>
  );
}

/** Its header is that of an item of which nothing is known yet. */
function Loading({ text }: { text: string }) {
  const navigation = useNavigation();
  return (
    <LoadingView
      header={
        <ItemHeader owner={null} readOnly isSyncPending onBackPress={() => navigation.pop()} />
      }
      text={text}
    />
  );
}
