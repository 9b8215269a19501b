import { call, put, select } from 'redux-saga/effects';

import * as findings from 'app/data/findings/actions';
import { CREATE } from 'app/data/findings/constants';
import type { Finding } from 'app/data/findings/types';
import { apiRequest, type Caller } from 'app/data/framework';
import { fetchSingle, setSingle } from 'app/data/routines/actions';
import { normalizedRoutineById } from 'app/data/routines/selectors';
import { setActiveFinding } from 'app/state/appState/actions';
import { activeFindingId } from 'app/state/appState/selectors';
import { sendRequest } from 'app/state/network/sendRequest';
import type { HttpReply } from 'app/state/network/types';
import type { Id } from 'app/utils/types';

import { setIdMapValue } from '../actions';
import { undivided } from '../creation';
import { callerSelector } from 'app/data/callerSelector';
import type { JobHandler } from './types';
import { uploadPhotos, type Photo } from './uploads';

/** Creates a finding that was raised during a routine which the back end already has. */
export const findingCreateHandler: JobHandler = function* create({ data, localId }) {
  const { id: _, ...finding } = data;
  const media: Id[] = yield call(uploadPhotos, finding.media as Photo[]);
  const { organizationId, sessionToken }: Caller = yield select(callerSelector);
  const path = `/organizations/${organizationId}/findings`;
  const { payload } = apiRequest(CREATE, 'POST', path, sessionToken, {
    data: { ...finding, media },
  });

  yield call(undivided, function* sendAndStore() {
    const { data: created }: HttpReply<Finding> = yield call(sendRequest<Finding>, payload);
    yield put(setIdMapValue(localId, created.id));
    yield put(findings.saveSingle(created));
    if ((yield select(activeFindingId)) === localId) yield put(setActiveFinding(created.id));
    yield put(findings.deleteSingle(localId));
    yield call(renameInRoutine, created.routine, localId, created.id);
    yield put(fetchSingle(created.routine));
  });
};

/** The fresh copy of the routine may be refused while changes of it still wait. */
function* renameInRoutine(routineId: Id, localId: Id, remoteId: Id) {
  const routine: ReturnType<typeof normalizedRoutineById> = yield select(
    normalizedRoutineById,
    routineId,
  );
  if (!routine?.findings?.includes(localId)) return;
  const renamed = routine.findings.map((id) => (id === localId ? remoteId : id));
  yield put(setSingle({ ...routine, findings: renamed }));
}
