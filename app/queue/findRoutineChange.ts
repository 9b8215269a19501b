import type { ChecklistItem, RoutineChecklist } from 'app/data/checklists/types';
import type { Finding } from 'app/data/findings/types';
import { idOf, idsOf, type Given } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import type { RootState } from 'app/state/store';
import { isSame } from 'app/utils/isSame';
import type { Id } from 'app/utils/types';

import { OPERATIONS } from './constants';
import { findListChange, isListChange } from './listChanges';
import { byId, joinedData } from './mergeChanges';
import { presentNames } from './sharedLists';
import {
  byPresentId,
  FINDING_FIELDS,
  ROUTINE_FIELDS,
  type FindingChange,
  type RoutineChange,
} from './routineChanges';
import { laterTasks, presentId } from './selectors';
import type { TaskData } from './types';
import { withIds } from './withIds';

interface Copies {
  before: Given<Routine>;
  after: Given<Routine>;
  /**
   * The person had the very copy `before` in front of her: what is missing after she took away.
   * Otherwise it may have come since.
   */
  mayRemove: boolean;
}

/** What a person changed in a routine. */
export function findRoutineChange(state: RootState, copies: Copies): RoutineChange {
  const { before, after, mayRemove } = copies;
  const change: RoutineChange = differences(state, ROUTINE_FIELDS, before, after, mayRemove);
  if (!mayRemove && change.status !== 'completed') delete change.status;
  const findings = changedFindings(state, copies);
  if (Object.keys(findings).length > 0) change.findings = findings;
  const items = changedAnswers(copies);
  const id = idOf(after.checklistResponse) ?? idOf(before.checklistResponse);
  if (id && Object.keys(items).length > 0) change.checklistResponse = { id, items };
  return change;
}

/** What the task of an update says. Earlier versions queued the routine whole, as it was known here. */
export const routineChangeOf = (state: RootState, data: TaskData): RoutineChange =>
  data.id ? findRoutineChange(state, { before: {}, after: data, mayRemove: false }) : data;

/** What the changes of a routine come to that still wait to be sent. */
export function waitingRoutineChange(state: RootState, id: Id): RoutineChange {
  const edits = laterTasks(state, id).filter((task) => task.op === OPERATIONS.UPDATE);
  return edits.length > 0 ? routineChangeOf(state, joinedData(edits)) : {};
}

function differences(
  state: RootState,
  { values, lists }: typeof ROUTINE_FIELDS,
  before: TaskData,
  after: TaskData,
  mayRemove: boolean,
): TaskData {
  const change: TaskData = {};
  for (const field of values) {
    const [old, now] = [valueOf(before[field]), valueOf(after[field])];
    if (after[field] !== undefined && old !== now && (mayRemove || now)) {
      change[field] = now ?? after[field];
    }
  }
  for (const field of lists) {
    const list = after[field];
    if (isListChange(list)) change[field] = list; // an earlier version's task, joined with a new one
    if (!Array.isArray(list)) continue;
    const left = presentNames(state, idsOf(list));
    const old = presentNames(state, idsOf(before[field] as Id[]));
    const read = mayRemove ? old : old.filter((id) => left.includes(id));
    if (!isSame(read, left)) change[field] = findListChange(read, left);
  }
  return change;
}

/** Of a related record its id; of a text the text, where none and an empty one are the same. */
const valueOf = (value: unknown) => idOf(value as Id) || null;

function changedFindings(state: RootState, { before, after, mayRemove }: Copies) {
  const changes: Record<Id, FindingChange | null> = {};
  if (!after.findings) return changes;
  const old = byPresentId<Given<Finding>>(state, before.findings);
  const now = byPresentId<Given<Finding> | null>(state, after.findings);
  for (const [id, finding] of Object.entries(now)) {
    if (!finding || !old[id]) {
      changes[id] = finding && withIds(finding);
      continue;
    }
    const change = differences(state, FINDING_FIELDS, old[id], finding, mayRemove);
    if (Object.keys(change).length > 0) changes[id] = change;
  }
  if (!mayRemove) return changes;
  const left = idsOf(after.findings).map((id) => presentId(state, id));
  for (const id in old) {
    if (!left.includes(id)) changes[id] = null;
  }
  return changes;
}

function changedAnswers({ before, after, mayRemove }: Copies) {
  const changes: Record<Id, Given<ChecklistItem>> = {};
  if (after.checklistResponse === undefined) return changes;
  const [old, now] = [answersTo(before), answersTo(after)];
  for (const [id, item] of Object.entries({ ...old, ...now })) {
    const [earlier = null, response = null] = [old[id]?.response, now[id]?.response];
    const isGiven = response !== null && response !== '' && !isSame(response, []);
    if (isSame(earlier, response) || !(isGiven || mayRemove)) continue;
    changes[id] = { ...item, referenceMedia: idsOf(item.referenceMedia), response };
  }
  return changes;
}

const answersTo = ({ checklistResponse }: Given<Routine>) =>
  byId<Given<ChecklistItem>>((checklistResponse as Given<RoutineChecklist> | null)?.items);
