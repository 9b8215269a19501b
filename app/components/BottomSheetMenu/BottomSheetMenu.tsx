import { use, useEffect, useId, useRef } from 'react';

import { NavigationContext } from 'app/services/navigation/useNavigation';

import type { BottomSheetMenuHeaderProps } from './BottomSheetMenuHeader';
import type { BottomSheetMenuOption } from './BottomSheetMenuOption';
import { openedMenus } from './openedMenus';
import type { SheetProps } from './Sheet';

export type { BottomSheetMenuHeaderProps, BottomSheetMenuOption };

/**
 * The action menu of the app. Pressing an option doesn't close it: its owner sets `visible` to false.
 * A hidden menu closes every sheet that is open, those of other menus too; a new one does so as part
 * of the screen that opens, not of one below it that is only drawn by now.
 *
 * `BottomSheetHost` draws it, above every screen.
 */
export function BottomSheetMenu(props: SheetProps) {
  const id = useId();
  const navigation = use(NavigationContext);
  const isNew = useRef(true);
  useEffect(() => {
    const menus = openedMenus.get();
    const closesOthers = isNew.current && menus.size > 0 && navigation?.isFocused() !== false;
    isNew.current = false;
    // Until it opens for the first time, a menu costs nothing.
    if (props.visible || closesOthers || menus.has(id)) {
      openedMenus.set(new Map(menus).set(id, props));
    }
  }, [id, props, navigation]);
  useEffect(() => () => forget(id), [id]);
  return null;
}

function forget(id: string): void {
  const menus = new Map(openedMenus.get());
  if (menus.delete(id)) openedMenus.set(menus);
}
