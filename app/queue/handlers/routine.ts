import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { oneOf } from 'app/data/answers';
import { findSent, isInDoubt, send, sendAll, type Sighting } from 'app/data/arrivals';
import { ask } from 'app/data/ask';
import type { Finding } from 'app/data/findings/types';
import { idOf, idsOf, isLocal, recordOf, type Given } from 'app/data/framework';
import { CREATE, DELETE_SINGLE, UPDATE } from 'app/data/routines/constants';
import { entity as routineEntity } from 'app/data/routines/entity';
import { normalizedRoutineById } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { setActiveRoutine } from 'app/state/appState/actions';
import { activeRoutineId } from 'app/state/appState/selectors';
import { isRefusedForGood } from 'app/state/network/failures';
import { unlessUnread } from 'app/state/network/insistently';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import { isSame } from 'app/utils/isSame';
import type { Time } from 'app/utils/types';

import { noteSent, setIdMapValue } from '../actions';
import { applyAnswerChange, isAnswered, isChoice } from '../answerChanges';
import { ENTITIES } from '../constants';
import { waitingRoutineChange } from '../findRoutineChange';
import { fetchToSave } from '../items';
import { pathsIn } from '../listChanges';
import { lostIn, putBack } from '../lookAgain';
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
import { joinInTurn, takenOf, valuesBefore } from '../sentChanges';
import { withOwners } from '../withOwners';
import { awaitFindings, withoutGone } from './goneFindings';
import { noteSentFindings, passOnEdits, raisedIn, replaceFindings } from './raisedFindings';
import { sendAnswers } from './sendAnswers';
import { sendLists } from './sendLists';
import { storeRoutine } from './storeRoutine';
import type { Finder, HandlerCall, JobHandler, RoutineSave } from './types';
import { uploadFor } from './uploads';
import { withLink } from './withLink';

/** What is sent of a new routine. After a refused try she may have mended its name, team or tags. */
function* creationOf({ data, localId }: HandlerCall): SagaIterator<Given<Routine>> {
  const { id: _, capturedAt: __, ...routine } = data as Given<Routine> & { capturedAt?: Time };
  const waiting = yield* read(waitingRoutineChange, localId);
  const { name, selectedTeam, siteAttributes } = yield* read(applyRoutineChange, routine, waiting);
  return { ...routine, name, selectedTeam, siteAttributes };
}

export const findRoutine: Finder<Routine> = function* find(task, finish) {
  const { data, localId, since, known, takenBack: until } = task;
  const { createdBy, routineDefinition, name } = yield* creationOf(task);
  const tasks = yield* read(tasksByJobId, localId);
  const photos = pathsIn(tasks.map((one) => one.data));
  const texts = [data.name as string, name];
  const capture = { id: localId, since, until, known, texts, photos };
  const look = function* (notBefore: number): SagaIterator<Sighting<Routine>[]> {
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
      isOtherRound(one.thing, change, until !== undefined) ? { ...one, isAnothers: true } : one,
    );
  };
  return { capture, sent: yield* findSent(capture, look, finish) };
};

/**
 * Rounds have the name of their definition, also those that the same person starts on another device. A round
 * with other answers than hers isn't the one that was made here. If she has deleted hers, no round with answers
 * is: hers was sent without any.
 */
const isOtherRound = (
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
  const { capture, sent } = yield* findRoutine(task, ({ id }) => fetchToSave(ENTITIES.ROUTINE, id));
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

/** The texts of findings without photos; photos identify the others. */
const wordsOf = (findings: Finding[]) =>
  findings.filter(({ media }) => media.length === 0).map(({ situation }) => situation);

const photosOf = ({ media, findings }: Routine) =>
  [media, ...findings.map((finding) => finding.media)].flat();

/**
 * Sends what the person changed, laid over the routine as the back end has it by now: first the photos, then
 * the answers, at last the whole routine. What colleagues' saves have taken away of earlier changes goes along.
 */
export const routineUpdateHandler: JobHandler = function* update({ data, remoteId }) {
  const id = remoteId!; // an update follows the creation
  let found = yield* uploadFor<Routine>(ENTITIES.ROUTINE, id, newPhotos(data), photosOf);
  if (yield* putBack(found)) found = yield* fetchToSave<Routine>(ENTITIES.ROUTINE, id);
  const change = yield* passOnEdits(data, found);
  // The answer to an earlier try may have been lost.
  const raised = yield* raisedIn(id);
  yield* noteSentFindings(
    raised.filter((capture) => isInDoubt(capture.id)),
    found.findings,
  );
  const answered = yield* sendAnswers({ there: found, change });

  const isHere = (state: RootState) => normalizedRoutineById(state, id) !== null;
  const wasHere = yield* read(isHere);
  const news = yield* read((state) =>
    raised.filter(
      (capture) => change.findings?.[capture.id] && isLocal(presentId(state, capture.id)),
    ),
  );
  const saved = yield* sendAll(news, () => saveRoutine(answered));
  yield* noteSentFindings(news, saved.there.findings);
  // Whoever deleted the routine meanwhile must not see it again.
  if (wasHere && !(yield* read(isHere))) return;
  yield* storeRoutine(saved.there);
  const isOld = (state: RootState) =>
    Object.keys(saved.change.findings ?? {}).filter(
      (one) => isLocal(one) || presentId(state, one) !== one,
    );
  yield* replaceFindings(yield* read(isOld));
};

/** Sends the whole routine, and gives what has become of it, and of the change on the way there. */
function* saveRoutine(answered: RoutineSave): SagaIterator<RoutineSave> {
  const save = yield* awaitFindings(answered);
  try {
    return yield* saveOnce(save);
  } catch (error) {
    if (!isRefusedForGood(error)) throw error;
    // The routine may have been refused because it names a finding that somebody has deleted meanwhile.
    const there = yield* fetchToSave<Routine>(ENTITIES.ROUTINE, save.there.id);
    const left = new Set(idsOf(there.findings));
    if (save.there.findings.every((one) => left.has(one.id))) throw error;
    return yield* saveOnce(yield* awaitFindings({ ...save, there }));
  }
}

/** Lays the change over this very copy. Where nothing is left to be changed, nothing is sent. */
function* saveOnce(save: RoutineSave): SagaIterator<RoutineSave> {
  const { there } = save;
  const { id } = there;
  const { checklistResponse: _, ...lost } = (yield* read(lostIn, there, save.change)).change;
  const isAnyLost = Object.keys(lost).length > 0;
  const all = isAnyLost ? yield* read(joinInTurn, [lost, save.change]) : save.change;
  const change = yield* withoutGone({ there, change: all });
  // Findings that she has removed must not count as lost later, even if somebody else removed them first.
  const removed = Object.fromEntries(
    Object.entries(save.change.findings ?? {}).filter(([, one]) => one === null),
  );
  if (!change) {
    const isAny = Object.keys(removed).length > 0;
    if (isAny) yield put(noteSent(id, { change: { findings: removed }, before: {} }));
    return save;
  }
  const data = yield* read(updateOf, there, change);
  const before = yield* read(valuesBefore, there, change);
  const send = () => sendRoutine(UPDATE, 'PATCH', `{o}/routines/${id}`, data);
  const fetch = () => fetchToSave<Routine>(ENTITIES.ROUTINE, id);
  const answer = yield* unlessUnread(sendLists(data, there, send, fetch));
  const sent = { change: { ...change, findings: { ...change.findings, ...removed } }, before };
  const taken = answer ? yield* read(takenOf, answer, sent) : sent.change;
  yield put(noteSent(id, { change: taken, before }));
  return { ...save, there: answer ?? (yield* fetch()) };
}

/** The whole routine: what is left out, the back end may delete. */
function updateOf(state: RootState, there: Routine, change: RoutineChange): Given<Routine> {
  const routine = applyRoutineChange(state, there, change);
  return {
    ...sentFields(ROUTINE_FIELDS, routine),
    id: there.id,
    checklistResponse: change.checklistResponse?.id ?? idOf(there.checklistResponse) ?? null,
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

const bodyOf = (finding: Given<Finding>) => ({
  ...(!isLocal(finding.id!) && { id: finding.id }),
  ...sentFields(FINDING_FIELDS, finding),
});
