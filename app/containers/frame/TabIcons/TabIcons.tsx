import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { notificationsListSelector } from 'app/data/notifications/selectors';
import type { RootState } from 'app/state/store';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface TabIconProps {
  focused: boolean;
}

type Glyph = ComponentProps<typeof MaterialIcons>['name'];

export const HomeTabIcon = tabIcon('home');
export const ExplorerTabIcon = tabIcon('search');
export const MenuTabIcon = tabIcon('menu');

export function CreateTabIcon() {
  return (
    <View style={[styles.box, styles.create]}>
      <MaterialIcons name="add" size={size} color={Theming.color.white} />
    </View>
  );
}

export function NotificationsTabIcon({ focused }: TabIconProps) {
  const hasUnread = useSelector(hasUnreadNotifications);
  return (
    <Icon glyph="notifications" focused={focused}>
      {hasUnread && <View style={styles.dot} testID="notifications-unread" />}
    </Icon>
  );
}

function hasUnreadNotifications(state: RootState): boolean {
  return notificationsListSelector(state).some((notification) => !notification.read);
}

function tabIcon(glyph: Glyph) {
  return function TabIcon({ focused }: TabIconProps) {
    return <Icon glyph={glyph} focused={focused} />;
  };
}

function Icon(props: TabIconProps & { glyph: Glyph; children?: ReactNode }) {
  const color = props.focused ? Theming.color.black : Theming.color.ui[600];
  return (
    <View style={styles.box}>
      <MaterialIcons name={props.glyph} size={size} color={color} />
      {props.children}
    </View>
  );
}

const size = Layout.scalableHeight(24);
const boxSize = Layout.scalableHeight(32);
const dotSize = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  box: { width: boxSize, height: boxSize, alignItems: 'center', justifyContent: 'center' },
  create: { borderRadius: Layout.scalableHeight(10), backgroundColor: Theming.color.orange[300] },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: dotSize,
    height: dotSize,
    borderRadius: 6,
    backgroundColor: Theming.color.red[300],
  },
});
