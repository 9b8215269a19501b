interface FocusEvent {
  action?: { type?: string; key?: string; routeName?: string };
}

/** These tabs open a menu over the tab shown, which gets focus events although it never went away. */
const MENU_TABS: unknown[] = ['Menu', 'Create'];

export function runIfValidFocus<E extends FocusEvent>(event: E, handler: (event: E) => void): void {
  if (!MENU_TABS.includes(event.action?.key)) handler(event);
}

export function runIfValidBlur<E extends FocusEvent>(event: E, handler: (event: E) => void): void {
  if (!MENU_TABS.includes(event.action?.routeName)) handler(event);
}
