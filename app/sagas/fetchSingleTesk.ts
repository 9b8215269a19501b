import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { callerSelector } from 'app/data/callerSelector';
import type { Challenge } from 'app/data/challenges/types';
import { apiRequest, type Caller } from 'app/data/framework';
import { FETCH_SINGLE_REMOTE as FETCH_QUICK_ACTION } from 'app/data/quickActions/constants';
import type { QuickAction } from 'app/data/quickActions/types';
import { deleteLocal } from 'app/data/streamItems/actions';
import { FETCH_SINGLE_REMOTE as FETCH_IDEA } from 'app/data/tesks/constants';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { showAlert } from 'app/platform/alert';
import { SYNC_STATUS } from 'app/queue/constants';
import { entitySyncStatus, isUnchangedSince, queueSelector } from 'app/queue/selectors';
import { sendRequest } from 'app/state/network/sendRequest';
import type { HttpError } from 'app/state/network/types';
import { read } from 'app/state/read';
import type { AppAction } from 'app/state/store';
import { IntlService } from 'app/utils/intlService';
import { messageScope } from 'app/utils/messages';
import type { Id } from 'app/utils/types';

import { improvementIdeaKind, quickActionKind } from './teskKinds';

const quickActionMessages = messageScope('tovima.sagas.fetchSingleQuickAction', {
  teskDeletedTitle: 'Tesk deleted',
  teskDeletedMessage:
    'It looks like this Quick Action has been deleted by someone in your Organization.',
});

const ideaMessages = messageScope('tovima.sagas.fetchSingleImprovementIdea', {
  teskDeletedTitle: 'Tesk deleted',
  teskDeletedMessage:
    'It looks like this Improvement Idea has been deleted by someone in your Organization.',
});

interface FetchAction {
  payload: { id: Id };
}

export function* fetchSingleQuickAction({ payload }: FetchAction): SagaIterator<void> {
  yield* refresh<QuickAction>({
    id: payload.id,
    requestId: FETCH_QUICK_ACTION,
    messages: quickActionMessages,
    kind: quickActionKind,
    linked: (item, challenge) => (challenge ? { ...item, challenge } : item),
  });
}

export function* fetchSingleImprovementIdea({ payload }: FetchAction): SagaIterator<void> {
  yield* refresh<ImprovementIdea>({
    id: payload.id,
    requestId: FETCH_IDEA,
    messages: ideaMessages,
    kind: improvementIdeaKind,
    // Only the list of links tells the challenge of an idea.
    linked: ({ challenge: _, ...item }, challenge) =>
      (challenge ? { ...item, challenge } : item) as ImprovementIdea,
  });
}

interface Refresh<Item> {
  id: Id;
  requestId: string;
  messages: typeof quickActionMessages;
  kind: { path: string; saveSingle(item: Item): AppAction; deleteLocal(id: Id): AppAction };
  linked(item: Item, challenge: Challenge | null): Item;
}

function* refresh<Item>({
  id,
  requestId,
  messages,
  kind,
  linked,
}: Refresh<Item>): SagaIterator<void> {
  if ((yield* read(entitySyncStatus, id)) !== SYNC_STATUS.SYNCED) return;
  const asked = yield* read(queueSelector);
  const caller = yield* read(callerSelector);
  const path = `/organizations/${caller.organizationId}/${kind.path}/${id}`;
  try {
    const { data } = yield* sendRequest<Item>(get(requestId, path, caller));
    const challenge = yield* linkedChallenge(get(requestId, `${path}/challenges`, caller));
    // An edit made meanwhile is newer than this copy.
    if (yield* read(isUnchangedSince, asked, id))
      yield put(kind.saveSingle(linked(data, challenge)));
  } catch (error) {
    if ((error as Partial<HttpError>).response?.status !== 404) return;
    const { formatMessage } = IntlService.getIntl();
    showAlert(formatMessage(messages.teskDeletedTitle), formatMessage(messages.teskDeletedMessage));
    yield put(kind.deleteLocal(id));
    yield put(deleteLocal(id));
  }
}

function* linkedChallenge(description: ReturnType<typeof get>): SagaIterator<Challenge | null> {
  try {
    const { data } = yield* sendRequest<Challenge[]>(description);
    return data[0] ?? null;
  } catch {
    return null; // the item itself is worth showing without it
  }
}

const get = (requestId: string, path: string, { sessionToken }: Caller) =>
  apiRequest(requestId, 'GET', path, sessionToken).payload;
