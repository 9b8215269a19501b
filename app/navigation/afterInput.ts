import type { NavigationStore } from './createNavigation';

/** Whoever goes on writing for so long doesn't want to leave any more. */
const PATIENCE_MS = 30_000;

let forget = () => {};

/**
 * Calls `act` once no unsaved input would get lost by that. A screen with such input comes to the front and asks
 * what is to become of it; if the person stays there, `act` isn't called.
 */
export function afterInput(store: NavigationStore, act: () => void): void {
  forget(); // only the last thing that somebody wanted counts
  const held = store.heldCard();
  if (!held) {
    act();
    return;
  }
  ask(store, held);

  const end = Date.now() + PATIENCE_MS;
  forget = store.watch(() => {
    if (store.heldCard() === held) return;
    forget();
    // The screen may still be saving. Another one below it may hold something too.
    if (Date.now() < end) setTimeout(() => afterInput(store, act));
  });
}

function ask(store: NavigationStore, held: string): void {
  for (const { card } of store.faces().toReversed()) {
    if (card.key === held) break;
    store.request({ type: 'back' });
  }
  store.ask();
}
