import type { ChecklistItem, RoutineChecklist } from 'app/data/checklists/types';
import { fields as findingFields } from 'app/data/findings/fields';
import type { Finding } from 'app/data/findings/types';
import { idOf, idsOf, isLocal, recordOf, type Given } from 'app/data/framework';
import { pathsTo } from 'app/data/framework/fields';
import { fields as routineFields } from 'app/data/routines/fields';
import type { Routine } from 'app/data/routines/types';
import { improvementIdeaKind, quickActionKind } from 'app/data/teskKinds';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { applyAnswerChange, type AnswerChange } from './answerChanges';
import { findListChange, type ListChange } from './listChanges';
import { mergeChanges } from './mergeChanges';
import { addedIn, isPath, withSharedChange } from './sharedLists';
import { presentId } from './selectors';
import { applyTextChange, isTextChange } from './textChanges';
import type { TaskData } from './types';
import { withIds } from './withIds';

/**
 * What a person changed in a routine. Colleagues work on the same one, so a task holds neither the
 * routine nor its lists, only what she added, changed or took away. Records that the back end has are named by
 * their ids; those that only this device has are there as a whole.
 */
export type RoutineChange = TaskData & {
  /** By the ids of the findings; null for a finding that she removed. */
  findings?: Record<Id, FindingChange | null>;
  /** Her answers, each with its question. */
  checklistResponse?: { id: Id; items: Record<Id, Answered> };
};

export type Answered = Omit<Given<ChecklistItem>, 'response'> & { response: AnswerChange };

export type FindingChange = TaskData & {
  /** Only a whole finding, raised here, has an id; a change of a finding has none. */
  id?: Id;
  situation?: string;
};

/** What people change of a record: the fields with a single value, shared texts among them, and the lists. */
const changeable = (table: object) => ({
  values: pathsTo(table, ({ is, isGiven }) => is !== 'list' && !isGiven),
  texts: pathsTo(table, ({ is, isShared }) => is === 'text' && isShared),
  lists: pathsTo(table, ({ is, isShared }) => is === 'list' && isShared),
});

export const ROUTINE_FIELDS = changeable(routineFields);
export const FINDING_FIELDS = changeable(findingFields);

/** By the kinds of items that are looked at again after each save. */
export const ITEM_FIELDS = {
  routine: ROUTINE_FIELDS,
  quickAction: changeable(quickActionKind.fields),
  improvementIdea: changeable(improvementIdeaKind.fields),
};

/** All that people change of a record, as the back end takes it. */
export function sentFields({ values, lists }: typeof ROUTINE_FIELDS, record: TaskData): TaskData {
  const isKnown = (field: string) => record[field] !== undefined;
  return Object.fromEntries([
    ...values.filter(isKnown).map((field) => [field, idOf(record[field] as Id) ?? null]),
    ...lists.map((field) => [field, sentIds(record[field] ?? [])]),
  ]);
}

/** A photo that still has no id was deleted from the device. */
export const sentIds = (list: unknown): Id[] => idsOf(list as Id[]).filter((id) => !isPath(id));

/** A finding that only this device has, as a change: nobody else has put anything into its lists yet. */
export function raisedFinding(finding: Given<Finding>): FindingChange {
  const raised = withIds(finding);
  for (const field of FINDING_FIELDS.lists) {
    raised[field] = findListChange([], (raised[field] ?? []) as Id[]);
  }
  return raised;
}

/**
 * What changed in findings, by their present ids. A finding that was raised here may have been changed
 * under both of its ids.
 */
export function byPresentId(
  state: RootState,
  changes: RoutineChange['findings'] = {},
): Record<Id, FindingChange | null> {
  const known: Record<Id, FindingChange | null> = {};
  for (const [id, change] of Object.entries(changes)) {
    const present = presentId(state, id);
    const earlier = present in known ? known[present]! : {};
    known[present] = earlier && change && mergeChanges(earlier, change);
  }
  return known;
}

/** The photos that the change adds and the back end may lack, those of findings too. */
export const newPhotos = (change: RoutineChange): Id[] =>
  [change, ...Object.values(change.findings ?? {})]
    .flatMap((one) => Object.values(one ?? {}).flatMap(addedIn))
    .filter(isPath);

/** The routine with the change in it, whatever colleagues have made of it meanwhile. */
export function applyRoutineChange(
  state: RootState,
  routine: Given<Routine>,
  change: RoutineChange,
): Given<Routine> {
  const changes = byPresentId(state, change.findings);
  const changeOf = (one: Given<Finding> | Id) => changes[presentId(state, idOf(one)!)];
  const kept = (routine.findings ?? []).filter((one) => changeOf(one) !== null);
  const changed = kept.map((one) => {
    const edits = changeOf(one);
    if (!edits || typeof one === 'string') return one;
    // Once a finding has become an idea or a quick action, its kind stays.
    const fitting = one.teskId ? { ...edits, teskType: undefined } : edits;
    return withFields(state, FINDING_FIELDS, one, fitting);
  });
  const added = Object.entries(changes)
    .filter(([id, one]) => isLocal(id) && one?.id && !kept.some((known) => idOf(known) === id))
    .map(([, one]) => ({ ...wholeFinding(state, one!), routine: routine.id }));

  const { checklistResponse } = change;
  return {
    ...withFields(state, ROUTINE_FIELDS, routine, change),
    findings: [...changed, ...added],
    ...(checklistResponse && { checklistResponse: withAnswers(state, routine, checklistResponse) }),
  };
}

/** A finding that only this device has, with the edits that were made to it since. */
export function wholeFinding(state: RootState, finding: FindingChange): Given<Finding> {
  const bare = { ...finding, media: [], assignees: [] };
  return withFields<Given<Finding>>(state, FINDING_FIELDS, bare, finding);
}

function withFields<Item extends object>(
  state: RootState,
  { values, lists }: typeof ROUTINE_FIELDS,
  record: Item,
  change: TaskData,
): Item {
  const changed = { ...record } as TaskData;
  for (const field of values) {
    // A whole finding, which was raised here, empties no field of the stored one.
    const value = change[field];
    const isMeant = change.id ? value : value !== undefined;
    if (isTextChange(value)) {
      changed[field] = applyTextChange((changed[field] ?? '') as string, value);
    } else if (isMeant) changed[field] = value;
  }
  for (const field of lists) {
    if (!change[field]) continue;
    const held = new Map(((changed[field] ?? []) as { id?: Id }[]).map((one) => [idOf(one)!, one]));
    const ids = withSharedChange(state, [...held.keys()], change[field] as ListChange);
    changed[field] = ids.map((id) => held.get(id) ?? id);
  }
  return changed as Item;
}

function withAnswers(
  state: RootState,
  { checklist, checklistResponse }: Given<Routine>,
  { id, items }: NonNullable<RoutineChange['checklistResponse']>,
): Given<RoutineChecklist> {
  const sheet: Given<RoutineChecklist> = recordOf(checklistResponse) ?? recordOf(checklist) ?? {};
  const questions = sheet.items ?? [];
  // The checklist may have lost a question since she answered it.
  const lost = Object.values(items)
    .filter((item) => !questions.some((one) => one.id === item.id))
    .map((item): Given<ChecklistItem> => ({ ...item, response: null }));
  return {
    ...sheet,
    id: idOf(checklistResponse) ?? presentId(state, id),
    items: [...questions, ...lost].map((item) => {
      const answer = items[item.id!];
      return answer ? { ...item, response: applyAnswerChange(item, answer.response) } : item;
    }),
  };
}
