import type { ChecklistItem, RoutineChecklist } from 'app/data/checklists/types';
import type { Finding } from 'app/data/findings/types';
import { idOf, idsOf, isLocal, recordOf, without, type Given } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import type { Tesk } from 'app/data/teskKinds';
import { isReadAfterwards } from 'app/state/network/http';
import type { RootState } from 'app/state/store';
import { holds } from 'app/utils/holds';
import { isSame } from 'app/utils/isSame';
import { valueAt } from 'app/utils/paths';
import type { Id } from 'app/utils/types';

import { applyAnswerChange, isAnswered } from './answerChanges';
import { mapLists, type ListChange } from './listChanges';
import { mergeChanges } from './mergeChanges';
import {
  byPresentId,
  FINDING_FIELDS,
  ROUTINE_FIELDS,
  type Answered,
  type FindingChange,
  type RoutineChange,
} from './routineChanges';
import { presentId } from './selectors';
import { isPath, presentChange, presentNames } from './sharedLists';
import { isTextChange, lostText } from './textChanges';
import type { SentChange, TaskData } from './types';

type Fields = typeof ROUTINE_FIELDS;

/** What stood in the round before a change, for each field with a single value that it replaces. */
export function valuesBefore(
  state: RootState,
  there: Routine,
  change: RoutineChange,
): RoutineChange {
  const changes = byPresentId(state, change.findings);
  const findings = there.findings.flatMap((finding) => {
    const edits = changes[finding.id];
    return edits ? [[finding.id, valuesIn(FINDING_FIELDS, { ...finding }, edits)]] : [];
  });
  return {
    ...valuesIn(ROUTINE_FIELDS, { ...there }, change),
    findings: Object.fromEntries(findings),
  };
}

const valuesIn = ({ values, texts }: Fields, record: TaskData, change: TaskData): TaskData =>
  Object.fromEntries(
    values
      .filter((field) => change[field] !== undefined && !texts.includes(field))
      .map((field) => [field, valueOf(record[field])]),
  );

const valueOf = (value: unknown) => idOf(value as Id) || null;

/** The back end's copy of an item that is looked at again. */
export type Copy = Routine | Tesk;

/** What an item lacks of the changes sent from here, as a colleague's save has undone it. */
export interface Lost {
  /** Findings that were raised here and are gone, as they were sent. */
  findings: FindingChange[];
  /** A change that does the rest once more. */
  change: RoutineChange;
}

export function findLost(
  state: RootState,
  copy: Copy,
  sent: SentChange[],
  fields = ROUTINE_FIELDS,
): Lost {
  const all = joinInTurn(
    state,
    sent.map((one) => one.change),
  );
  // A crossing save may bring back the value from before any of the changes.
  const before: RoutineChange[] = sent.flatMap((one) => [one.before, one.change]);
  const lost: Lost = { findings: [], change: {} };

  const findings: Record<Id, FindingChange> = {};
  for (const [id, edits] of Object.entries(all.findings ?? {})) {
    if (!edits) continue; // she has removed it herself
    const there = (copy as Routine).findings.find((one) => one.id === id);
    if (there) {
      const earlier = before.map((one) => byPresentId(state, one.findings)[id] ?? {});
      const lost = lostFields(state, FINDING_FIELDS, there, edits, earlier);
      if (there.teskId) delete lost.teskType; // once a finding has become an item, its kind stays
      if (Object.keys(lost).length > 0) findings[id] = lost;
    } else if (edits.id && !isLocal(id)) lost.findings.push(edits);
  }
  const change: RoutineChange = lostFields(state, fields, copy, all, before);
  if (Object.keys(findings).length > 0) change.findings = findings;
  const { checklist, checklistResponse } = copy as Routine;
  const sheet = recordOf(checklistResponse) ?? recordOf(checklist) ?? {};
  const items = lostAnswers(sheet, all.checklistResponse?.items ?? {});
  if (Object.keys(items).length > 0) {
    change.checklistResponse = { id: all.checklistResponse!.id, items };
  }
  return { ...lost, change };
}

/**
 * The part of a change that is to be looked for again. What the answer to the change lacks already was not taken
 * by the back end, so no colleague can undo it. Answers to questions have a request of their own.
 */
export function takenOf(
  state: RootState,
  answer: Copy,
  { change, before }: Omit<SentChange, 'at'>,
  fields = ROUTINE_FIELDS,
): TaskData {
  if (isReadAfterwards(answer)) return change;
  const { checklistResponse, ...own }: RoutineChange = change;
  const sent = { change: own, before, at: 0 };
  const { findings: edited = {}, ...lost } = findLost(state, answer, [sent], fields).change;
  const findings = Object.entries(own.findings ?? {}).map(([id, edits]) => {
    const lacking = Object.keys(edited[presentId(state, id)] ?? {});
    return [id, edits && without(edits, ...lacking)];
  });
  return {
    ...without(own, ...Object.keys(lost)),
    ...(own.findings && { findings: Object.fromEntries(findings) }),
    ...(checklistResponse && { checklistResponse }),
  };
}

/** The answers to questions that are to be looked for again, as `takenOf` has it. */
export function takenAnswers(
  sheet: RoutineChecklist,
  given: Record<Id, Answered>,
): Record<Id, Answered> {
  if (isReadAfterwards(sheet)) return given;
  const lost = lostAnswers(sheet, given);
  return without(given, ...sheet.items.flatMap(({ id }) => (id in lost ? id : [])));
}

/**
 * Joins changes that were sent one after the other. Of what a change has added to a list, only what its `order`
 * names was really sent: the screen may not have shown earlier additions yet.
 */
export function joinInTurn(state: RootState, changes: RoutineChange[]): RoutineChange {
  const asSent = ({ added, removed, order }: ListChange): ListChange => {
    const brought = presentNames(state, order);
    const isBrought = (one: unknown) => brought.includes(presentNames(state, [one])[0]!);
    return { added: added.filter(isBrought), removed, order };
  };
  const joined = changes.map((change) => mapLists(change, asSent)).reduce(mergeChanges, {});
  const { findings } = joined as RoutineChange;
  const present = findings && { findings: byPresentId(state, findings) };
  return mapLists({ ...joined, ...present }, (list) => ({
    ...list,
    order: [...list.order, ...list.added.filter((one) => !list.order.includes(one))],
  }));
}

function lostFields(
  state: RootState,
  { values, lists }: Fields,
  there: Copy | Finding,
  change: TaskData,
  before: TaskData[],
): TaskData {
  const lost: TaskData = {};
  for (const field of values) {
    const [value, present] = [change[field], valueOf(valueAt(there, field))];
    if (value === undefined) continue;
    if (isTextChange(value)) {
      const again = lostText(`${valueAt(there, field) ?? ''}`, value);
      if (again) lost[field] = again;
      continue;
    }
    // A field is lost only where an earlier value is back: any other value is a colleague's newer one.
    const isEarlier = before.some((one) => one[field] !== undefined && one[field] === present);
    if (isEarlier && !holds(present, valueOf(value))) lost[field] = value;
  }
  for (const field of lists) {
    const list = change[field] as ListChange<string> | undefined;
    if (!list) continue;
    const [present, now] = [idsOf(valueAt(there, field) as Id[]), presentChange(state, list)];
    // A photo that still has no id was deleted from the device.
    const added = now.added.filter((one) => !present.includes(one) && !isPath(one));
    const removed = now.removed.filter((one) => present.includes(one));
    if (added.length + removed.length > 0) lost[field] = { ...list, added, removed };
  }
  return lost;
}

function lostAnswers(sheet: Given<RoutineChecklist>, given: Record<Id, Answered>) {
  const items = (sheet.items ?? []) as ChecklistItem[];
  const lost: Record<Id, Answered> = {};
  for (const [id, answer] of Object.entries(given)) {
    const item = items.find((one) => one.id === id) ?? { response: null };
    if (isTextChange(answer.response)) {
      const again = lostText(`${item.response ?? ''}`, answer.response);
      if (again) lost[id] = { ...answer, response: again };
      continue;
    }
    const response = applyAnswerChange(item, answer.response);
    const isAny = isAnswered({ response }) || isAnswered(item);
    if (isAny && !isSame(response, item.response)) lost[id] = answer;
  }
  return lost;
}
