import type * as Native from './scrolling';

/** Not known, and not needed: browsers lay out each height by themselves. */
export const useIsInScrollView: typeof Native.useIsInScrollView = () => false;

/** What scrolls to the left and right around this element, or is it itself. */
export function sidewaysScroller(element: Element | null): HTMLElement | null {
  if (!element) return null;
  const isWider = element.scrollWidth > element.clientWidth;
  const scrolls = isWider && /auto|scroll/.test(getComputedStyle(element).overflowX);
  return scrolls ? (element as HTMLElement) : sidewaysScroller(element.parentElement);
}
