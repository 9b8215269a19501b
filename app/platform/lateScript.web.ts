import { replaceOldPage } from './updates.web';

const BETWEEN_TRIES = 2000;

/**
 * A part of the app that browsers load as a script of its own: `lateScript(() => import('./part'))`.
 * When the network goes away right after the start, it is asked for until it comes. One that a new
 * version has replaced never comes: the app is loaded anew.
 */
export function lateScript<Part>(fetch: () => Promise<Part>) {
  let part: Part | undefined;
  let underWay: Promise<Part> | undefined;

  async function load(): Promise<Part> {
    for (;;) {
      try {
        return (part = await fetch());
      } catch {
        await replaceOldPage().catch(() => undefined); // no network
        await new Promise((resolve) => setTimeout(resolve, BETWEEN_TRIES));
      }
    }
  }

  return {
    load: () => (underWay ??= load()),
    /** Nothing before it is there. */
    get: () => part,
  };
}
