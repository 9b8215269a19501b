/*
 * Fetches routines, their definitions and findings, and brings the store in line with the answers.
 * A list is stored first; then a forked follow-up looks after items that the device holds and the
 * answer should have contained. Single fetches also settle what happens to an item the back end no
 * longer has, with regard to changes that still wait in the queue. Routines from either kind of
 * fetch pass through saveRoutines, which has to know whether a routine came alone, since a list
 * may leave out its findings.
 */
import type { SagaIterator } from 'redux-saga';
import { call, fork, put } from 'redux-saga/effects';

import { oneOf, pageOf } from 'app/data/answers';
import { ask } from 'app/data/ask';
import * as findings from 'app/data/findings/actions';
import {
  FETCH_LIST as FETCH_FINDINGS,
  FETCH_SINGLE as FETCH_FINDING,
  FETCH_TO_ADDRESS,
} from 'app/data/findings/constants';
import { entity as findingEntity } from 'app/data/findings/entity';
import { findingsToAddress, normalizedFindingById } from 'app/data/findings/selectors';
import type { Finding } from 'app/data/findings/types';
import { idOf, idsOf, isLocal, type Entity, type Given, type Stored } from 'app/data/framework';
import {
  fetchSingle as fetchDefinition,
  saveList as saveDefinitions,
} from 'app/data/routineDefinitions/actions';
import { FETCH_LIST as FETCH_DEFINITIONS } from 'app/data/routineDefinitions/constants';
import { entity as definitionEntity } from 'app/data/routineDefinitions/entity';
import { routinesAssignedToCurrentUser } from 'app/data/routineDefinitions/selectors';
import * as routines from 'app/data/routines/actions';
import {
  FETCH_LIST as FETCH_ROUTINES,
  FETCH_SINGLE as FETCH_ROUTINE,
} from 'app/data/routines/constants';
import { entity as routineEntity } from 'app/data/routines/entity';
import {
  normalizedRoutineById,
  routineById,
  routinesInProgress,
} from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { ENTITIES } from 'app/queue/constants';
import { isFindingChanged, waitingRoutineChange } from 'app/queue/findRoutineChange';
import { fetchToSave, forgetItem, isGone, removeItem } from 'app/queue/items';
import { applyRoutineChange } from 'app/queue/routineChanges';
import { putBack } from 'app/queue/lookAgain';
import { leftOut, saveCurrent } from 'app/queue/saveCurrent';
import { hasUnsentParts, presentId, queueSelector, tasksByJobId } from 'app/queue/selectors';
import { updateRequestStatus } from 'app/state/network/actions';
import type { FetchOutcome, ListAnswer, Listener, RequestStatus } from 'app/state/network/types';
import { isNotFound } from 'app/state/network/failures';
import { insistently } from 'app/state/network/insistently';
import { now, read } from 'app/state/read';
import { unknownRounds } from 'app/services/openRounds';
import { getStore, type RootState } from 'app/state/store';
import { serializeQueryParams, type ListQuery } from 'app/utils/queryParams';
import type { Id } from 'app/utils/types';

import { fetchOne, fetchPage, type SingleAction } from './fetching';
import { followUp, hearing } from './followUp';
import { isWhole } from './reaches';

interface ListAction {
  payload: ListQuery & Listener;
}

export const fetchRoutineListSaga = ({ payload: { onSuccess, ...query } }: ListAction) =>
  fetchPage({ onSuccess }, 'Error fetching routine list', function* () {
    const page = yield* list(FETCH_ROUTINES, '{o}/routines', query, routineEntity);
    yield* saveRoutines(page, page.results);
    const { createdBy, status } = query.filters ?? {};
    // Absence from the answer means something only under these conditions: a page cut short, or a
    // query for another status, leaves out rounds that are still in progress.
    const isOwn = isWhole(page) && createdBy && status === 'inProgress';
    // Read after the page is saved, so that what it has just changed is already taken into
    // account.
    const own = idsOf(isOwn ? yield* read(routinesInProgress) : []);
    // Forked so that the steps below need not wait for it. The fork stays attached, so it is
    // cancelled together with the workflow.
    yield fork(followUp<'routines'>, page, idsOf(page.results), 'routines', {
      wouldHold: ({ id }) => own.includes(id),
      refresh: ({ id }) =>
        hearing((onEnd) => fetchSingleRoutineSaga(routines.fetchSingle(id, onEnd))),
    });
    const unknown = isOwn ? yield* read(unknownRounds) : [];
    // Dispatched instead of called, so each round is fetched in a run of its own and a failure
    // does not keep the others from being fetched.
    for (const id of unknown) yield put(routines.fetchSingle(id));
    return page;
  });

export const fetchRoutineDefinitionListSaga = ({ payload: { onSuccess, ...query } }: ListAction) =>
  fetchPage({ onSuccess }, 'Error fetching routine definitions', function* () {
    const path = '{o}/routine-definitions';
    const page = yield* list(FETCH_DEFINITIONS, path, query, definitionEntity);
    yield* saveCurrent(page, saveDefinitions(page.results));
    const isOwn = isWhole(page) && query.filters?.assignees;
    const own = idsOf(isOwn ? yield* read(routinesAssignedToCurrentUser) : []);
    yield fork(followUp<'routineDefinitions'>, page, idsOf(page.results), 'routineDefinitions', {
      wouldHold: ({ id }) => own.includes(id),
      *refresh({ id }): SagaIterator<FetchOutcome> {
        // The refresh goes through the store, and call waits for the promise if dispatch returns
        // one, so that the follow-up gets the outcome.
        const refresh = fetchDefinition(id, { keepsRounds: true });
        return yield call(() => getStore().dispatch(refresh));
      },
    });
    return page;
  });

/** Findings are stored through their routines: so the routines of the listed findings are fetched. */
export function fetchFindingListSaga({ payload: { onSuccess, ...query } }: ListAction) {
  const { assignees, status } = query.filters ?? {};
  const isToAddress = Boolean(assignees) && status === 'inProgress';
  // Keeps a status for the whole errand, both requests included, under an id of its own. Queries
  // for other findings must not touch it, hence the condition.
  const note = (progress: Partial<RequestStatus>) => {
    const id = FETCH_TO_ADDRESS;
    if (isToAddress) getStore().dispatch(updateRequestStatus({ id, ...progress }));
  };
  const listener: Listener = {
    // This is called on failure too, then without a page. The status is noted before the caller's
    // listener runs, so the listener already finds it up to date.
    onSuccess(page, error) {
      note(page ? { data: {} } : { error: error as Error });
      onSuccess?.(page, error);
    },
  };
  note({ isPending: true });
  return fetchPage(listener, 'Error fetching findings', function* () {
    const page = yield* list(FETCH_FINDINGS, '{o}/findings', query, findingEntity);
    // Findings on the routines r1, r1 and r2 give two ids, so the request below has a limit of 2
    // and room for both. Findings without a routine drop out.
    const ids = [...new Set(page.results.map(({ routine }) => idOf(routine)).filter(Boolean))];
    if (ids.length > 0) {
      const wanted = { filters: { _id: ids }, sort: { limit: ids.length } };
      const rounds = yield* list(FETCH_ROUTINES, '{o}/routines', wanted, routineEntity);
      yield* saveRoutines(rounds, rounds.results);
    }
    const own = idsOf(isToAddress && isWhole(page) ? yield* read(findingsToAddress) : []);
    yield fork(followUp<'findings'>, page, idsOf(page.results), 'findings', {
      wouldHold: ({ id }) => own.includes(id),
      refresh: refreshFinding,
    });
    return page;
  });
}

export const fetchSingleRoutineSaga = (action: SingleAction) =>
  fetchOne(action, {
    name: 'routine',
    *fetch(id) {
      const answer = oneOf(routineEntity);
      const routine = yield* ask(FETCH_ROUTINE, 'GET', `{o}/routines/${id}`, { answer });
      // The last argument says that the routine came alone, so its list of findings is taken as
      // complete.
      yield* saveRoutines(routine, [routine], true);
    },
    forget: (id) => call(forgetRoutine, id),
  });

/** Takes a deleted routine off the device. The person is told if work of hers waits in the routine. */
function* forgetRoutine(id: Id): SagaIterator<void> {
  // With nothing unsent, the routine is removed at once. Otherwise isGone has to confirm the loss
  // first, and if it does not, the routine stays.
  if (!(yield* read(hasUnsentParts, id))) yield* removeItem(ENTITIES.ROUTINE, id);
  else if (yield* isGone(ENTITIES.ROUTINE, id)) yield* forgetItem(ENTITIES.ROUTINE, id);
}

export const fetchSingleFindingSaga = (action: SingleAction) =>
  fetchOne(action, {
    name: 'finding',
    *fetch(id) {
      const answer = oneOf(findingEntity);
      // The request is passed as a function because a generator can run only once: another attempt
      // needs a new one.
      const finding = yield* insistently(() =>
        ask(FETCH_FINDING, 'GET', `{o}/findings/${id}`, { answer }),
      );
      yield* saveCurrent(finding, findings.saveSingle(finding));
      yield* showInRoutine(finding);
    },
    forget: (id) => call(forgetFinding, id),
  });

/** If a colleague's save has just taken the finding away, it is sent again and stays open on the screen. */
function* forgetFinding(id: Id): SagaIterator<void> {
  // The routine is read from the stored finding now, because the deletion at the end would take
  // this link away.
  const routine = (yield* read(normalizedFindingById, id))?.routine;
  if (routine && (yield* read(queueSelector)).sent[routine]) {
    try {
      yield* putBack(yield* fetchToSave<Routine>(ENTITIES.ROUTINE, routine));
      // Once the finding is put back, its old id leads to a local one. It then waits to be created
      // again and must not be deleted.
      if (isLocal(yield* read(presentId, id))) return;
    } catch (error) {
      if (!isNotFound(error)) return; // the next look tells
    }
  }
  // If changes of the finding wait, the queue will tell the person, unless the finding is back by then.
  if (routine && (yield* read(isFindingChanged, { id, routine }))) return;
  yield put(findings.deleteSingle(id));
}

/** Screens read a finding through its routine: the stored routine may be older than the finding. */
function* showInRoutine({ id, routine: routineId }: Finding): SagaIterator<void> {
  const routine = yield* read(routineById, routineId);
  const isTakenOut = routine && !idsOf(routine.findings).includes(id);
  // If the routine holds f1 and f2 and f5 was fetched, it is saved with all three. The finding
  // must still be stored, since saveCurrent may have passed over one that was deleted meanwhile,
  // and the routine would then point to nothing.
  if (isTakenOut && (yield* read(normalizedFindingById, id)))
    yield put(routines.saveSingle({ ...routine, findings: [...routine.findings, id] }));
}

/**
 * The answer has to be the very object the copies came from, because saving and follow-up both
 * refer to it. The copies are passed separately, as they may be completed before they are stored.
 */
function* saveRoutines(answer: object, copies: Routine[], isAlone = false): SagaIterator<void> {
  // Findings that a colleague's save has just taken away are sent again, and stay on the screen.
  if (isAlone) for (const copy of copies) yield* putBack(copy);
  // Taken after putBack, so that the state includes what that step has changed.
  const before = yield* read(now);
  // Only a round that is fetched alone is sure to hold its findings: lists may leave them out.
  const wholes = copies.map((copy) => {
    const { findings: stored = [] } = normalizedRoutineById(before, copy.id) ?? {};
    // A listed copy with no findings keeps the stored ones, say f1 and f2. A copy that names f1
    // alone is taken as it is.
    return isAlone || copy.findings.length > 0 ? copy : { ...copy, findings: stored };
  });
  yield* saveCurrent(answer, routines.saveList(withWaitingChanges(before, wholes)));

  // A colleague may have deleted a finding, or raised it after the copy was made.
  const ids = idsOf(copies);
  const wouldHold = ({ routine }: Stored<Finding>) => ids.includes(routine);
  if (isAlone) {
    for (const { id } of yield* leftOut(answer, 'findings', wouldHold))
      yield put(findings.fetchSingle(id)); // somebody is looking at it
  } else {
    // These are the findings the answer accounts for; other stored findings of the same routines
    // are left to the follow-up.
    const held = copies.flatMap((copy) => idsOf(copy.findings));
    yield fork(followUp<'findings'>, answer, held, 'findings', {
      wouldHold,
      refresh: refreshFinding,
    });
  }
}

const refreshFinding = ({ id }: { id: Id }) =>
  hearing((onEnd) => fetchSingleFindingSaga({ payload: { id }, meta: { onEnd } }));

/** After a crash the queue may hold changes of a round that has to be fetched anew: these changes have to show. */
const withWaitingChanges = (state: RootState, copies: (Given<Routine> & { id: Id })[]) =>
  copies.map((copy) => {
    // A stored round needs no patching here. For one that is missing, the waiting changes are
    // applied to the copy before it is saved.
    if (normalizedRoutineById(state, copy.id)) return copy;
    const unsent = waitingRoutineChange(state, copy.id, tasksByJobId(state, copy.id));
    return applyRoutineChange(state, copy, unsent);
  });

function* list<Item>(
  requestId: string,
  path: string,
  query: ListQuery,
  kind: Entity<Item>,
): SagaIterator<ListAnswer<Item>> {
  // The request id comes from the caller and need not be unique to one: the routine list and the
  // routines of listed findings share theirs.
  const params = serializeQueryParams(query);
  return yield* ask(requestId, 'GET', path, { params, answer: pageOf(kind) });
}
