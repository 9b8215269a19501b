import type { IntlShape } from 'react-intl';

import type { ChecklistItem, RoutineChecklist } from 'app/data/checklists/types';
import { idOf, recordOf, type Read } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import { randomId } from 'app/platform/randomId';
import { plainNumber } from 'app/utils/digits';
import type { Id } from 'app/utils/types';

type Item = Read<ChecklistItem>;

/** By the ids of the items: what was answered here and isn't saved yet. */
export type Answers = Record<Id, ChecklistItem['response']>;

const NO_ITEMS: Item[] = [];

/** The questions with the answers that the routine has. */
export const itemsOf = ({ checklist, checklistResponse }: Read<Routine>) =>
  (recordOf(checklistResponse) ?? recordOf(checklist))?.items ?? NO_ITEMS;

/** What was answered here lies over what the routine has. */
export const responseTo = ({ id, response }: Item, answers: Answers) =>
  id in answers ? answers[id] : response;

/** What a routine's answers are saved as; null when there are none. */
export function checklistResponseOf(
  routine: Read<Routine>,
  answers: Answers,
): Read<RoutineChecklist> | null {
  const items = itemsOf(routine).map((item) => ({ ...item, response: responseTo(item, answers) }));
  if (!items.some(isAnswered)) return null;
  const id = idOf(routine.checklistResponse) ?? `local-${randomId()}`;
  return { ...recordOf(routine.checklist), id, items };
}

function isAnswered({ response }: Item): boolean {
  if (typeof response === 'string') return response.trim() !== '';
  return Array.isArray(response) ? response.length > 0 : typeof response === 'number';
}

/** An answer in words, as many lines as it has parts. */
export function responseLines(
  { type, response, options = [] }: Item,
  intl: Pick<IntlShape, 'formatNumber'>,
): string[] {
  if (response === undefined || response === null || response === '') return [];
  if (type === 'select' || type === 'radios' || type === 'checkboxes') {
    const chosen = Array.isArray(response) ? response : [response];
    return options.filter(({ id }) => chosen.includes(id)).map(({ name }) => name);
  }
  return [typeof response === 'number' ? plainNumber(response, intl) : String(response)];
}
