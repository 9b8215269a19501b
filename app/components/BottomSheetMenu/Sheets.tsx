import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { useSyncExternalStore } from 'react';

import { openedMenus } from './openedMenus';
import { Sheet } from './Sheet';

/** All menus that were opened so far. */
export function Sheets() {
  const menus = useSyncExternalStore(openedMenus.subscribe, openedMenus.get);
  return (
    <BottomSheetModalProvider>
      {[...menus].map(([id, props]) => (
        <Sheet key={id} {...props} />
      ))}
    </BottomSheetModalProvider>
  );
}
