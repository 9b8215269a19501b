import type { IntlShape } from 'react-intl';

import type { ChecklistItem, RoutineChecklist } from 'app/data/checklists/types';
import { idOf, recordOf, type Read } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import { randomId } from 'app/platform/randomId';
import { isAnswered } from 'app/queue/answers';
import { itemsOf, responseTo, type Answers } from 'app/services/ownAnswers';
import { plainNumber } from 'app/utils/digits';
import { isSame } from 'app/utils/isSame';
import type { Id } from 'app/utils/types';

type Item = Read<ChecklistItem>;
type Response = ChecklistItem['response'];

/**
 * One answer more; who puts back what stood there has changed nothing. Who is going on with a text hasn't
 * seen what a colleague has written there meanwhile.
 */
export function withAnswer(
  answers: Answers,
  item: Item,
  response: Response,
  isGoingOn = false,
): Answers {
  const own = isGoingOn && item.type === 'text' ? answers[item.id] : undefined;
  const seen = own ? own.seen : item.response;
  if (!isSame(response, seen) && !(isBlank(response) && isBlank(seen))) {
    return { ...answers, [item.id]: { response, seen } };
  }
  return Object.fromEntries(Object.entries(answers).filter(([id]) => id !== item.id));
}

/**
 * The answer to this question is newer than what a colleague has answered meanwhile. Texts and ticks need
 * none of this: both persons' stay.
 */
export function withNewest(answers: Answers, items: Item[], id: Id | undefined): Answers {
  const item = items.find((one) => one.id === id);
  const own = item && answers[item.id];
  const isShared = item?.type === 'text' || item?.type === 'checkboxes';
  if (!own || isShared || isSame(own.seen, item.response)) return answers;
  return withAnswer(answers, item, own.response);
}

const isBlank = (response: Response) =>
  response === undefined || response === null || response.toString() === '';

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
  if (type === 'select' || type === 'radios' || type === 'checkboxes') {
    const chosen = Array.isArray(response) ? response : [response];
    return options.filter(({ id }) => chosen.includes(id)).map(({ name }) => name);
  }
  return [typeof response === 'number' ? plainNumber(response, intl) : String(response)];
}
