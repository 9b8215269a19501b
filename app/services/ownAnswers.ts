import { answeredWith } from 'app/data/checklists/answeredWith';
import type { ChecklistItem } from 'app/data/checklists/types';
import { recordOf, type Read } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import { applyAnswerChange, findAnswerChange } from 'app/queue/answerChanges';
import { isSame } from 'app/utils/isSame';
import type { Id } from 'app/utils/types';

type Item = Read<ChecklistItem>;
type Response = ChecklistItem['response'];

/** By the ids of the questions: answers given here that aren't saved yet, and the answers from before these. */
export type Answers = Record<Id, { response: Response; seen: Response }>;

const NO_ITEMS: Item[] = [];

/** The questions with the answers that the routine has. */
export const itemsOf = ({ checklist, checklistResponse }: Read<Routine>) =>
  (recordOf(checklistResponse) ?? recordOf(checklist))?.items ?? NO_ITEMS;

/** The answer to show: the one given here, laid over the routine's in the same way as it will be saved. */
export function responseTo(item: Item, answers: Answers): Response {
  const own = answers[item.id];
  if (!own) return item.response;
  return applyAnswerChange(item, findAnswerChange(item.type, own.seen, own.response));
}

export const isAnyUnsaved = (routine: Read<Routine>, answers: Answers) =>
  itemsOf(routine).some((item) => !isSame(responseTo(item, answers), item.response));

/**
 * Adds an answer, or takes it out if it is the same as the routine's again. `isGoingOn` means that she is still
 * typing in the same text: she hasn't seen lines that a colleague has written there meanwhile.
 */
export function withAnswer(
  answers: Answers,
  item: Item,
  response: Response,
  isGoingOn = false,
): Answers {
  const own = isGoingOn && answeredWith[item.type] === 'text' ? answers[item.id] : undefined;
  const seen = own ? own.seen : item.response;
  if (!isSame(response, seen) && !(isBlank(response) && isBlank(seen))) {
    return { ...answers, [item.id]: { response, seen } };
  }
  return Object.fromEntries(Object.entries(answers).filter(([id]) => id !== item.id));
}

/**
 * Drops answers that a colleague has replaced, once a newer copy of the routine has come; but never `inHand`, the
 * one that she is just giving. Texts and ticks always stay, as those of both people are joined.
 */
export function withNewest(answers: Answers, items: Item[], inHand?: Id): Answers {
  return items.reduce((left, item) => {
    const own = left[item.id];
    const isShared = ['text', 'ticks'].includes(answeredWith[item.type]);
    if (!own || isShared || isSame(own.seen, item.response)) return left;
    if (item.id === inHand) return withAnswer(left, item, own.response);
    const isReplaced = isSame(responseTo(item, left), item.response);
    return isReplaced ? withAnswer(left, item, item.response) : left;
  }, answers);
}

const isBlank = (response: Response) =>
  response === undefined || response === null || response.toString() === '';
