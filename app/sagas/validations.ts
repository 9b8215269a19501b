import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { currentAccountSelector, normalizedCurrentAccount } from 'app/data/accounts/selectors';
import { pageOf } from 'app/data/answers';
import { ask } from 'app/data/ask';
import { save, saveSingle as saveStreamItem } from 'app/data/streamItems/actions';
import { entity as streamItem } from 'app/data/streamItems/entity';
import { normalizedStreamItems } from 'app/data/streamItems/selectors';
import { teskKinds } from 'app/data/teskKinds';
import type {
  fetchTesksForValidations as fetchForValidations,
  setTeskHighlight as setHighlight,
  setTeskValidation as setValidation,
} from 'app/state/appState/actions';
import {
  FETCH_TESKS_FOR_VALIDATIONS,
  SET_TESK_HIGHLIGHT,
  SET_TESK_VALIDATION,
} from 'app/state/appState/constants';
import type { TeskValidation } from 'app/state/appState/types';
import { saveCurrent } from 'app/queue/saveCurrent';
import { alertFailure } from 'app/state/network/alertFailure';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import { messageScope } from 'app/utils/messages';
import { valuesAt, withValues } from 'app/utils/paths';
import { serializeQueryParams } from 'app/utils/queryParams';
import { Reporter } from 'app/utils/reporter';

import { highlight, validation, type JudgedFields, type Signature } from './judgement';
import { lastWord } from './lastWord';

const listMessages = messageScope('tovima.sagas.fetchTesksForValidations', {
  errorTitle: 'Error',
  errorMessage: 'An error occurred trying to fetch the Tesks to validate, please try again.',
});

const validationMessages = messageScope('tovima.sagas.setTeskValidation', {
  errorTitle: 'Error',
  errorDescription:
    'An error occurred trying to change this validation. Please try again.\n\n Details: {details}',
});

const highlightMessages = messageScope('tovima.sagas.setTeskHighlight', {
  errorTitle: 'Error',
  errorDescription:
    'An error occurred trying to change the highlight status for this Tesk.\n\n Details: {details}',
});

export function* fetchTesksForValidations({
  payload: { params: { onSuccess, ...query } = {} },
}: ReturnType<typeof fetchForValidations>): SagaIterator<void> {
  try {
    const page = yield* ask(FETCH_TESKS_FOR_VALIDATIONS, 'GET', '/stream/{org}/tesks/', {
      params: serializeQueryParams(query),
      answer: pageOf(streamItem),
    });
    yield* saveCurrent(page, save(page.results));
    onSuccess?.(page);
  } catch (error) {
    alertFailure(listMessages.errorTitle, listMessages.errorMessage);
    Reporter.warn(`Error fetching Tesks for validations. Details: ${error}`);
    onSuccess?.(null, error);
  }
}

export function* setTeskValidation({
  payload,
}: ReturnType<typeof setValidation>): SagaIterator<void> {
  const { validationId, validationType, isValidated } = payload;
  const path = `${pathOf(payload)}/validations`;
  const withdrawn = `${path}/${validationId || validationType}?type=${validationType}`;
  const data = { isValidated: true, type: validationType };
  const tell = () =>
    isValidated
      ? ask(SET_TESK_VALIDATION, 'POST', path, { data })
      : ask(SET_TESK_VALIDATION, 'DELETE', withdrawn);
  const by = yield* signature(isValidated);
  yield* judge(payload, tell, validation(payload, by), validationMessages);
}

export function* setTeskHighlight({
  payload,
}: ReturnType<typeof setHighlight>): SagaIterator<void> {
  const { isHighlighted } = payload;
  const method = isHighlighted ? 'POST' : 'DELETE';
  const tell = () => ask(SET_TESK_HIGHLIGHT, method, `${pathOf(payload)}/highlights`);
  const by = yield* signature(isHighlighted);
  yield* judge(payload, tell, highlight(isHighlighted, by), highlightMessages);
}

function* signature(isGiven: boolean): SagaIterator<Signature> {
  if (!isGiven) return { person: null, at: null };
  const account = yield* read(normalizedCurrentAccount);
  const { photo } = yield* read(currentAccountSelector);
  // As the server sends people: with their photo, but without the places that they belong to.
  return { person: { ...account, photo }, at: new Date().toISOString() };
}

type Judged = Pick<TeskValidation, 'teskType' | 'teskId'>;

const pathOf = ({ teskType, teskId }: Judged) =>
  `{o}/${teskKinds[teskType].judgementPath}/${teskId}`;

type Item = Record<string, unknown>;

/** The item shows the judgement at once, its card when the back end has accepted what `tell` sends. */
function* judge(
  { teskType, teskId }: Judged,
  tell: () => SagaIterator,
  judgement: JudgedFields,
  messages: typeof validationMessages,
): SagaIterator<void> {
  const kind = teskKinds[teskType];
  const fields = kind.hasFlatJudgements ? judgement.flat : judgement.nested;
  const readItem = (state: RootState) => kind.byId(state, teskId) as Item | undefined;
  const before = yield* read(readItem);
  function* show(shown: Item): SagaIterator<void> {
    const item = yield* read(readItem);
    if (item) yield put(kind.saveSingle(withValues(item, shown)));
  }
  yield* show(fields);
  try {
    yield* lastWord({
      id: teskId,
      before: valuesAt(before, Object.keys(fields)),
      related: Object.keys(withValues({}, judgement.nested)),
      *send() {
        yield* tell();
        return fields;
      },
      show,
    });
    const { [teskId]: entry } = yield* read(normalizedStreamItems);
    if (entry) yield put(saveStreamItem(withValues(entry, judgement.nested)));
  } catch (error) {
    alertFailure(messages.errorTitle, messages.errorDescription, error);
  }
  // The back end's own record may tell the reason of a refusal. Of an item that the person has deleted
  // meanwhile there is none.
  if (!before || (yield* read(readItem))) yield put(kind.fetchSingle(teskId));
}
