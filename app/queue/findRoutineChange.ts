import type { RoutineChecklist } from 'app/data/checklists/types';
import type { Finding } from 'app/data/findings/types';
import { idOf, idsOf, recordOf, recordsOf, type Given, type Read } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import type { RootState } from 'app/state/store';
import { isSame } from 'app/utils/isSame';
import type { Id } from 'app/utils/types';

import { findAnswerChange } from './answerChanges';
import { OPERATIONS } from './constants';
import { findListChange } from './listChanges';
import { joinedData } from './mergeChanges';
import { presentNames } from './sharedLists';
import {
  byPresentId,
  FINDING_FIELDS,
  raisedFinding,
  ROUTINE_FIELDS,
  type Answered,
  type FindingChange,
  type RoutineChange,
} from './routineChanges';
import { isCreationWaiting, jobError, laterTasks, presentId, tasksByJobId } from './selectors';
import { findTextChange } from './textChanges';
import type { TaskData } from './types';

interface Copies {
  before: Given<Routine>;
  after: Given<Routine>;
  /**
   * Whether `before` is the very copy that the person had in front of her: then she took away what `after`
   * lacks. Otherwise what is lacking may have come since, and she never saw it.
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

/** Joins the changes of a routine that wait behind those being sent, or those of the given `tasks`. */
export const waitingRoutineChange = (
  state: RootState,
  id: Id,
  tasks = laterTasks(state, id),
): RoutineChange => joinedData(tasks.filter((task) => task.op === OPERATIONS.UPDATE));

/**
 * The id whose sync status a finding shows: its own, or that of its round, if a change of the finding has
 * failed there.
 */
export function syncIdOf(
  state: RootState,
  { id, routine }: Pick<Read<Finding>, 'id' | 'routine'>,
): Id {
  if (!jobError(state, routine) || isCreationWaiting(state, routine)) return id;
  return isFindingChanged(state, { id, routine }) ? routine : id;
}

/** Whether changes of a finding wait with those of its round. */
export const isFindingChanged = (
  state: RootState,
  { id, routine }: { id: Id; routine: Id },
): boolean =>
  tasksByJobId(state, routine).some(
    ({ data }) => presentId(state, id) in byPresentId(state, (data as RoutineChange).findings),
  );

function differences(
  state: RootState,
  { values, texts, lists }: typeof ROUTINE_FIELDS,
  before: TaskData,
  after: TaskData,
  mayRemove: boolean,
): TaskData {
  const change: TaskData = {};
  for (const field of values) {
    const [old, now] = [valueOf(before[field]), valueOf(after[field])];
    if (after[field] !== undefined && old !== now && (mayRemove || now)) {
      change[field] = texts.includes(field)
        ? findTextChange(old ?? '', now ?? '')
        : (now ?? after[field]);
    }
  }
  for (const field of lists) {
    const list = after[field];
    if (!Array.isArray(list)) continue;
    const left = presentNames(state, idsOf(list));
    const old = presentNames(state, idsOf(before[field] as Id[]));
    const seen = mayRemove ? old : old.filter((id) => left.includes(id));
    if (!isSame(seen, left)) change[field] = findListChange(seen, left);
  }
  return change;
}

/** The id of a related record, or the plain value; an empty text counts as none. */
const valueOf = (value: unknown) => idOf(value as Id) || null;

function changedFindings(state: RootState, { before, after, mayRemove }: Copies) {
  const changes: Record<Id, FindingChange | null> = {};
  if (!after.findings) return changes;
  const nameOf = (id: Id) => presentId(state, id);
  const old = byId(before.findings, nameOf);
  for (const [id, finding] of Object.entries(byId(after.findings, nameOf))) {
    const change = old[id]
      ? differences(state, FINDING_FIELDS, old[id], finding, mayRemove)
      : raisedFinding(finding);
    if (Object.keys(change).length > 0) changes[id] = change;
  }
  if (!mayRemove) return changes;
  const left = idsOf(after.findings).map(nameOf);
  for (const id in old) {
    if (!left.includes(id)) changes[id] = null;
  }
  return changes;
}

function changedAnswers({ before, after, mayRemove }: Copies) {
  const changes: Record<Id, Answered> = {};
  if (after.checklistResponse === undefined) return changes;
  const [old, now] = [answersTo(before), answersTo(after)];
  for (const [id, item] of Object.entries({ ...old, ...now })) {
    const [earlier = null, response = null] = [old[id]?.response, now[id]?.response];
    const isGiven = response !== null && response !== '' && !isSame(response, []);
    if (isSame(earlier, response) || !(isGiven || mayRemove)) continue;
    changes[id] = {
      ...item,
      referenceMedia: idsOf(item.referenceMedia),
      response: findAnswerChange(item.type, earlier, response),
    };
  }
  return changes;
}

const answersTo = ({ checklistResponse }: Given<Routine>) =>
  byId(recordOf<Given<RoutineChecklist>>(checklistResponse)?.items);

/** The records of a list under their ids, or under what `nameOf` makes of these. */
const byId = <One extends { id?: Id }>(
  list: readonly (One | Id)[] | undefined,
  nameOf = (id: Id) => id,
): Record<Id, One> =>
  Object.fromEntries(recordsOf(list).flatMap((one) => (one.id ? [[nameOf(one.id), one]] : [])));
