import { answeredWith } from 'app/data/checklists/answeredWith';
import type { ChecklistItem } from 'app/data/checklists/types';
import { hasSameMembers } from 'app/utils/hasSameMembers';
import { isSame } from 'app/utils/isSame';

import { applyListChange, findListChange, isListChange, type ListChange } from './listChanges';
import { applyTextChange, findTextChange, isTextChange, type TextChange } from './textChanges';

type Response = ChecklistItem['response'];

/**
 * What somebody answered to a question of a round, which colleagues answer too: kept with the answer that she
 * had before her, so that hers can be laid over the one that the back end has by then.
 */
export type AnswerChange = TextChange | ListChange<string> | Choice;

/** The answer to a question that takes only one. */
interface Choice {
  /** The answers that she found and gave, in turn; her latest is the last. */
  choices: Response[];
}

export const findAnswerChange = (
  type: ChecklistItem['type'] | undefined,
  seen: Response,
  left: Response,
): AnswerChange => {
  const kind = type && answeredWith[type];
  if (kind === 'text') return findTextChange(`${seen ?? ''}`, `${left ?? ''}`);
  if (kind === 'ticks') return findListChange(listIn(seen), listIn(left));
  return { choices: [seen ?? null, left ?? null] };
};

export const isChoice = (value: unknown): value is Choice =>
  Array.isArray((Object(value) as Partial<Choice>).choices);

/** Two answers, one after the other, as a single one. */
export const joinChoices = (earlier: Choice, later: Choice): Choice => ({
  choices: [...earlier.choices, ...later.choices],
});

/**
 * The one rule for what several people answer to a question: what they have written stays, line by line,
 * and so does each tick. Where only one answer is possible, a colleague's newer one counts.
 */
export function applyAnswerChange(
  item: { response?: Response },
  change: AnswerChange,
): ChecklistItem['response'] {
  const { response: there } = item;
  if (isListChange(change)) {
    const [before, after] = [listIn(there), applyListChange(listIn(there), change)];
    return hasSameMembers(before, after) ? before : after;
  }
  if (isTextChange(change)) {
    const text = isAnswered(item)
      ? applyTextChange(`${there}`, change)
      : change.edits.at(-1)!.at(-1);
    return text || null;
  }
  const isUntouched = !isAnswered(item) || change.choices.some((one) => isSame(one, there));
  return isUntouched ? change.choices.at(-1) : there;
}

export function isAnswered({ response }: { response?: Response }): boolean {
  if (typeof response === 'string') return response.trim() !== '';
  return Array.isArray(response) ? response.length > 0 : typeof response === 'number';
}

const listIn = (response: Response): string[] => (Array.isArray(response) ? response : []);
