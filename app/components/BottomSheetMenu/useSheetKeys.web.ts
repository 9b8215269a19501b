import { useEffect, useEffectEvent } from 'react';

import { onBackButton } from 'app/platform/backButton';

import type * as Native from './useSheetKeys';

/** While a sheet is there it has the keyboard's focus; Escape and "Back" close it. */
export const useSheetKeys: typeof Native.useSheetKeys = (sheet, close) => {
  const onBack = useEffectEvent(() => {
    close?.();
    return close !== undefined;
  });
  useEffect(() => onBackButton(() => onBack()), []);
  const onKey = useEffectEvent((event: KeyboardEvent) => {
    if (isCovered(sheet.current as HTMLElement | null)) return;
    if (event.key === 'Escape') close?.();
    if (event.key === 'Tab') stayInside(event, sheet.current as HTMLElement | null);
  });
  useEffect(() => {
    const hear = (event: KeyboardEvent) => onKey(event);
    const before = document.activeElement;
    const element = sheet.current as HTMLElement | null;
    // It is still below the edge: scrolling it into view would shift the page.
    if (!isAboveApp(before)) element?.focus({ preventScroll: true });
    document.addEventListener('keydown', hear);
    return () => {
      document.removeEventListener('keydown', hear);
      const hasMovedOn = document.activeElement && document.activeElement !== document.body;
      if (!hasMovedOn && before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [sheet]);
};

/** A dialog that came up first has a place of its own in the page, above every sheet. */
const isAboveApp = (element: Element | null) => !!element?.closest('body > :not(#root)');

/** A dialog that came up above the sheet has the keyboard to itself. */
function isCovered(sheet: HTMLElement | null): boolean {
  const dialog = document.activeElement?.closest('[aria-modal="true"]');
  return Boolean(dialog) && dialog !== sheet;
}

/** What the sheet covers can't be seen, so the focus goes round within it. */
function stayInside(event: KeyboardEvent, sheet: HTMLElement | null) {
  const controls = [...(sheet?.querySelectorAll<HTMLElement>('*') ?? [])].filter(
    (element) => element.tabIndex >= 0 && !element.matches(':disabled'),
  );
  if (event.shiftKey) controls.reverse();
  const focused = document.activeElement as HTMLElement;
  const isInside = controls.includes(focused) || (focused === sheet && !event.shiftKey);
  if (isInside && focused !== controls.at(-1)) return;
  event.preventDefault();
  controls[0]?.focus();
}
