import { useEffect } from 'react';

import { restartApp } from 'app/platform/lifecycle';

/**
 * The store goes on with the code that it got first. Under the hands of a developer who changes it, the
 * app starts over.
 */
export function useNewCode(running: unknown, written: unknown): void {
  useEffect(() => {
    if (running !== written) void restartApp();
  }, [running, written]);
}
