import { observable } from 'app/platform/observable';

import type { SheetProps } from './Sheet';

/** The menus that `BottomSheetHost` draws, by the ids of their owners. */
export const openedMenus = observable<ReadonlyMap<string, SheetProps>>(new Map());
