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
    if (event.key === 'Escape') close?.();
    if (event.key === 'Tab') stayInside(sheet.current, event);
  });
  useEffect(() => {
    const hear = (event: KeyboardEvent) => onKey(event);
    const before = document.activeElement;
    const element = sheet.current as HTMLElement | null;
    // It is still below the edge: scrolling it into view would shift the page.
    element?.focus({ preventScroll: true });
    document.addEventListener('keydown', hear);
    return () => {
      document.removeEventListener('keydown', hear);
      const hasMovedOn = document.activeElement && document.activeElement !== document.body;
      if (!hasMovedOn && before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [sheet]);
};

/** What the sheet covers can't be seen, so the focus goes round within it. */
function stayInside(view: unknown, event: KeyboardEvent) {
  const sheet = view as HTMLElement;
  const controls = [...sheet.querySelectorAll<HTMLElement>('*')].filter(
    ({ tabIndex }) => tabIndex >= 0,
  );
  if (event.shiftKey) controls.reverse();
  const focused = document.activeElement;
  const isLeaving =
    focused === controls.at(-1) ||
    !sheet.contains(focused) ||
    (focused === sheet && event.shiftKey);
  if (!isLeaving) return;
  event.preventDefault();
  controls[0]?.focus();
}
