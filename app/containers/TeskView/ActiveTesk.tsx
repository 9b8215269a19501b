/*
 * Decides what stands in for an open item: its view, a notice that it is gone, a notice that it
 * can't be reached, or a spinner. `ActiveTesk` gives `OpenedTesk` a key for the item, so another
 * item starts with fresh state. Fetching is split over two effects: one gets an item that isn't
 * stored as soon as there is a connection, the other refreshes a stored one shortly after the view
 * opens and reports the view. The outcome of a fetch matters only while there is no item to show.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { ItemHeader } from 'app/components/ItemHeader/ItemHeader';
import { NotFoundComponent } from 'app/components/NotFoundComponent/NotFoundComponent';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { TeskOfflineState } from 'app/components/TeskOfflineState/TeskOfflineState';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { TeskKind } from 'app/data/teskKinds';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import type { FetchOutcome } from 'app/state/network/types';
import type { RootState } from 'app/state/store';
import { Layout } from 'app/utils/layout';
import type { MessageDescriptor } from 'app/utils/messages';
import { Reporter, TESK_VIEW } from 'app/utils/reporter';
import { Theming } from 'app/utils/theming';

import { useOpenTesk } from './useOpenTesk';

/** What is stored shows first, and is then refreshed. */
const AFTER_DRAWING_MS = 100;

interface Props {
  kind: TeskKind;
  texts: Record<'loadingTesk' | 'notFoundTeskTitle' | 'notFoundTeskMessage', MessageDescriptor>;
  /** Of a screen that is not the item's own: what is stored is good enough, and nobody is told. */
  isQuiet?: boolean;
  children: ReactNode;
}

/** Shows the item that is open at the moment, once there is something to show. */
export const ActiveTesk = ({ kind, ...view }: Props) => (
  <OpenedTesk key={useOpenTesk(kind)} kind={kind} {...view} />
);

function OpenedTesk({ kind, texts, isQuiet = false, children }: Props) {
  const { formatMessage } = useIntl();
  const { id, item, offline } = useShallowEqualSelector({
    id: kind.activeId,
    item: (state: RootState) => kind.byId(state, kind.activeId(state)),
    offline: isOffline,
  });
  const isThere = item !== undefined;
  const [wasThere, setWasThere] = useState(isThere);
  // Goes to true and never back, which is how an item that vanishes from the store is told from
  // one that hasn't arrived yet.
  if (isThere && !wasThere) setWasThere(true);
  const [outcome, setOutcome] = useState<FetchOutcome>();
  const fetchSingle = useActions(kind.fetchSingle);

  // What is stored shows at once, and is refreshed as the view opens. What isn't waits for a connection.
  const isMissing = !offline && !wasThere;
  // Losing the connection wipes an earlier failure. When it returns, `isMissing` turns true again,
  // the effect below fetches once more and the spinner shows instead of the old failure.
  if (offline && outcome === 'failed') setOutcome(undefined);
  // Reads the id of the latest render without making the effect depend on it, so a new id alone
  // doesn't cause another fetch.
  const fetch = useEffectEvent(() => fetchSingle(id, setOutcome));
  useEffect(() => {
    if (isMissing) fetch();
  }, [isMissing]);

  const open = useEffectEvent(() => {
    // Looked at when the timer fires; an item that still isn't there by then is left to the effect
    // above.
    if (!offline && wasThere) fetch();
    // An item that isn't stored yet is reported without a status.
    Reporter.track(TESK_VIEW, {
      teskType: kind.type,
      teskId: id,
      teskStatus: item && kind.statusOf(item),
      view: kind.viewedAs,
    });
  });
  useEffect(() => {
    if (isQuiet) return;
    const timer = setTimeout(open, AFTER_DRAWING_MS);
    // A view that is closed within 100 ms is neither refreshed nor reported.
    return () => clearTimeout(timer);
  }, [isQuiet]);

  if (isThere) return children;
  // Comes before the check for a connection, so an item that was shown and then removed is called
  // removed even offline.
  if (wasThere || outcome === 'missing') {
    return (
      <Removed
        title={formatMessage(texts.notFoundTeskTitle)}
        content={formatMessage(texts.notFoundTeskMessage)}
      />
    );
  }
  if (offline || outcome === 'failed') return <Unreachable />;
  return <Loading text={formatMessage(texts.loadingTesk)} />;
}

/**
 * A component of its own, because a hook can't be called after a condition in `OpenedTesk`; this
 * way it runs only while the notice shows. The same goes for `Unreachable`.
 */
function Removed(texts: { title: string; content: string }) {
  useSystemBars();
  return <NotFoundComponent {...texts} />;
}

function Unreachable() {
  useSystemBars();
  return <TeskOfflineState />;
}

/** Holds the place of the header, so that nothing jumps. */
function Loading({ text }: { text: string }) {
  const navigation = useNavigation();
  return (
    <SafeAreaContainer style={styles.screen}>
      <ItemHeader owner={null} readOnly isSyncPending onBackPress={() => navigation.pop()} />
      <View style={styles.loading} accessibilityLiveRegion="polite">
        <ActivityIndicator size="large" color={Theming.color.blue[300]} />
        <Typography scale={SCALES.LABEL} color={Theming.color.ui[600]}>
          {text}
        </Typography>
      </View>
    </SafeAreaContainer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theming.color.ui[900] },
  loading: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Layout.scalableHeight(16),
    backgroundColor: Theming.color.ui[200],
  },
});
