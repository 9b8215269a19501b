import type { IntlShape } from 'react-intl';

import { answeredWith } from 'app/data/checklists/answeredWith';
import type { ChecklistItem, RoutineChecklist } from 'app/data/checklists/types';
import { idOf, recordOf, type Read } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import { randomId } from 'app/platform/randomId';
import { isAnswered } from 'app/queue/answerChanges';
import { itemsOf, responseTo, type Answers } from 'app/services/ownAnswers';
import { plainNumber } from 'app/utils/digits';

type Item = Read<ChecklistItem>;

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

/** An answer in words, as many lines as it has parts. */
export function responseLines(
  { type, response, options = [] }: Item,
  intl: Pick<IntlShape, 'formatNumber'>,
): string[] {
  if (response === undefined || response === null || response === '') return [];
  const kind = answeredWith[type];
  if (kind === 'option' || kind === 'ticks') {
    const chosen = Array.isArray(response) ? response : [response];
    return options.filter(({ id }) => chosen.includes(id)).map(({ name }) => name);
  }
  return [typeof response === 'number' ? plainNumber(response, intl) : String(response)];
}
