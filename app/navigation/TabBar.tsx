import { useEffect, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { fetchSheets } from 'app/components/BottomSheetMenu/LateSheets';
import { Touchable } from 'app/components/Touchable/Touchable';
import { fetchLaterScreens } from 'app/containers';
import {
  CreateTabIcon,
  ExplorerTabIcon,
  HomeTabIcon,
  MenuTabIcon,
  NotificationsTabIcon,
} from 'app/containers/frame/TabIcons/TabIcons';
import type { RouteName } from 'app/services/navigation/types';
import { Layout } from 'app/utils/layout';
import { messageScope, type MessageDescriptor } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

import type { NavigationStore } from './createNavigation';
import type { Route } from './state';

const messages = messageScope('tovima.navigation.TabBar', {
  home: 'Home',
  explorer: 'Explorer',
  create: 'Create',
  notifications: 'Notifications',
  menu: 'Menu',
});

const tabs: Record<
  string,
  { Icon: ComponentType<{ focused: boolean }>; label: MessageDescriptor }
> = {
  Home: { Icon: HomeTabIcon, label: messages.home },
  Explorer: { Icon: ExplorerTabIcon, label: messages.explorer },
  Create: { Icon: CreateTabIcon, label: messages.create },
  Notifications: { Icon: NotificationsTabIcon, label: messages.notifications },
  Menu: { Icon: MenuTabIcon, label: messages.menu },
};

interface Props {
  store: NavigationStore;
  routes: Record<string, Route>;
  shown: string;
}

export function TabBar({ store, routes, shown }: Props) {
  const { formatMessage } = useIntl();
  const { bottom } = useSafeAreaInsets();
  useEffect(() => {
    fetchLaterScreens();
    fetchSheets();
  }, []);

  function press(name: string, route: Route) {
    store.request({ type: 'jump', routeName: name as RouteName });
    // The tab shown before comes back at once and opens the menu over itself.
    if (route.returns) store.request({ type: 'back' });
  }

  return (
    <View style={[styles.bar, { paddingBottom: bottom }]} accessibilityRole="tablist">
      {Object.entries(routes).map(([name, route]) => {
        const { Icon, label } = tabs[name]!;
        return (
          <Touchable
            key={name}
            style={styles.tab}
            role="tab"
            aria-label={formatMessage(label)}
            aria-selected={name === shown}
            onPress={() => press(name, route)}
          >
            <Icon focused={name === shown} />
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: Theming.color.white,
    borderTopWidth: 1,
    borderTopColor: Theming.color.ui[300],
    boxShadow: '0 -1px 2px rgba(0, 0, 0, 0.1)',
  },
  tab: {
    flex: 1,
    height: Layout.scalableHeight(60),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
