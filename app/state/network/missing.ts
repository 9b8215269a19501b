import { watchForPurge } from 'app/state/persistence/purges';
import { getStore } from 'app/state/store';

import { isRefusedForGood } from './failures';
import { isOffline } from './selectors';
import type { Listener } from './types';

const FIRST_PAUSE = 10_000;
const LONGEST_PAUSE = 32 * FIRST_PAUSE;

interface Missing {
  ask: () => void;
  /** Whether whoever wanted it has signed out. */
  isPurged: () => boolean;
  pause: number;
  timer?: ReturnType<typeof setTimeout>;
}

/**
 * What could not be had, be it a list or a picture. Each is asked for again after 10, 20, 40 … seconds, and
 * at once when the connection returns or somebody refreshes what they see. What the back end refuses for good
 * waits for the latter two.
 */
const missing = new Map<unknown, Missing>();

/**
 * The name is the same each time that this very thing could not be had. What may come by itself is worth
 * asking for every now and then.
 */
export function noteMissing(name: unknown, ask: () => void, mayCome = true): void {
  const before = missing.get(name);
  const isKnown = before !== undefined && !before.isPurged();
  if (isKnown && before.timer) return; // two have asked at once
  clearTimeout(before?.timer);
  const isPurged = watchForPurge();
  const one: Missing = {
    ask() {
      clearTimeout(one.timer);
      one.timer = undefined;
      if (isPurged()) forgetMissing(name);
      else if (!isOffline(getStore().getState())) ask();
    },
    isPurged,
    pause: isKnown ? Math.min(2 * before.pause, LONGEST_PAUSE) : FIRST_PAUSE,
  };
  if (mayCome) one.timer = setTimeout(one.ask, one.pause);
  missing.set(name, one);
}

/** It has come, or nobody wants it any more. */
export function forgetMissing(name: unknown): void {
  clearTimeout(missing.get(name)?.timer);
  missing.delete(name);
}

export function askForMissing(): void {
  for (const one of [...missing.values()]) {
    one.pause = FIRST_PAUSE / 2; // and so the next one is the first again
    one.ask();
  }
}

/** Asks for a list, and again for as long as it is missing. */
export function askUntilThere(
  name: string,
  fetch: (hear: Required<Listener>['onSuccess']) => void,
): void {
  const ask = () =>
    fetch((page, error) => {
      if (page) forgetMissing(name);
      else noteMissing(name, ask, !isRefusedForGood(error));
    });
  forgetMissing(name);
  ask();
}
