import type { BottomSheetMenuOption } from 'app/components/BottomSheetMenu/BottomSheetMenu';

type Glyph = Pick<BottomSheetMenuOption, 'leftIconName' | 'iconFamily'>;

/** What can be done with an item besides filling in its stages. */
const MENU_ICONS = {
  settings: { leftIconName: 'settings', iconFamily: 'MaterialIcons' },
  share: { leftIconName: 'share' },
  translate: { leftIconName: 'translate' },
  add_to_challenge: { leftIconName: 'crosshairs-gps' },
  comments: { leftIconName: 'message-outline' },
  notes: { leftIconName: 'message-text-outline' },
  validate: { leftIconName: 'check-all' },
  delete: { leftIconName: 'delete-outline' },
} satisfies Record<string, Glyph>;

type MenuKey = keyof typeof MENU_ICONS;

/** One that isn't there isn't offered. The menu keeps their order. */
export type MenuActions = [key: MenuKey, text: string, onPress: (() => void) | undefined][];

export const menuOptions = (actions: MenuActions): BottomSheetMenuOption[] =>
  actions.flatMap(([key, text, onPress]) =>
    onPress ? [{ key, text, onPress, ...MENU_ICONS[key] }] : [],
  );
