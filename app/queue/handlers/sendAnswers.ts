import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { oneOf } from 'app/data/answers';
import { sendAll } from 'app/data/arrivals';
import { ask } from 'app/data/ask';
import * as checklists from 'app/data/checklists/actions';
import { CREATE, UPDATE } from 'app/data/checklists/constants';
import { entity as checklistEntity } from 'app/data/checklists/entity';
import type { RoutineChecklist } from 'app/data/checklists/types';
import { idOf, isLocal, recordOf, type Given } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import { insistently } from 'app/state/network/insistently';
import { read } from 'app/state/read';
import { holds } from 'app/utils/holds';
import type { Id } from 'app/utils/types';

import { setIdMapValue } from '../actions';
import { ENTITIES } from '../constants';
import { fetchToSave } from '../items';
import { lostIn } from '../lookAgain';
import { applyRoutineChange } from '../routineChanges';
import { joinInTurn, takenAnswers } from '../sentChanges';
import { sendLists } from './sendLists';
import type { RoutineSave } from './types';

const answer = oneOf(checklistEntity);

/** By the ids of the answer sheets: the answers as they were sent last, and as the back end has taken them. */
const taken = new Map<Id, { sent: Given<RoutineChecklist>; saved: RoutineChecklist }>();

/**
 * Sends the answers, and gives the routine as it is after that, with findings that colleagues have raised
 * meanwhile. If a colleague was first to answer, these answers are laid over theirs and sent once more. In the
 * change that comes back, the answers have the back end's id.
 */
export function* sendAnswers({ there, change }: RoutineSave): SagaIterator<RoutineSave> {
  const { checklistResponse: lost } = (yield* read(lostIn, there, change)).change;
  const { checklistResponse: own } = change;
  const parts = [lost, own].flatMap((one) => (one ? { checklistResponse: one } : []));
  if (parts.length === 0) return { there, change };
  const answers = (yield* read(joinInTurn, parts)).checklistResponse!;
  const answered = yield* read(applyRoutineChange, there, { checklistResponse: answers });
  const response = recordOf(answered.checklistResponse)!;
  const withSheet = (saved: RoutineChecklist) => ({
    ...change,
    checklistResponse: { id: saved.id, items: takenAnswers(saved, answers.items) },
  });
  const last = taken.get(response.id!);
  // As long as no routine names the saved answers, nobody else changes them.
  const held = recordOf<RoutineChecklist>(there.checklistResponse) ?? last?.saved;
  // On a slow line the try that sent the answers may have been cut short before the routine's turn.
  const isSentAgain = last && held && has(last.sent, response) && has(held, last.saved);
  if (held && (isSentAgain || has(held, response))) return { there, change: withSheet(held) };
  taken.delete(response.id!); // if no answer comes, nobody knows what has arrived
  const saved = yield* syncChecklistResponse(response, there);
  taken.set(saved.id, { sent: response, saved });
  const latest = yield* fetchToSave<Routine>(ENTITIES.ROUTINE, there.id);
  const isTheirs = idOf(latest.checklistResponse) !== idOf(there.checklistResponse);
  if (isTheirs) return yield* sendAnswers({ there: latest, change });
  return { there: latest, change: withSheet(saved) };
}

/** Whether a copy has these very answers: a changed sign is a change. */
const has = (copy: Given<RoutineChecklist>, { items }: Given<RoutineChecklist>) =>
  holds(copy.items, items, copy.items);

function* syncChecklistResponse(
  response: Given<RoutineChecklist>,
  there: Routine,
): SagaIterator<RoutineChecklist> {
  const path = `{o}/checklists/${idOf(there.checklist)}/responses`;
  return isLocal(response.id!)
    ? yield* create(path, response)
    : yield* update(path, response as RoutineChecklist, there);
}

function* create(
  path: string,
  { id, ...data }: Given<RoutineChecklist>,
): SagaIterator<RoutineChecklist> {
  // Answers that no routine names are nowhere to be seen: nobody has to look for them.
  const created = yield* sendAll([], () =>
    insistently(() => ask(CREATE, 'POST', path, { data, answer })),
  );
  // The routine itself may be refused: another try goes on with the same answers.
  yield put(setIdMapValue(id!, created.id));
  yield put(checklists.create(created));
  return created;
}

function* update(
  path: string,
  data: RoutineChecklist,
  there: Routine,
): SagaIterator<RoutineChecklist> {
  const content = {
    data,
    // Answers have no address where they can be read: their routine brings them.
    answer: (body: unknown) => answer(Object(body).checklistResponse ?? body),
    readAt: `{o}/routines/${there.id}`,
  };
  const send = () => ask(UPDATE, 'PATCH', `${path}/${data.id}`, content);
  const fetch = function* (): SagaIterator<RoutineChecklist> {
    const routine = yield* fetchToSave<Routine>(ENTITIES.ROUTINE, there.id);
    return recordOf(routine.checklistResponse) as RoutineChecklist;
  };
  // Nobody else has answers that no routine names yet.
  const isShared = idOf(there.checklistResponse) === data.id;
  const saved = yield* isShared
    ? sendLists(data, recordOf(there.checklistResponse) as RoutineChecklist, send, fetch)
    : insistently(send);
  yield put(checklists.update(saved));
  return saved;
}
