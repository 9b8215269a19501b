import { use, useEffect, useEffectEvent, useId, useRef } from 'react';

import { onBackButton } from 'app/platform/backButton';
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

  // A slow phone takes its time: whoever goes back before the sheet is there means the menu as well.
  const onBack = useEffectEvent(() => {
    if (props.closeOnPressOutside === false) return false;
    props.closeCallback?.();
    return true;
  });
  const { visible } = props;
  useEffect(() => (visible ? onBackButton(() => onBack()) : undefined), [visible]);
  return null;
}

/** A sheet that is still coming up can't be taken away: it goes as soon as it is there. */
function forget(id: string): void {
  const menus = new Map(openedMenus.get());
  const menu = menus.get(id);
  if (menu?.visible) menus.set(id, { ...menu, visible: false, closeCallback: () => forget(id) });
  else menus.delete(id);
  if (menu) openedMenus.set(menus);
}
