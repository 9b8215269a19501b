import { useEffect, useState, type ComponentType } from 'react';

import { isManager } from 'app/data/accounts/roles';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { recordOf } from 'app/data/framework';
import type { Navigation } from 'app/services/navigation/types';
import { getStore } from 'app/state/store';

import { CreateMenu, trackCreation } from './CreateMenu';
import { UserMenu } from './UserMenu';

/**
 * Lets the Menu and Create tabs open their sheets over the screen of another tab. A press on one of
 * them takes the focus away and gives it back at once, and the request behind that focus names it.
 */
export function withTabMenus<Props extends { navigation: Navigation }>(
  Screen: ComponentType<Props>,
) {
  return function ScreenWithTabMenus(props: Props) {
    const { navigation } = props;
    const [userMenuVisible, setUserMenuVisible] = useState(false);
    const [menuVisible, setMenuVisible] = useState(false);

    useEffect(() => {
      const listeners = [
        navigation.addListener('willFocus', ({ action }) => {
          const pressed = action && 'key' in action ? action.key : undefined;
          if (pressed === 'Menu') setUserMenuVisible(true);
          if (pressed === 'Create' && !createDirectly(navigation)) setMenuVisible(true);
        }),
        navigation.addListener('willBlur', () => {
          setUserMenuVisible(false);
          setMenuVisible(false);
        }),
      ];
      return () => listeners.forEach((listener) => listener.remove());
    }, [navigation]);

    return (
      <>
        <Screen {...props} />
        <UserMenu
          userMenuVisible={userMenuVisible}
          hideActionSheet={() => setUserMenuVisible(false)}
          navigation={navigation}
        />
        <CreateMenu
          menuVisible={menuVisible}
          hideActionSheet={() => setMenuVisible(false)}
          navigation={navigation}
        />
      </>
    );
  };
}

/** Whoever has only one kind of item to create needs no menu. Roles and switches count as they are now. */
function createDirectly(navigation: Navigation): boolean {
  const account = currentAccountSelector(getStore().getState());
  if (isManager(account)) return false;
  const organization = recordOf(account.organization);
  const hasQuickActions = organization?.featuresEnabled__quickAction;
  if (hasQuickActions && organization.featuresEnabled__improvementIdea) return false;
  trackCreation(hasQuickActions ? 'quickAction' : 'improvementIdea');
  navigation.navigate(hasQuickActions ? 'CreateQuickAction' : 'CreateTesk');
  return true;
}
