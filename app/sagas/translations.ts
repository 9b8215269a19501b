import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { currentLanguage } from 'app/data/accounts/selectors';
import { ask } from 'app/data/ask';
import type { Given } from 'app/data/framework';
import {
  improvementIdeaKind,
  pathsInItems,
  quickActionKind,
  type TeskKind,
} from 'app/data/teskKinds';
import { aRecord } from 'app/state/network/answers';
import { read } from 'app/state/read';
import { valueAt, withValues } from 'app/utils/paths';
import type { Id } from 'app/utils/types';

const TEXTS = pathsInItems(({ translated }) => translated);

function translateSaga(kind: TeskKind) {
  return function* translateItem({ payload: { id } }: { payload: { id: Id } }): SagaIterator<void> {
    const item = yield* read(kind.byId, id);
    if (!item) return;
    const translated = yield* translateTexts(item, TEXTS[kind.type], kind.translateRequestId);
    if (translated) yield put(kind.updateLocal(id, translated));
  };
}

export const translateQuickActionSaga = translateSaga(quickActionKind);
export const translateImprovementIdeaSaga = translateSaga(improvementIdeaKind);

/**
 * Gives the translated texts alone, so that whatever else changes meanwhile stays, with the mark that
 * keeps anybody from editing them: saved, the translation would take the place of the original.
 * Nothing when no text was translated.
 */
function* translateTexts(
  item: object,
  texts: string[],
  requestId: string,
): SagaIterator<Given<{ isTranslated: boolean }> | undefined> {
  const translated: Record<string, string> = {};
  for (const path of texts) {
    const text = valueAt(item, path) as string | null | undefined;
    const translation = text && (yield* translate(text, requestId));
    if (translation) translated[path] = translation;
  }
  return Object.keys(translated).length > 0
    ? { ...withValues({}, translated), isTranslated: true }
    : undefined;
}

/** Nothing when the text could not be translated: it then stays as it is. */
export function* translate(text: string, requestId: string): SagaIterator<string | undefined> {
  try {
    const targetLanguage = yield* read(currentLanguage);
    const { translatedText } = yield* ask(requestId, 'POST', '{o}/ai/translation/translations', {
      data: { textToTranslate: text, targetLanguage },
      answer: aRecord<{ translatedText?: string }>(),
    });
    return translatedText;
  } catch {
    return undefined;
  }
}
