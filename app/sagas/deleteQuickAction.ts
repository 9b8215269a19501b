/*
 * Deletes a quick action at the back end first and takes it off the device only after that has
 * succeeded. If it fails, the person is told and the item stays. The item is read at the start
 * because the tracking at the end needs its phase, when the record may be gone.
 */
import type { SagaIterator } from 'redux-saga';

import { callerSelector } from 'app/data/callerSelector';
import { deleteRemote } from 'app/data/quickActions/actions';
import { quickActionById } from 'app/data/quickActions/selectors';
import { quickActionKind } from 'app/data/teskKinds';
import { NavigationService } from 'app/services/navigation/navigationService';
import { activeQuickActionId } from 'app/state/appState/selectors';
import { alertFailure } from 'app/state/network/alertFailure';
import { sendDeletion } from 'app/state/network/insistently';
import { read } from 'app/state/read';
import { TESK_DELETE } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

import { messages } from './messages';
import { request } from './request';
import { takeOffDevice } from './takeOffDevice';
import { track } from './track';

export function* deleteQuickActionSaga({
  payload: { id },
}: {
  payload: { id: Id };
}): SagaIterator<void> {
  const item = yield* read(quickActionById, id);
  if (!item) return;
  const { sessionToken } = yield* read(callerSelector);
  const { organization } = item.location;
  // The organization may be stored as a bare id or as a whole record; the request needs the id.
  const organizationId = typeof organization === 'string' ? organization : organization._id;
  try {
    yield* sendDeletion(() => request(deleteRemote({ id, organizationId, sessionToken })));
  } catch {
    alertFailure(messages.errorTitle, messages.deleteErrorMessage);
    return;
  }
  // By now the user may have opened something else, which must stay.
  const isShown =
    (yield* read(activeQuickActionId)) === id && NavigationService.isShown('QuickActionView');
  // The view closes before its record goes, so it isn't left open without an item.
  if (isShown) NavigationService.pop();
  yield* takeOffDevice(quickActionKind, id);
  yield track(TESK_DELETE, {
    cycle: item.currentPhase,
    process: 'complete',
    status: 'success',
    teskType: 'quickAction',
  });
}
