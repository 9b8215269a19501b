import type * as Native from './backButton';

/**
 * A browser's back button walks through the entries of the page's history, so each step back that
 * the app can take needs one. They are added in time, when something opens: browsers skip what a
 * page adds while nobody touches it. One too many does no harm, and none is ever taken away.
 */
const listeners: (() => boolean)[] = [];
let steps = 0;
let shown = shownEntry();

window.addEventListener('popstate', () => {
  const before = shown;
  shown = shownEntry();
  if (shown >= before) return; // "Forward" opens nothing again
  const isDealtWith = listeners.toReversed().some((listener) => listener());
  if (!isDealtWith) history.go(-shown - 1); // to where the user was before the app
});

export const onBackButton: typeof Native.onBackButton = (listener) => {
  listeners.push(listener);
  addEntries();
  return () => void listeners.splice(listeners.indexOf(listener), 1);
};

export const announceStepsBack: typeof Native.announceStepsBack = (count) => {
  steps = count;
  addEntries();
};

/** The first listener takes the announced steps, each later one a single step. */
function addEntries(): void {
  const wanted = steps + listeners.length - 1;
  while (shown < wanted) history.pushState({ step: ++shown }, '');
}

function shownEntry(): number {
  return (history.state as { step?: number } | null)?.step ?? 0;
}
