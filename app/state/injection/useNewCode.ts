import { useEffect } from 'react';

import { restartApp } from 'app/platform/lifecycle';

/**
 * The store goes on with the reducer or workflow that it got first. When a developer changes that code, the app
 * starts over.
 */
export function useNewCode(running: unknown, written: unknown): void {
  useEffect(() => {
    if (running !== written) void restartApp();
  }, [running, written]);
}
