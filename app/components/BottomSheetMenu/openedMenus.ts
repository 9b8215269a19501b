import { observable } from 'app/platform/observable';

import type { SheetProps } from './Sheet';

/** The menus that `BottomSheetHost` draws, by the ids of their owners. */
export const openedMenus = observable<ReadonlyMap<string, SheetProps>>(new Map());

/** How many of them are on a phone's screen, those on their way out too. */
export const shownSheets = observable(0);
