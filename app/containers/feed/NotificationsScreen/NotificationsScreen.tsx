import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { EmptyState } from 'app/components/EmptyState/EmptyState';
import { Header } from 'app/components/Header/Header';
import { List, type ListRef } from 'app/components/List/List';
import { NoRows } from 'app/components/NoRows/NoRows';
import { useWholeList } from 'app/components/NoRows/useWholeList';
import { ProgressBar } from 'app/components/ProgressBar/ProgressBar';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { withTabMenus } from 'app/containers/frame/TabMenus/withTabMenus';
import { fetchList, markNotificationsAsRead } from 'app/data/notifications/actions';
import { FETCH_NOTIFICATIONS } from 'app/data/notifications/constants';
import { notificationsListSelector } from 'app/data/notifications/selectors';
import type { Notification } from 'app/data/notifications/types';
import { NoNotificationsIllustration } from 'app/illustrations/NoNotificationsIllustration';
import type { Navigation } from 'app/services/navigation/types';
import { useActions, useNow, useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { getStore } from 'app/state/store';
import { timeSince } from 'app/utils/dates';
import { MENU_NAVIGATE, Reporter } from 'app/utils/reporter';
import { Theming } from 'app/utils/theming';
import { runIfValidBlur, runIfValidFocus } from 'app/utils/validFocus';

import { messages } from './messages';
import { NotificationItem } from './NotificationItem';
import { withCharacters } from './withCharacters';

const BACK_TO_TOP_MS = 500;

export const NotificationsScreen = withTabMenus(function NotificationsScreen({
  navigation,
}: {
  navigation: Navigation;
}) {
  const { formatMessage } = useIntl();
  const { notifications, offline } = useShallowEqualSelector({
    notifications: notificationsListSelector,
    offline: isOffline,
  });
  const actions = useActions({ fetchList, markNotificationsAsRead });
  const list = useRef<ListRef<Notification>>(null);
  useSystemBars();

  useEffect(() => {
    const readAll = () => {
      const stored = notificationsListSelector(getStore().getState());
      const unread = stored.filter(({ read }) => !read).map(({ _id }) => _id);
      if (unread.length > 0) actions.markNotificationsAsRead(unread);
    };
    const backToTop = () => list.current?.scrollToOffset({ offset: 0, animated: false });
    const listeners = [
      navigation.addListener('willFocus', () => {
        void Reporter.track(MENU_NAVIGATE, { option: 'notifications' });
      }),
      navigation.addListener('didFocus', (event) => runIfValidFocus(event, readAll)),
      navigation.addListener('didBlur', (event) =>
        runIfValidBlur(event, () => setTimeout(backToTop, BACK_TO_TOP_MS)),
      ),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, [navigation, actions]);

  const whole = useWholeList({
    requestId: FETCH_NOTIFICATIONS,
    hasRows: notifications.length > 0,
    fetch: actions.fetchList,
  });

  return (
    <SafeAreaContainer isTab style={styles.screen}>
      <Header
        title={formatMessage(messages.title)}
        leftIconName=""
        backgroundColor={Theming.color.white}
      />
      <View style={[styles.list, notifications.length === 0 && styles.empty]}>
        <ProgressBar visible={whole.isLoading} />
        <List
          ref={list}
          data={notifications}
          keyExtractor={({ _id }) => _id}
          showsVerticalScrollIndicator={false}
          ListEmptyComponent={
            <NoRows
              list={whole}
              emptyState={
                <EmptyState
                  Picture={NoNotificationsIllustration}
                  title={formatMessage(messages.noNotifications)}
                  message={formatMessage(messages.stayTuned)}
                />
              }
              offlineTexts={{
                title: formatMessage(messages.offlineStateTitle),
                message: formatMessage(messages.offlineStateMessage),
              }}
            />
          }
          onRefresh={offline ? null : whole.retry}
          renderItem={({ item }) => <Row item={item} />}
        />
      </View>
    </SafeAreaContainer>
  );
});

function Row({ item }: { item: Notification }) {
  const now = useNow();
  return (
    <NotificationItem
      id={item._id}
      type={item.type}
      message={withCharacters(item.message)}
      time={timeSince(item.createdAt, now)}
      metadata={item.metadata}
      entities={item.entities}
      isRead={item.read}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theming.color.white },
  list: { flex: 1 },
  // As grey as what is said there, up to the header.
  empty: { backgroundColor: Theming.color.ui[200] },
});
