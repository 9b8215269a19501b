import type { SagaIterator } from 'redux-saga';
import { all, call, delay, put, race, take } from 'redux-saga/effects';

import { currentLanguage } from 'app/data/accounts/selectors';
import { ask } from 'app/data/ask';
import {
  improvementIdeaKind,
  pathsInItems,
  quickActionKind,
  type TeskKind,
} from 'app/data/teskKinds';
import { updateRequestStatus } from 'app/state/network/actions';
import { alertFailure } from 'app/state/network/alertFailure';
import { aRecord } from 'app/state/network/answers';
import { NETWORK_STATUS_OFFLINE } from 'app/state/network/constants';
import { read } from 'app/state/read';
import { messageScope } from 'app/utils/messages';
import { valueAt, withValues } from 'app/utils/paths';
import { sharedMessages } from 'app/utils/sharedMessages';
import type { Id } from 'app/utils/types';

const messages = messageScope('tovima.sagas.translations', {
  errorMessage: 'There was an error translating the text, please try again.',
});

const TRANSLATE_TEXT = 'app/data/TRANSLATE_TEXT';
const STOP_TRANSLATING = 'app/data/STOP_TRANSLATING';

/** Nobody waits for the translation any more: its result is thrown away. */
export const stopTranslating = () => ({ type: STOP_TRANSLATING });

/** All texts together may take that long: the person looks at a spinner meanwhile. */
const PATIENCE_MS = 20_000;

const TEXTS = pathsInItems(({ translated }) => translated);

function translateSaga(kind: TeskKind) {
  return function* translateItem({ payload: { id } }: { payload: { id: Id } }): SagaIterator<void> {
    const item = yield* read(kind.byId, id);
    if (!item) return;
    const texts = TEXTS[kind.type].map((path) => [path, valueAt(item, path)] as const);
    const translated = yield* translate(Object.fromEntries(texts), kind.translateRequestId);
    // The texts alone, so that whatever else changes meanwhile stays.
    if (translated) yield put(kind.updateLocal(id, { ...withValues({}, translated), ...MARK }));
  };
}

export const translateQuickActionSaga = translateSaga(quickActionKind);
export const translateImprovementIdeaSaga = translateSaga(improvementIdeaKind);

/** Keeps anybody from editing a translation: saved, it would take the place of the original. */
export const MARK = { isTranslated: true };

type Texts = Record<string, string>;

/**
 * Gives the texts that could be translated. If there are none, the user is told, and the result is undefined; so
 * it is when the user has stopped the translation. Meanwhile `requestId` counts as pending.
 */
export function* translate(
  texts: Record<string, unknown>,
  requestId: string,
): SagaIterator<Texts | undefined> {
  // A run of its own, whose end is heard also when the workflow is cancelled.
  return yield call(translateAll, texts, requestId);
}

function* translateAll(texts: object, requestId: string): SagaIterator<Texts | undefined> {
  const translated: Texts = {};
  const each = Object.entries(texts).map(([name, text]) =>
    call(function* (): SagaIterator<void> {
      const translation = text && (yield* translationOf(text));
      if (translation && translation !== text) translated[name] = translation;
    }),
  );
  yield put(updateRequestStatus({ id: requestId, isPending: true }));
  try {
    const { isStopped } = yield race({
      isDone: all(each),
      isLate: delay(PATIENCE_MS),
      isOffline: take(NETWORK_STATUS_OFFLINE),
      isStopped: take(STOP_TRANSLATING),
    });
    if (isStopped) return undefined;
  } finally {
    yield put(updateRequestStatus({ id: requestId, isPending: false }));
  }
  if (Object.keys(translated).length > 0) return translated;
  yield delay(500); // the screen's own overlay must be gone first
  alertFailure(sharedMessages.error, messages.errorMessage);
  return undefined;
}

function* translationOf(text: string): SagaIterator<string | undefined> {
  try {
    const targetLanguage = yield* read(currentLanguage);
    const { translatedText } = yield* ask(
      TRANSLATE_TEXT,
      'POST',
      '{o}/ai/translation/translations',
      {
        data: { textToTranslate: text, targetLanguage },
        answer: aRecord<{ translatedText?: string }>(),
      },
    );
    return translatedText;
  } catch {
    return undefined; // the others may be luckier
  }
}
