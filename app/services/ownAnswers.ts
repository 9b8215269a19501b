import type { ChecklistItem } from 'app/data/checklists/types';
import { recordOf, type Read } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import { applyAnswerChange, findAnswerChange } from 'app/queue/answers';
import { isSame } from 'app/utils/isSame';
import type { Id } from 'app/utils/types';

type Item = Read<ChecklistItem>;
type Response = ChecklistItem['response'];

/** By the ids of the items: what was answered here and isn't saved yet, and what stood there before. */
export type Answers = Record<Id, { response: Response; seen: Response }>;

const NO_ITEMS: Item[] = [];

/** The questions with the answers that the routine has. */
export const itemsOf = ({ checklist, checklistResponse }: Read<Routine>) =>
  (recordOf(checklistResponse) ?? recordOf(checklist))?.items ?? NO_ITEMS;

/** What was answered here lies over what the routine has, in the same way as it will be saved. */
export function responseTo(item: Item, answers: Answers): Response {
  const own = answers[item.id];
  if (!own) return item.response;
  return applyAnswerChange(
    item as ChecklistItem,
    findAnswerChange(item.type, own.seen, own.response),
  );
}

export const isAnyUnsaved = (routine: Read<Routine>, answers: Answers) =>
  itemsOf(routine).some((item) => !isSame(responseTo(item, answers), item.response));
