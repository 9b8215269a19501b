import type { Read } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import { draftPlace, useDraft } from 'app/services/navigation/useDraft';
import { draftAt } from 'app/state/drafts/draftAt';
import type { Id } from 'app/utils/types';

import { isAnyUnsaved, type Answers } from './responses';

const KIND = 'answers';
export const NO_ANSWERS: Answers = {};

/** Somebody's own answers to a routine: they stay until they are saved, or the routine is gone. */
export const useAnswers = (routineId: Id) =>
  useDraft(KIND, routineId, NO_ANSWERS, { outlastsLeaving: true });

/** Whether the present user has answers that the routine lacks. */
export function hasUnsavedAnswers(routine: Read<Routine>): boolean {
  const draft = draftAt<Answers>(draftPlace(KIND, routine.id));
  return draft !== undefined && isAnyUnsaved(routine, draft.value);
}
