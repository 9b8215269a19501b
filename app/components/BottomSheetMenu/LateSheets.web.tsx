import { lazy, Suspense } from 'react';

import { lateScript } from 'app/platform/lateScript.web';

/** The bundler knows it: fetches a script without running what is in it. */
declare function __prefetchImport(path: string): void;

/** Once there are tabs: whoever loses the network right after the start still wants to create something. */
export const fetchSheets = () => __prefetchImport('./Sheets');

/** The menus and their libraries are a third of the app: browsers get them as a script of their own. */
const script = lateScript(async () => ({ default: (await import('./Sheets')).Sheets }));
const Sheets = lazy(script.load);

export const LateSheets = () => (
  <Suspense>
    <Sheets />
  </Suspense>
);
