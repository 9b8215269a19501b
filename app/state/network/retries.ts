import { watchForPurge } from 'app/state/persistence/purges';
import { getStore } from 'app/state/store';

import { isRefusedForGood } from './failures';
import { isOffline } from './selectors';
import type { Listener } from './types';

const FIRST_PAUSE = 10_000;
const LONGEST_PAUSE = 32 * FIRST_PAUSE;

interface Retry {
  ask: () => void;
  /** Whether the person who wanted the thing has signed out. */
  isPurged: () => boolean;
  pause: number;
  timer?: ReturnType<typeof setTimeout>;
}

/**
 * Lists and pictures that couldn't be fetched. Each is asked for again after 10, 20, 40 … seconds, and at once
 * when the connection returns or somebody refreshes what they see. A thing that the back end has refused for good
 * is asked for only on these two occasions, never after a pause.
 */
const retries = new Map<unknown, Retry>();

/**
 * `name` identifies the thing, and is the same after each try that failed. `mayCome` is false for a thing that the
 * back end has refused for good.
 */
export function retryLater(name: unknown, ask: () => void, mayCome = true): void {
  const before = retries.get(name);
  const isKnown = before !== undefined && !before.isPurged();
  if (isKnown && before.timer) return; // two requests for the same thing have failed at once
  clearTimeout(before?.timer);
  const isPurged = watchForPurge();
  const one: Retry = {
    ask() {
      clearTimeout(one.timer);
      one.timer = undefined;
      if (isPurged()) forgetRetry(name);
      else if (!isOffline(getStore().getState())) ask();
    },
    isPurged,
    pause: isKnown ? Math.min(2 * before.pause, LONGEST_PAUSE) : FIRST_PAUSE,
  };
  if (mayCome) one.timer = setTimeout(one.ask, one.pause);
  retries.set(name, one);
}

/** The thing has come, or nobody wants it any more. */
export function forgetRetry(name: unknown): void {
  clearTimeout(retries.get(name)?.timer);
  retries.delete(name);
}

/** Asks at once for everything that couldn't be fetched. */
export function retryNow(): void {
  for (const one of [...retries.values()]) {
    one.pause = FIRST_PAUSE / 2; // a failure doubles it
    one.ask();
  }
}

/** Asks for a list, and again until it comes. */
export function askUntilThere(
  name: string,
  fetch: (hear: Required<Listener>['onSuccess']) => void,
): void {
  const ask = () =>
    fetch((page, error) => {
      if (page) forgetRetry(name);
      else retryLater(name, ask, !isRefusedForGood(error));
    });
  forgetRetry(name);
  ask();
}
