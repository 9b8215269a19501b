import { isTablet, osName, statusBarHeight, windowSize } from 'app/platform/device';

const DESIGN_WIDTH = 360;
const DESIGN_HEIGHT = 640;
const PORTRAIT = 9 / 16;
/** Whoever enlarges a browser's page gets a lower window, and wants nothing smaller in it. */
const LEAST_REM = osName === 'web' ? 1 : 0;

/** Metrics of the window as it is when the app starts; a rotation doesn't change them. */
export const Layout = createLayout(windowSize(), statusBarHeight);

export function createLayout(window: { width: number; height: number }, statusBar: number) {
  const screenHeight = window.height - statusBar;
  const withinPortrait = (width: number) => Math.min(width, screenHeight * PORTRAIT);
  const isNarrow = window.width < DESIGN_WIDTH;
  const base = withinPortrait(isNarrow ? window.width : DESIGN_WIDTH);
  const rem = isNarrow ? 1 : Math.max(LEAST_REM, withinPortrait(window.width) / DESIGN_WIDTH);
  const contentWidth = base * rem;
  const contentHeight = (base / PORTRAIT) * rem;

  const vh = (percent: number) => (window.height * percent) / 100;
  const vw = (percent: number) => (window.width * percent) / 100;
  // Both follow the height, so that a shape keeps its proportions.
  const scaled = (size: number, designSize: number) =>
    isTablet() ? vh((size / designSize) * 100 || 0) : size;
  const scalableHeight = (size: number) => scaled(size, DESIGN_HEIGHT);
  const scalableWidth = (size: number) => scaled(size, DESIGN_WIDTH);
  const slop = scalableHeight(12);

  return {
    statusBarHeight: statusBar,
    screenWidth: window.width,
    screenHeight,
    rem,
    contentWidth,
    contentHeight,
    horizontalCenterMargin: (window.width - contentWidth) / 2,
    verticalCenterMargin: (screenHeight - contentHeight) / 2 + statusBar,
    convertToRem: (size: number) => size * rem,
    scalableHeight,
    scalableWidth,
    touchableHitSlop: { top: slop, bottom: slop, left: slop, right: slop },
    vh,
    vw,
  };
}
