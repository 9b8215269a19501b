import { isRecord } from 'app/utils/isRecord';

import { isChoice, joinChoices } from './answerChanges';
import { isListChange, joinListChanges } from './listChanges';
import { isTextChange, joinTextChanges } from './textChanges';
import type { QueueTask, TaskData } from './types';

/**
 * Two edits of one item as a single one: records join key by key at every depth, while a list, a
 * null or any other later value takes the place of the earlier one. Changes of a list or a text that
 * several people share add up.
 */
export function mergeChanges(earlier: TaskData, later: TaskData): TaskData {
  const merged = { ...earlier };
  for (const [key, value] of Object.entries(later)) {
    const before = merged[key];
    if (value !== undefined) merged[key] = joined(before, value);
  }
  return merged;
}

/** Joins edits, given first to last, into a single one. */
export const joinedData = (edits: QueueTask[]): TaskData =>
  edits.map((task) => task.data).reduce(mergeChanges, {});

/**
 * Whether an edit fills a record that the edit before has emptied. The back end joins the record it gets with
 * the one it has: if the two edits went out as one, the old fields would stay.
 */
export const fillsAgain = (earlier: TaskData, later: TaskData): boolean =>
  Object.entries(later).some(([key, value]) => {
    const before = earlier[key];
    if (!isRecord(value) || isListChange(value)) return false;
    return before === null || (isRecord(before) && fillsAgain(before, value));
  });

function joined(before: unknown, value: unknown): unknown {
  if (isListChange(before) && isListChange(value)) return joinListChanges(before, value);
  if (isTextChange(before) && isTextChange(value)) return joinTextChanges(before, value);
  if (isChoice(before) && isChoice(value)) return joinChoices(before, value);
  return isRecord(before) && isRecord(value) ? mergeChanges(before, value) : value;
}
