import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { answeredWith } from 'app/data/checklists/answeredWith';
import type { ChecklistItem } from 'app/data/checklists/types';
import type { Read } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import { useDraft } from 'app/services/navigation/useDraft';
import { ANSWERS } from 'app/services/openRounds';
import {
  isAnyUnsaved,
  itemsOf,
  responseTo,
  withAnswer,
  withNewest,
  type Answers,
} from 'app/services/ownAnswers';
import type { Id } from 'app/utils/types';

const NO_ANSWERS: Answers = {};

export type OwnAnswers = ReturnType<typeof useAnswers>;

/**
 * Somebody's own answers to a routine: they stay until they are saved, or the routine is gone. What was
 * answered last is still in hand: no colleague's answer takes its place under the writer's fingers.
 */
export function useAnswers(routine: Read<Routine>) {
  const [kept, setKept] = useDraft(ANSWERS, routine.id, NO_ANSWERS, { outlastsLeaving: true });
  const [inHand, setInHand] = useState<Id>();
  const latest = useRef<Id>(undefined);
  const answers = withNewest(kept, itemsOf(routine), inHand);

  const isUnsaved = isAnyUnsaved(routine, answers);
  const [isEditedAgain, setEditedAgain] = useState(false);
  // Completed elsewhere, the routine lacks what was answered here.
  if (routine.status === 'completed' && !isEditedAgain && isUnsaved) setEditedAgain(true);

  const isOvertaken = answers !== kept;
  const keep = useEffectEvent(() => setKept(answers));
  useEffect(() => {
    if (isOvertaken) keep();
  }, [isOvertaken]);

  // The same one for every letter: 70 questions hold it.
  const answer = (item: Read<ChecklistItem>, response: ChecklistItem['response']) => {
    const isGoingOn = latest.current === item.id;
    latest.current = item.id;
    setInHand(item.id);
    setKept((others) => withAnswer(others, item, response, isGoingOn));
  };
  /** From now on they are the routine's own. */
  const handOver = () => {
    setKept(NO_ANSWERS);
    setEditedAgain(false);
  };
  /** What the routine has stands there again. */
  const discard = () => {
    handOver();
    setInHand(undefined);
    latest.current = undefined;
  };
  // A colleague's tick beside one's own is in nobody's way.
  const isInHand = ({ id, type }: Read<ChecklistItem>) =>
    id === inHand && answeredWith[type] !== 'ticks';
  const shownAnswerTo = (item: Read<ChecklistItem>) =>
    (isInHand(item) ? answers[item.id]?.response : undefined) ?? responseTo(item, answers);
  return {
    answers,
    isUnsaved,
    isEditedAgain,
    editAgain: () => setEditedAgain(true),
    shownAnswerTo,
    answer,
    handOver,
    discard,
  };
}
