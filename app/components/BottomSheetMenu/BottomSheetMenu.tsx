import { useEffect, useId, useRef } from 'react';

import type { BottomSheetMenuHeaderProps } from './BottomSheetMenuHeader';
import type { BottomSheetMenuOption } from './BottomSheetMenuOption';
import { openedMenus } from './openedMenus';
import type { SheetProps } from './Sheet';

export type { BottomSheetMenuHeaderProps, BottomSheetMenuOption };

/**
 * The action menu of the app. Pressing an option doesn't close it: its owner sets `visible` to false.
 * A hidden menu closes every sheet that is open, those of other menus too.
 *
 * `BottomSheetHost` draws it, above every screen.
 */
export function BottomSheetMenu(props: SheetProps) {
  const id = useId();
  const isNew = useRef(true);
  useEffect(() => {
    const menus = openedMenus.get();
    const closesOthers = isNew.current && menus.size > 0;
    isNew.current = false;
    // Until it opens for the first time, a menu costs nothing.
    if (props.visible || closesOthers || menus.has(id)) {
      openedMenus.set(new Map(menus).set(id, props));
    }
  }, [id, props]);
  useEffect(() => () => forget(id), [id]);
  return null;
}

function forget(id: string): void {
  const menus = new Map(openedMenus.get());
  if (menus.delete(id)) openedMenus.set(menus);
}
