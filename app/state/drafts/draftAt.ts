/**
 * Drafts on their way into the store. Every open screen reacts to each change of the store, so it doesn't get each
 * letter at once. Only the first letter of a draft, and its end, are stored without a pause.
 */
import { watchForPurge } from 'app/state/persistence/purges';
import { getStore } from 'app/state/store';

import { keepDrafts } from './reducer';
import type { Draft, DraftPlace } from './types';

const PAUSE_MS = 300;

interface Change {
  place: DraftPlace;
  draft?: Draft;
  isPurged(): boolean;
}

let waiting = new Map<string, Change>();
let timer: ReturnType<typeof setTimeout> | undefined;

const idOf = ({ writer, key }: DraftPlace) => `${writer} ${key}`;

const storedAt = ({ writer, key }: DraftPlace) => getStore().getState().drafts?.[writer]?.[key];

/** The draft at this place, with its latest letters. */
export function draftAt<Value>(place: DraftPlace | undefined): Draft<Value> | undefined {
  if (!place) return undefined;
  const change = waiting.get(idOf(place));
  const draft = change && !change.isPurged() ? change.draft : storedAt(place);
  return draft as Draft<Value> | undefined;
}

/** Keeps a draft at this place; without `draft` the one that is there is deleted. */
export function keepDraft(place: DraftPlace | undefined, draft?: Draft): void {
  if (!place) return;
  const isStored = storedAt(place) !== undefined;
  if (!draft && !isStored) {
    waiting.delete(idOf(place));
    return;
  }
  waiting.set(idOf(place), { place, draft, isPurged: watchForPurge() });
  if (draft && isStored) timer ??= setTimeout(storeDrafts, PAUSE_MS);
  else storeDrafts();
}

/** To be called before the state is saved or put aside, so that it has the latest letters. */
export function storeDrafts(): void {
  clearTimeout(timer);
  timer = undefined;
  const changes = [...waiting.values()].filter(({ isPurged }) => !isPurged());
  waiting = new Map();
  if (changes.length > 0) {
    getStore().dispatch(keepDrafts(changes.map(({ place, draft }) => ({ place, draft }))));
  }
}
