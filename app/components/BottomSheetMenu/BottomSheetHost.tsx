import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { useEffect, useState, useSyncExternalStore } from 'react';

import { openedMenus } from './openedMenus';
import { Sheet } from './Sheet';

const AFTER_START = 2000;

/**
 * Where menus appear. Rendered once, after the screens that they cover. Its libraries are heavy: they
 * run when the first screen is there, but before somebody is likely to open a menu.
 */
export function BottomSheetHost() {
  const menus = useSyncExternalStore(openedMenus.subscribe, openedMenus.get);
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setReady(true), AFTER_START);
    return () => clearTimeout(timer);
  }, []);

  if (!isReady && menus.size === 0) return null;
  return (
    <BottomSheetModalProvider>
      {[...menus].map(([id, props]) => (
        <Sheet key={id} {...props} />
      ))}
    </BottomSheetModalProvider>
  );
}
