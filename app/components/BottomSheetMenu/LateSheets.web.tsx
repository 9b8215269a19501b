import { lazy, Suspense } from 'react';

/** The bundler knows it: fetches a script without running what is in it. */
declare function __prefetchImport(path: string): void;

/** Once there are tabs: whoever loses the network right after the start still wants to create something. */
export const fetchSheets = () => __prefetchImport('./Sheets');

const BETWEEN_TRIES = 2000;

/** The menus and their libraries are a third of the app: browsers get them as a script of their own. */
const Sheets = lazy(async () => {
  for (;;) {
    try {
      return { default: (await import('./Sheets')).Sheets };
    } catch {
      // The network went away right after the start.
      await new Promise((resolve) => setTimeout(resolve, BETWEEN_TRIES));
    }
  }
});

export const LateSheets = () => (
  <Suspense>
    <Sheets />
  </Suspense>
);
