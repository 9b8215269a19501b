import { useSyncExternalStore } from 'react';

import { useLater } from 'app/utils/useLater';

import { LateSheets } from './LateSheets';
import { openedMenus } from './openedMenus';

const AFTER_START = 2000;

/**
 * Where menus appear. Rendered once, after the screens that they cover. Its libraries are heavy: they
 * run when the first screen is there, but before somebody is likely to open a menu.
 */
export function BottomSheetHost() {
  const isReady = useLater(AFTER_START);
  const menus = useSyncExternalStore(openedMenus.subscribe, openedMenus.get);
  return isReady || menus.size > 0 ? <LateSheets /> : null;
}
