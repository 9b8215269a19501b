import type { SagaIterator } from 'redux-saga';
import { delay, put } from 'redux-saga/effects';

import { oneOf } from 'app/data/answers';
import { findSent, isInDoubt, send, sendAll } from 'app/data/arrivals';
import { ask } from 'app/data/ask';
import * as checklists from 'app/data/checklists/actions';
import {
  CREATE as CREATE_RESPONSE,
  UPDATE as UPDATE_RESPONSE,
} from 'app/data/checklists/constants';
import { entity as checklistEntity } from 'app/data/checklists/entity';
import type { RoutineChecklist } from 'app/data/checklists/types';
import { normalizedFindingById } from 'app/data/findings/selectors';
import type { Finding } from 'app/data/findings/types';
import { idOf, idsOf, isLocal, recordOf, type Given } from 'app/data/framework';
import { CREATE, DELETE_SINGLE, UPDATE } from 'app/data/routines/constants';
import { entity as routineEntity } from 'app/data/routines/entity';
import { normalizedRoutineById } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { setActiveRoutine } from 'app/state/appState/actions';
import { activeRoutineId } from 'app/state/appState/selectors';
import { isRefusedForGood } from 'app/state/network/failures';
import { insistently, unlessUnread } from 'app/state/network/insistently';
import { heardMoment } from 'app/state/network/serverClock';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import { isSame } from 'app/utils/isSame';
import type { Id, Time } from 'app/utils/types';

import { noteSent, setIdMapValue } from '../actions';
import { applyAnswerChange, isAnswered, isChoice } from '../answers';
import { ENTITIES } from '../constants';
import { waitingRoutineChange } from '../findRoutineChange';
import { fetchItem, forgetItem } from '../items';
import { pathsIn } from '../listChanges';
import { missingFrom, putBack } from '../lookAgain';
import { newestItems } from '../newestItems';
import {
  applyRoutineChange,
  FINDING_FIELDS,
  newPhotos,
  ROUTINE_FIELDS,
  sentFields,
  type RoutineChange,
} from '../routineChanges';
import { presentId, tasksByJobId } from '../selectors';
import { joinInTurn, valuesBefore } from '../sentChanges';
import { withOwners } from '../withOwners';
import {
  noteSentFindings,
  passOnEdits,
  raisedIn,
  replaceFindings,
  storeRoutine,
} from './raisedFindings';
import { sendLists } from './sendLists';
import type { Finder, HandlerCall, JobHandler } from './types';
import { uploadFor } from './uploads';
import { withLink } from './withLink';

/** In milliseconds, how long a finding is new, and a pause in which one may come again. */
const [NEW, COMING_AGAIN] = [60_000, 8_000];

/** What is sent of a new routine: what was refused of the first try she may have mended since. */
function* creationOf({ data, localId }: HandlerCall): SagaIterator<Given<Routine>> {
  const { id: _, capturedAt: __, ...routine } = data as Given<Routine> & { capturedAt?: Time };
  const waiting = yield* read(waitingRoutineChange, localId);
  const { name, selectedTeam, siteAttributes } = yield* read(applyRoutineChange, routine, waiting);
  return { ...routine, name, selectedTeam, siteAttributes };
}

export const findRoutine: Finder<Routine> = function* find(task) {
  const { data, localId, since, known, takenBack: until } = task;
  const { createdBy, routineDefinition, name } = yield* creationOf(task);
  const tasks = yield* read(tasksByJobId, localId);
  const photos = pathsIn(tasks.map((one) => one.data));
  const texts = [data.name as string, name];
  const capture = { id: localId, since, until, known, texts, photos };
  const sent = yield* findSent<Routine>(capture, function* (notBefore) {
    const found = yield* newestItems({
      path: '{o}/routines',
      offset: 'skip',
      of: routineEntity,
      filters: { createdBy, routineDefinition: routineDefinition ?? 'null' },
      since,
      notBefore,
    });
    const sightings = found.map((thing) => ({
      thing,
      text: thing.name,
      createdAt: thing.createdAt,
      photos: photosOf(thing),
      notes: [thing.notes, ...wordsOf(thing.findings)].filter(Boolean),
    }));
    const change = yield* read(waitingRoutineChange, localId);
    return (yield* read(withOwners, localId, sightings)).map((one) =>
      isOtherWalk(one.thing, change, until !== undefined) ? { ...one, isAnothers: true } : one,
    );
  });
  return { capture, sent };
};

/**
 * All walks of one definition bear its name, also those that the same person makes with another device.
 * Where her answers would be lost, the round isn't hers; nor is one with answers that she has deleted: hers
 * were never sent.
 */
const isOtherWalk = (
  { checklistResponse: sheet }: Routine,
  { checklistResponse }: RoutineChange,
  isDeleted: boolean,
) =>
  (recordOf(sheet)?.items ?? []).some((item) => {
    const own = checklistResponse?.items[item.id]?.response;
    if (isDeleted) return isAnswered(item);
    return isChoice(own) && !isSame(applyAnswerChange(item, own), own.choices.at(-1));
  });

export const routineCreateHandler: JobHandler = function* create(task) {
  const { localId } = task;
  const { capture, sent } = yield* findRoutine(task);
  const body = yield* creationOf(task);
  const created =
    sent ??
    (yield* send({ ...capture, texts: [body.name] }, () =>
      sendRoutine(CREATE, 'POST', '{o}/routines', body),
    ));
  yield put(setIdMapValue(localId, created.id));
  yield* storeRoutine(created);
  if ((yield* read(activeRoutineId)) === localId) yield put(setActiveRoutine(created.id));
  yield put({ type: DELETE_SINGLE, payload: { id: localId } });
};

/** Those of findings with photos would say less than these. */
const wordsOf = (findings: Finding[]) =>
  findings.filter(({ media }) => media.length === 0).map(({ situation }) => situation);

const photosOf = ({ media, findings }: Routine) =>
  [media, ...findings.map((finding) => finding.media)].flat();

/** Sends what the person changed, laid over the routine as the back end has it by now. */
export const routineUpdateHandler: JobHandler = function* update(task) {
  const id = task.remoteId!; // an update follows the creation
  const queued: RoutineChange = task.data;
  const fetch = () => fetchItem<Routine>(ENTITIES.ROUTINE, id);
  let found = yield* uploadFor<Routine>(ENTITIES.ROUTINE, id, newPhotos(queued), photosOf);
  if (yield* putBack(found)) found = yield* fetch();
  let findings = yield* passOnEdits(queued.findings ?? {}, found);
  // The answer to an earlier try may have been lost.
  const raised = yield* raisedIn(id);
  yield* noteSentFindings(
    raised.filter((capture) => isInDoubt(capture.id)),
    found.findings,
  );
  const { there, response, answers } = yield* sendAnswers(found, queued);
  const patch = function* (copy: Routine, looks = 3): SagaIterator<Routine> {
    const isAwaited = yield* read(mayComeAgain, copy, findings);
    if (looks > 0 && isAwaited) yield delay(COMING_AGAIN);
    if (looks > 0 && ((yield* putBack(copy)) || isAwaited)) {
      findings = yield* passOnEdits(findings, copy);
      return yield* patch(yield* fetch(), looks - 1);
    }
    const wanted = { ...queued, findings, ...(answers && { checklistResponse: answers }) };
    const { checklistResponse: _, ...lost } = (yield* read(missingFrom, copy, wanted)).change;
    const isAnyLost = Object.keys(lost).length > 0;
    const change = yield* withoutGone(
      isAnyLost ? yield* read(joinInTurn, [lost, wanted]) : wanted,
      copy,
    );
    // What she has removed isn't missed, whoever has taken it away first.
    const removed = Object.fromEntries(Object.entries(findings).filter(([, one]) => one === null));
    if (!change) {
      const isAny = Object.keys(removed).length > 0;
      if (isAny) yield put(noteSent(id, { change: { findings: removed }, before: {} }));
      return copy;
    }
    const data = yield* read(updateOf, copy, change, response);
    const before = yield* read(valuesBefore, copy, change);
    const send = () => sendRoutine(UPDATE, 'PATCH', `{o}/routines/${id}`, data);
    const saved = (yield* unlessUnread(sendLists(data, send, fetch))) ?? (yield* fetch());
    const sent: RoutineChange = { ...change, findings: { ...change.findings, ...removed } };
    if (answers) sent.checklistResponse = { ...answers, id: response ?? answers.id };
    yield put(noteSent(id, { change: sent, before }));
    return saved;
  };

  const isHere = (state: RootState) => normalizedRoutineById(state, id) !== null;
  const wasHere = yield* read(isHere);
  const news = yield* read((state) =>
    raised.filter((capture) => findings[capture.id] && isLocal(presentId(state, capture.id))),
  );
  const saved = yield* sendAll(news, function* () {
    try {
      return yield* patch(there);
    } catch (error) {
      if (!isRefusedForGood(error)) throw error;
      // It may have named a finding that somebody has deleted meanwhile.
      const latest = yield* fetch();
      const left = new Set(idsOf(latest.findings));
      if (there.findings.every((one) => left.has(one.id))) throw error;
      return yield* patch(latest);
    }
  });
  yield* noteSentFindings(news, saved.findings);
  // Whoever deleted the routine meanwhile must not see it again.
  if (wasHere && !(yield* read(isHere))) return;
  yield* storeRoutine(saved, saved);
  const isOld = (state: RootState) =>
    Object.keys(findings).filter((one) => isLocal(one) || presentId(state, one) !== one);
  yield* replaceFindings(yield* read(isOld));
};

/**
 * The change without the findings that somebody has deleted meanwhile, which the person is told; nothing
 * when nothing else was changed. The whole list would go out in vain, and take away what is new in it.
 */
function* withoutGone(
  { findings = {}, ...own }: RoutineChange,
  there: Routine,
): SagaIterator<RoutineChange | undefined> {
  const left: typeof findings = {};
  for (const [id, change] of Object.entries(findings)) {
    const present = yield* read(presentId, id);
    if (there.findings.some((one) => one.id === present)) left[id] = change;
    else if (isLocal(present)) {
      if (change?.id) left[id] = change;
    } else if (change) {
      const again = yield* read(madeAgain, present, there);
      if (again) {
        yield put(setIdMapValue(present, again.id));
        left[id] = change;
      } else yield* forgetItem(ENTITIES.FINDING, present);
    }
  }
  const isEmpty = [own, left].every((part) => Object.keys(part).length === 0);
  return isEmpty ? undefined : { ...own, findings: left };
}

/**
 * Whether she has changed a finding that is gone so soon after it came that a save has crossed it, not
 * somebody's will: whoever raised it puts it back.
 */
const mayComeAgain = (
  state: RootState,
  there: Routine,
  findings: NonNullable<RoutineChange['findings']>,
): boolean =>
  Object.keys(findings).some((one) => {
    const id = presentId(state, one);
    const isThere = there.findings.some((finding) => finding.id === id);
    if (!findings[one] || isLocal(id) || isThere || madeAgain(state, id, there)) return false;
    const { createdAt = '' } = normalizedFindingById(state, id) ?? {};
    return Date.parse(heardMoment() ?? '') - Date.parse(createdAt) < NEW;
  });

/**
 * A colleague's finding that a crossing save took away bears another id once they have put it back. What
 * this phone knew beside it is another one.
 */
function madeAgain(state: RootState, id: Id, there: Routine): Finding | undefined {
  const before = normalizedFindingById(state, id);
  const others = normalizedRoutineById(state, there.id)?.findings ?? [];
  if (!before) return undefined;
  return there.findings.find(
    (one) =>
      !others.includes(one.id) &&
      one.createdBy === before.createdBy &&
      (one.situation === before.situation ||
        idsOf(one.media).some((photo) => idsOf(before.media).includes(photo))),
  );
}

/** The whole routine: what is left out, the back end may delete. */
function updateOf(
  state: RootState,
  there: Routine,
  change: RoutineChange,
  checklistResponse = idOf(there.checklistResponse),
): Given<Routine> {
  const routine = applyRoutineChange(state, there, change);
  return {
    ...sentFields(ROUTINE_FIELDS, routine),
    id: there.id,
    checklistResponse: checklistResponse ?? null,
    findings: (routine.findings as Given<Finding>[]).map(bodyOf),
  };
}

const sendRoutine = (
  requestId: string,
  method: 'POST' | 'PATCH',
  path: string,
  data: Given<Routine>,
) =>
  withLink('team', idOf(data.selectedTeam) ?? null, function* send(selectedTeam) {
    const sent = { ...data, ...('selectedTeam' in data && { selectedTeam }) };
    return yield* ask(requestId, method, path, { data: sent, answer: oneOf(routineEntity) });
  });

/**
 * Sends the answers first, and gives the routine as it is after that: what colleagues raised in the
 * meantime would be missing from the lists that follow. Answers of theirs take these in.
 */
function* sendAnswers(
  there: Routine,
  change: RoutineChange,
): SagaIterator<{ there: Routine; response?: Id; answers?: RoutineChange['checklistResponse'] }> {
  const { checklistResponse: lost } = (yield* read(missingFrom, there, change)).change;
  const { checklistResponse: own } = change;
  const parts = [lost, own].flatMap((one) => (one ? { checklistResponse: one } : []));
  if (parts.length === 0) return { there };
  const { checklistResponse: answers } = yield* read(joinInTurn, parts);
  const answered = yield* read(applyRoutineChange, there, { checklistResponse: answers });
  const sent = yield* syncChecklistResponse(answered, there);
  const latest = yield* fetchItem<Routine>(ENTITIES.ROUTINE, there.id);
  const isTheirs = idOf(latest.checklistResponse) !== idOf(there.checklistResponse);
  if (isTheirs) return yield* sendAnswers(latest, change);
  return { there: latest, response: sent?.id, answers };
}

/** Sends the answers to the checklist of a routine; null when there are none. */
function* syncChecklistResponse(
  { checklist, checklistResponse }: Given<Routine>,
  there: Routine,
): SagaIterator<RoutineChecklist | null> {
  if (!checklistResponse || typeof checklistResponse === 'string') return null;
  const { id, ...answers } = checklistResponse;
  const path = `{o}/checklists/${idOf(checklist)}/responses`;
  const answer = oneOf(checklistEntity);
  if (!isLocal(id!)) {
    const data = checklistResponse as RoutineChecklist;
    const content = {
      data,
      // They have no address to be read at: their routine brings them.
      answer: (body: unknown) => answer(Object(body).checklistResponse ?? body),
      readAt: `{o}/routines/${there.id}`,
    };
    const send = function* (): SagaIterator<RoutineChecklist> {
      return yield* ask(UPDATE_RESPONSE, 'PATCH', `${path}/${id}`, content);
    };
    const fetch = function* (): SagaIterator<RoutineChecklist> {
      const routine = yield* fetchItem<Routine>(ENTITIES.ROUTINE, there.id);
      return recordOf(routine.checklistResponse) as RoutineChecklist;
    };
    // Nobody else has answers that no routine names yet.
    const isShared = idOf(there.checklistResponse) === id;
    const saved = yield* isShared ? sendLists(data, send, fetch) : insistently(send);
    yield put(checklists.update(saved));
    return saved;
  }
  // Answers that no routine names are nowhere to be seen: nobody has to look for them.
  const created = yield* sendAll([], function* () {
    const post = () => ask(CREATE_RESPONSE, 'POST', path, { data: answers, answer });
    return yield* insistently(post);
  });
  // The routine itself may be refused: another try goes on with the same answers.
  yield put(setIdMapValue(id!, created.id));
  yield put(checklists.create(created));
  return created;
}

const bodyOf = (finding: Given<Finding>) => ({
  ...(!isLocal(finding.id!) && { id: finding.id }),
  ...sentFields(FINDING_FIELDS, finding),
});
