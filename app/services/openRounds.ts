import { createSelector } from 'reselect';

import { createSearchSelector, idsOf, newestFirst } from 'app/data/framework';
import { entity } from 'app/data/routines/entity';
import { isInProgressOf, routineById } from 'app/data/routines/selectors';
import { presentId, unsentRounds } from 'app/queue/selectors';
import { currentAccountId } from 'app/state/appState/selectors';
import { draftAt, keepDraft } from 'app/state/drafts/draftAt';
import type { Draft } from 'app/state/drafts/types';
import { getStore, type RootState } from 'app/state/store';
import { isSame } from 'app/utils/isSame';
import type { Id } from 'app/utils/types';

import { isAnyUnsaved, itemsOf, withNewest, type Answers } from './ownAnswers';

/** The kind of draft that holds somebody's answers to a round. */
export const ANSWERS = 'answers';

/** What people have begun on this device and not saved: it lies in drafts alone. */
export const begunWork = (state: RootState) =>
  Object.values(state.drafts ?? {}).flatMap((own) => begunIn(state, own));

/**
 * The rounds that the signed-in person still has to work on: those that she has started and not completed, and
 * others with answers or changes of hers that aren't sent.
 */
export const openRounds = (state: RootState) => roundsOf(state, wanted(state));

export const hasOpenRounds = (state: RootState) => openRounds(state).length > 0;

const roundsOf = createSearchSelector(
  entity,
  (round, { me, unsent }: { me: Id | undefined; unsent: Id[] }) =>
    isInProgressOf(round, me) || unsent.includes(round.id),
  newestFirst,
);

const wanted = createSelector(
  [
    currentAccountId,
    (state: RootState) =>
      [...idsOf(begunIn(state, draftsOf(state))), ...unsentRounds(state)].join(),
  ],
  (me, ids) => ({ me, unsent: ids.split(',') }),
);

/** Rounds that she has begun to answer and that aren't stored here, as after a crash. */
export const unknownRounds = (state: RootState): Id[] =>
  Object.keys(draftsOf(state)).flatMap((key) => {
    const [kind, id] = partsOf(state, key);
    return kind === ANSWERS && !routineById(state, id) ? [id] : [];
  });

const draftsOf = (state: RootState) => state.drafts?.[currentAccountId(state) ?? ''] ?? {};

/** Forgets drafts of answers that colleagues' newer ones have replaced, also in rounds that aren't open. */
export function forgetReplaced(): void {
  const state = getStore().getState();
  for (const key of Object.keys(draftsOf(state))) {
    const place = { writer: currentAccountId(state)!, key };
    const [kind, id] = partsOf(state, key);
    const round = kind === ANSWERS && routineById(state, id);
    const draft = round && draftAt<Answers>(place);
    if (!draft) continue;
    const value = withNewest(draft.value, itemsOf(round));
    if (value !== draft.value)
      keepDraft(place, isSame(value, draft.seen) ? undefined : { ...draft, value });
  }
}

/** The parts of a draft's key: the kind of draft, and the id of the record that the draft is about. */
function partsOf(state: RootState, key: string): [kind: string, id: Id] {
  const at = key.lastIndexOf(' ');
  return [key.slice(0, at), presentId(state, key.slice(at + 1))];
}

/** What has been begun, and about which record. */
const begunIn = (state: RootState, drafts: Record<string, Draft>) =>
  Object.entries(drafts).flatMap(([key, { value }]) => {
    const [kind, id] = partsOf(state, key);
    const round = kind === ANSWERS && routineById(state, id);
    // Colleagues may have given the same answers.
    return round && !isAnyUnsaved(round, value as Answers) ? [] : [{ id, value }];
  });
