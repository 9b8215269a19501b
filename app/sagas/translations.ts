import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { currentLanguage } from 'app/data/accounts/selectors';
import { ask } from 'app/data/ask';
import type { Given } from 'app/data/framework';
import { improvementIdeaKind, quickActionKind, type TeskKind } from 'app/data/teskKinds';
import { read } from 'app/state/read';
import type { Id } from 'app/utils/types';

type Path = [field: string] | [phase: string, field: string];

const QUICK_ACTION_TEXTS: Path[] = [
  ['name'],
  ['afterPhase', 'solution'],
  ['beforePhase', 'situation'],
  ['reviewPhase', 'estimationExplanation'],
];

const IDEA_TEXTS: Path[] = [
  ['name'],
  ['cycle', 'relateProblem'],
  ['cycle', 'relateIdea'],
  ['cycle', 'relateResult'],
  ['cycle', 'expandLearn'],
  ['cycle', 'expandSustain'],
  ['cycle', 'experimentDone'],
  ['cycle', 'reviewComments'],
  ['cycle', 'reviewNotImplementedExplanation'],
];

function translateSaga(kind: TeskKind, texts: Path[]) {
  return function* translateItem({ payload: { id } }: { payload: { id: Id } }): SagaIterator<void> {
    const item = yield* read(kind.byId, id);
    if (!item) return;
    const translated = yield* translateTexts(item, texts, kind.translateRequestId);
    if (translated) yield put(kind.updateLocal(id, translated));
  };
}

export const translateQuickActionSaga = translateSaga(quickActionKind, QUICK_ACTION_TEXTS);
export const translateImprovementIdeaSaga = translateSaga(improvementIdeaKind, IDEA_TEXTS);

/**
 * Gives the translated texts alone, so that whatever else changes meanwhile stays, with the mark that
 * keeps anybody from editing them: saved, the translation would take the place of the original.
 * Nothing when no text was translated.
 */
function* translateTexts(
  item: object,
  texts: Path[],
  requestId: string,
): SagaIterator<Given<{ isTranslated: boolean }> | undefined> {
  const translated: Record<string, unknown> = {};
  for (const path of texts) {
    const text = textAt(item, path);
    const translation = text && (yield* translate(text, requestId));
    const [phase, field] = path;
    if (translation && field) {
      translated[phase] = { ...(translated[phase] as object), [field]: translation };
    } else if (translation) {
      translated[phase] = translation;
    }
  }
  return Object.keys(translated).length > 0 ? { ...translated, isTranslated: true } : undefined;
}

/** Nothing when the text could not be translated: it then stays as it is. */
export function* translate(text: string, requestId: string): SagaIterator<string | undefined> {
  try {
    const targetLanguage = yield* read(currentLanguage);
    const { translatedText } = yield* ask<{ translatedText?: string }>(
      requestId,
      'POST',
      '{o}/ai/translation/translations',
      { data: { textToTranslate: text, targetLanguage } },
    );
    return translatedText;
  } catch {
    return undefined;
  }
}

function textAt(item: object, path: Path): string | undefined {
  let value: unknown = item;
  for (const field of path) value = (value as Record<string, unknown> | undefined)?.[field];
  return (value as string | null) ?? undefined;
}
