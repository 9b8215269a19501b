/**
 * The one way in which answers of the back end get into the tables. An answer shows the state at the moment
 * when it was asked for, so some of it stays out:
 *
 * - a record that was deleted here since it was asked for,
 * - a record with changes that wait to be sent, or were sent since,
 * - a finding that shows already under its local id,
 * - a field that was changed here since, or by a newer answer,
 * - a field that is just being changed on the back end, or was when it was asked for.
 */
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import {
  isReplacedBy,
  tableOf,
  type DataAction,
  type DataPayload,
  type ResourceKey,
  type Stored,
  type Records,
  type Table,
} from 'app/data/framework';
import type { Finding } from 'app/data/findings/types';
import { momentOf, nextNumber, type Moment } from 'app/state/network/moments';
import { now, read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import { isSame } from 'app/utils/isSame';
import type { Id } from 'app/utils/types';

import { byPresentId, type RoutineChange } from './routineChanges';
import { isUnchangedSince, tasksByJobId } from './selectors';
import { replaceOld, shownOnce } from './shownOnce';

type Fields = Record<string, unknown>;

/** For each stored record: when the newest answer that holds it was asked for, and when the last one came. */
const broughtBy = new WeakMap<object, { asked: number; came: number }>();

/**
 * Puts into the tables what is still current of an answer:
 * `yield* saveCurrent(page, saveList(page.results))`. `answersQueue`: the answer already contains the queued
 * changes.
 */
export function* saveCurrent(
  answer: object,
  save: DataAction,
  { answersQueue = false } = {},
): SagaIterator<void> {
  const once = yield* shownOnce(save);
  const before = yield* read(now);
  const payload = currentPart(before, answer, once, answersQueue);
  yield put({ ...save, payload });
  yield* replaceOld(before, payload);
  const [{ order }, came] = [momentOf(answer), nextNumber()];
  for (const [key, copies] of entriesOf(payload)) {
    const [earlier, table] = [tableIn(before, key), yield* read(tableIn, key)];
    for (const id in copies) {
      if (!table[id]) continue;
      const asked = Math.max(order, broughtBy.get(earlier[id]!)?.asked ?? 0);
      broughtBy.set(table[id], { asked, came });
    }
  }
}

/**
 * The stored records that an answer would hold if they were on the back end as they are here, and doesn't:
 * colleagues have finished, taken over or deleted them, and no list will say which. Leaves out records that
 * came or changed since the answer was asked for, and those with waiting changes.
 */
export function* leftOut<K extends ResourceKey>(
  answer: object,
  key: K,
  wouldHold: (record: Stored<Records[K]>) => boolean,
): SagaIterator<Stored<Records[K]>[]> {
  const { state: then, order } = momentOf(answer);
  const before = tableOf(key)(then);
  return yield* read((state) =>
    Object.entries<Stored<Records[K]>>(tableOf(key)(state)).flatMap(([id, record]) =>
      record === before[id] &&
      (broughtBy.get(record)?.came ?? 0) <= order &&
      wouldHold(record) &&
      isUnchangedSince(state, then.queue, id)
        ? record
        : [],
    ),
  );
}

interface Change {
  underWay: number;
  ended: number;
}

/** The fields that are being changed on the back end, or were last, by record and name. */
const changes = new Map<Id, Record<string, Change>>();

/** For the answer to a change: when that change ended. */
const ends = new WeakMap<object, number>();

/**
 * Sends a change of these fields of a record. Copies that were asked for before the change had arrived may lack
 * it, and leave these fields as they are here. The answer to the change goes to `saveCurrent` like all others.
 */
export function* changing<Result>(
  id: Id,
  fields: string[],
  send: SagaIterator<Result>,
): SagaIterator<Result> {
  const own = changes.get(id) ?? {};
  changes.set(id, own);
  const touched = fields.map((field) => (own[field] ??= { underWay: 0, ended: 0 }));
  for (const change of touched) change.underWay += 1;
  let answer: Result | undefined;
  try {
    answer = yield* send;
    return answer;
  } finally {
    const ended = nextNumber();
    if (answer instanceof Object) ends.set(answer, ended);
    for (const change of touched) Object.assign(change, { underWay: change.underWay - 1, ended });
  }
}

/** What of these records, which an answer has brought, is still current. */
export function currentPart(
  state: RootState,
  answer: object,
  { type, payload }: Partial<DataAction> & { payload: DataPayload },
  answersQueue = false,
): DataPayload {
  const asked = momentOf(answer);
  const then = asked.state;
  const deleted = new Set(
    entriesOf(payload).flatMap(([key, copies]) => {
      // Entries of the feed come and go with the lists: an entry counts as deleted only with its item.
      if (key === 'streamItems') return [];
      const [table, before] = [tableIn(state, key), tableIn(then, key)];
      return Object.keys(copies).filter((id) => id in before && !(id in table));
    }),
  );
  const { findings = {}, routines = {} } = payload;
  for (const finding of Object.values(findings)) {
    const isDeleted = [then, state].some((one) => isTakenAway(one, finding));
    if (isDeleted || deleted.has(finding.routine)) deleted.add(finding.id);
  }

  // Changes of findings and answers wait with those of their round.
  const rounds = new Map<unknown, Id>([
    ...Object.values(findings).map(({ id, routine }) => [id, routine] as const),
    ...Object.values(routines).map((round) => [round.checklistResponse, round.id] as const),
  ]);
  const isWaiting = (id: Id) =>
    !answersQueue && !isUnchangedSince(state, then.queue, rounds.get(id) ?? id);

  const current = entriesOf(payload).map(([key, copies]) => {
    const [table, before] = [tableIn(state, key), tableIn(then, key)];
    const changedFields = (id: Id) => {
      const [record, earlier] = [table[id]!, before[id]];
      const isOld = record === earlier || isOlder(record, asked);
      const own = changes.get(id);
      if (isOld && !own) return [];
      return Object.entries(record).filter(
        ([field, value]) =>
          isChanging(answer, own?.[field]) || (!isOld && !isSame(value, earlier?.[field])),
      );
    };
    const records = Object.entries(copies).flatMap(([id, copy]) => {
      if (deleted.has(id)) return [];
      // While changes of a round wait, what is new in it stays out as well.
      const round = rounds.get(id);
      const isInKnownRound = round && round in routines && round in tableIn(state, 'routines');
      if (!table[id]) return isInKnownRound && isWaiting(id) ? [] : [[id, copy]];
      const held = isWaiting(id) ? table[id] : Object.fromEntries(changedFields(id));
      return [[id, { ...copy, ...held }]];
    });
    const added =
      type && isReplacedBy(key, type)
        ? Object.entries(table).filter(([id]) => !(id in before) && !(id in copies))
        : [];
    return [key, Object.fromEntries([...records, ...added])];
  });
  return Object.fromEntries(current) as DataPayload;
}

/** Whether a change that waits takes this finding off its round. */
const isTakenAway = (state: RootState, { id, routine }: Stored<Finding>) =>
  tasksByJobId(state, routine).some(
    ({ data }) => byPresentId(state, (data as RoutineChange).findings)[id] === null,
  );

const entriesOf = (payload: DataPayload) =>
  Object.entries(payload) as unknown as [ResourceKey, Table<Fields>][];

const tableIn = (state: RootState, key: ResourceKey) =>
  tableOf(key)(state) as unknown as Table<Fields>;

/** Whether a record came with an answer that was asked for before this one. */
const isOlder = (record: object, { order }: Moment) =>
  (broughtBy.get(record)?.asked ?? Infinity) < order;

/** Whether an answer may lack a change. */
const isChanging = (answer: object, change: Change | undefined) =>
  change !== undefined &&
  (change.underWay > 0 ||
    (change.ended > momentOf(answer).order && change.ended !== ends.get(answer)));
