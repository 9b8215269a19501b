/** The library that phones ask is a fifth of the app; a browser knows it by itself. */
export const useReducedMotion = (): boolean =>
  matchMedia('(prefers-reduced-motion: reduce)').matches;
