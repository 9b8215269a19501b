import { useEffect, useState } from 'react';

import { entityLocalId } from 'app/queue/selectors';
import { currentAccountId } from 'app/state/appState/selectors';
import { draftAt, keepDraft, storeDrafts } from 'app/state/drafts/draftAt';
import type { Draft, DraftPlace } from 'app/state/drafts/types';
import { getStore } from 'app/state/store';
import { isSame } from 'app/utils/isSame';
import type { Id } from 'app/utils/types';

import { useNavigation } from './useNavigation';

/** Where the present user's drafts of this kind about a record lie, whichever id it has by now. */
export function draftPlace(kind: string, id: Id): DraftPlace {
  const state = getStore().getState();
  return {
    writer: currentAccountId(state) ?? '',
    key: `${kind} ${entityLocalId(state, id)}`,
  };
}

type Change<Value> = Value | ((last: Value) => Value);

interface Options<Value> {
  /** For a screen that people leave without a question: leaving doesn't mean that they throw the text away. */
  outlastsLeaving?: boolean;
  /** Joins a draft with the value that has been stored since the draft was begun. */
  join?: (newest: Value, draft: Draft<Value>) => Draft<Value>;
}

/**
 * `useState` for something that somebody writes, kept as a draft: it is there again the next time, also after the
 * app has ended. The draft is deleted once its value is `initial` again, or when its writer leaves the screen on
 * purpose. It is kept when a push message or the end of the session closes the screen. For something new `id` is
 * empty; without any id no draft is kept.
 *
 * As long as nothing is written, a plain `initial` may change. Gives the value, its setter, `initial` as it was
 * when the person began, and a function to call once the value is sent: that deletes the draft, while the screen
 * goes on showing the value. Values are plain data, as JSON has it.
 */
export function useDraft<Value>(
  kind: string,
  id: Id | undefined,
  initial: Value | (() => Value),
  { outlastsLeaving = false, join }: Options<Value> = {},
) {
  const navigation = useNavigation();
  const [place] = useState(() => (id === undefined ? undefined : draftPlace(kind, id)));
  const [draft, setDraft] = useState(() => {
    const fresh = initial instanceof Function ? initial() : initial;
    const draft = draftAt<Value>(place);
    if (!draft || !join || isSame(draft.seen, fresh)) return draft ?? { value: fresh, seen: fresh };
    const joined = join(fresh, draft);
    keepDraft(place, joined); // further changes go on from it
    return joined;
  });
  const { value, seen } = initial instanceof Function ? draft : orNewer(draft, initial);

  function change(next: Change<Value>) {
    const resultOf = (last: Value) => (next instanceof Function ? next(last) : next);
    if (!place) {
      setDraft((last) => ({ value: resultOf(last.value), seen }));
      return;
    }
    const changed = resultOf(draftAt<Value>(place)?.value ?? seen);
    setDraft({ value: changed, seen });
    if (isSame(changed, seen)) keepDraft(place);
    else if (navigation.isOpen()) keepDraft(place, { value: changed, seen });
  }

  useEffect(() => {
    const listener = navigation.addListener('didClose', ({ action }) => {
      const isTakenAway = action?.type === 'navigate' || action?.type === 'reset';
      if (isTakenAway || outlastsLeaving) storeDrafts();
      else keepDraft(place);
    });
    return () => listener.remove();
  }, [navigation, place, outlastsLeaving]);

  return [value, change, seen, () => keepDraft(place)] as const;
}

/** A draft that its writer hasn't changed gives way to the present `initial`. */
const orNewer = <Value>(draft: Draft<Value>, initial: Value): Draft<Value> =>
  isSame(initial, draft.seen) || !isSame(draft.value, draft.seen)
    ? draft
    : { value: initial, seen: initial };
