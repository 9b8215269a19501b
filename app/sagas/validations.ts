/*
 * Sends validations and highlights of quick actions and improvement ideas to the back end, and
 * fetches the list of items to validate. The two setters only describe their case, with its
 * fields, messages and request, and hand it to `judge`. That shows the judgement on the item at
 * once, leaves the sending to `lastWord` and changes the card after acceptance. Financial
 * validations must first pass `isAsSeen`, and a failed request is checked by `hasArrived` before
 * it counts as refused.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';

import { currentAccountSelector, normalizedCurrentAccount } from 'app/data/accounts/selectors';
import { pageOf } from 'app/data/answers';
import { ask } from 'app/data/ask';
import { save, saveSingle as saveStreamItem } from 'app/data/streamItems/actions';
import { entity as streamItem } from 'app/data/streamItems/entity';
import { normalizedStreamItems } from 'app/data/streamItems/selectors';
import { teskKinds, type Judgement, type Tesk } from 'app/data/teskKinds';
import { showAlert } from 'app/platform/alert';
import { fetchToSave } from 'app/queue/items';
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
import { tellUnsent, untilSent } from 'app/services/guards';
import { alertFailure } from 'app/state/network/alertFailure';
import { hasAnswered } from 'app/state/network/failures';
import { isOffline } from 'app/state/network/selectors';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import { IntlService } from 'app/utils/intlService';
import { isSame } from 'app/utils/isSame';
import { messageScope } from 'app/utils/messages';
import { valuesAt, withValues } from 'app/utils/paths';
import { serializeQueryParams } from 'app/utils/queryParams';

import { fetchPage } from './fetching';
import { highlight, validation, type JudgedFields, type Signature } from './judgement';
import { lastWord } from './lastWord';

const validationMessages = messageScope('tovima.sagas.setTeskValidation', {
  errorTitle: 'Error',
  errorDescription:
    'An error occurred trying to change this validation. Please try again.\n\n Details: {details}',
  changedTitle: 'Not validated yet',
  changedMessage:
    'The figures have changed in the meantime. Please check them again before validating.',
});

const highlightMessages = messageScope('tovima.sagas.setTeskHighlight', {
  errorTitle: 'Error',
  errorDescription:
    'An error occurred trying to change the highlight status for this Tesk.\n\n Details: {details}',
});

/**
 * `onSuccess` is split off so that only the query is serialized. Without `params` the query is
 * empty.
 */
export const fetchTesksForValidations = ({
  payload: { params: { onSuccess, ...query } = {} },
}: ReturnType<typeof fetchForValidations>) =>
  fetchPage({ onSuccess }, 'Error fetching Tesks for validations', function* () {
    const page = yield* ask(FETCH_TESKS_FOR_VALIDATIONS, 'GET', '/stream/{org}/tesks/', {
      params: serializeQueryParams(query),
      answer: pageOf(streamItem),
    });
    // Goes through `saveCurrent` so that items whose changes still wait keep them.
    yield* saveCurrent(page, save(page.results));
    return page;
  });

export function* setTeskValidation({
  payload,
  meta,
}: ReturnType<typeof setValidation>): SagaIterator<void> {
  const { validationId, validationType, isValidated } = payload;
  const path = `${pathOf(payload)}/validations`;
  // With the id `v` and the type `financial` this ends in `/validations/v?type=financial`; without
  // an id, or with an empty one, the type stands in its place.
  const withdrawn = `${path}/${validationId || validationType}?type=${validationType}`;
  const data = { isValidated: true, type: validationType };
  const isAccepted = yield* judge(payload, {
    judgement: validationType,
    isGiven: isValidated,
    fields: validation(payload, yield* signature(isValidated)),
    messages: validationMessages,
    // A function, so that the request is made only when `judge` gets to it, which may be after a
    // check or not at all.
    tell: () =>
      isValidated
        ? ask(SET_TESK_VALIDATION, 'POST', path, { data })
        : ask(SET_TESK_VALIDATION, 'DELETE', withdrawn),
  });
  // Also called after a failure, with false.
  meta.onEnd?.(isAccepted);
}

export function* setTeskHighlight({
  payload,
  meta,
}: ReturnType<typeof setHighlight>): SagaIterator<void> {
  const { isHighlighted } = payload;
  const method = isHighlighted ? 'POST' : 'DELETE';
  const isAccepted = yield* judge(payload, {
    judgement: 'highlight',
    isGiven: isHighlighted,
    fields: highlight(isHighlighted, yield* signature(isHighlighted)),
    messages: highlightMessages,
    tell: () => ask(SET_TESK_HIGHLIGHT, method, `${pathOf(payload)}/highlights`),
  });
  meta.onEnd?.(isAccepted);
}

function* signature(isGiven: boolean): SagaIterator<Signature> {
  // A withdrawal needs empty values, to overwrite who judged and when.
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

interface Verdict {
  judgement: Judgement;
  isGiven: boolean;
  /** What the judgement changes in the item and in its card. */
  fields: JudgedFields;
  messages: Pick<typeof validationMessages, 'errorTitle' | 'errorDescription'>;
  tell: () => SagaIterator;
}

/**
 * The item shows the judgement at once, its card once the back end has accepted what `tell` sends. Gives
 * whether the back end has accepted it.
 */
function* judge(
  judged: Judged,
  { judgement, isGiven, fields: { flat, nested }, messages, tell }: Verdict,
): SagaIterator<boolean> {
  const { teskType, teskId } = judged;
  const kind = teskKinds[teskType];
  // Items of one kind hold judgements in flat fields, those of the other in nested ones. The card
  // below takes the nested form for both.
  const fields = kind.hasFlatJudgements ? flat : nested;
  const readItem = (state: RootState) => kind.byId(state, teskId) as Item | undefined;
  // Must be read before `show`, or `before` would already hold the new judgement and nothing could
  // be taken back.
  const seen = yield* read(readItem);
  // Only the fields that the judgement touches: a refusal then leaves other edits made meanwhile
  // alone.
  const before = valuesAt(seen, Object.keys(fields));
  // Set within `send`, so it stays false when the figures have changed or the request fails.
  let isAccepted = false;

  function* show(shown: Item): SagaIterator<void> {
    // Read anew each time, because the item may have been edited since. If it was deleted, it
    // isn't brought back.
    const item = yield* read(readItem);
    if (item) yield put(kind.saveSingle(withValues(item, shown)));
  }

  yield* show(fields);
  try {
    yield* lastWord({
      id: teskId,
      before,
      related: Object.keys(withValues({}, nested)),
      *send() {
        // Giving back `before` resets the switch without an error, since `isAsSeen` has already
        // told the person why. A withdrawal confirms no amount and skips the check.
        if (judgement === 'financial' && isGiven && !(yield* isAsSeen(judged, seen))) return before;
        try {
          yield* tell();
        } catch (error) {
          // The error counts only if the back end doesn't have the judgement; otherwise just the
          // answer was lost.
          if (!(yield* hasArrived(judged, judgement, isGiven))) throw error;
        }
        isAccepted = true;
        return fields;
      },
      show,
    });
    // Read after the wait, so that the card's changes from meanwhile are kept.
    const { [teskId]: entry } = yield* read(normalizedStreamItems);
    if (entry && isAccepted) yield put(saveStreamItem(withValues(entry, nested)));
  } catch (error) {
    alertFailure(messages.errorTitle, messages.errorDescription, error, nameOf(seen));
    // The back end couldn't be reached, so the switch stays off. If it turned on later by itself, those who
    // try again would turn it off.
    if (!hasAnswered(error)) return false;
  }
  // The back end's own record may tell the reason of a refusal. Of an item that the person has deleted
  // meanwhile there is none.
  if (!seen || (yield* read(readItem))) yield put(kind.fetchSingle(teskId));
  // Also reached after a refusal that the back end has answered, and then false.
  return isAccepted;
}

/** Whether the back end has the figures that the person saw; corrections made here are sent first. */
function* isAsSeen({ teskType, teskId }: Judged, seen: Item | undefined): SagaIterator<boolean> {
  // The fetched figures could lack a correction that still waits here, and the comparison would
  // fail on the person's own change.
  if (!(yield call(untilSent, [teskId]))) {
    tellUnsent(teskId, nameOf(seen));
    return false;
  }
  const { figuresOf } = teskKinds[teskType];
  const item = yield* fetchToSave<Tesk>(teskType, teskId);
  // Compared with `seen`, not with the state, which may have received newer figures that the
  // person didn't have in view when judging.
  if (isSame(figuresOf(item), figuresOf(seen as unknown as Tesk))) return true;
  const { formatMessage } = IntlService.getIntl();
  const { changedTitle, changedMessage } = validationMessages;
  showAlert(formatMessage(changedTitle), `${nameOf(seen)}\n\n${formatMessage(changedMessage)}`);
  return false;
}

/** For messages: the person may look at another item by then. */
const nameOf = (seen: Item | undefined) => String(seen?.name ?? '');

/** If the answer got lost, the item itself tells whether the judgement has arrived. */
function* hasArrived(
  { teskType, teskId }: Judged,
  judgement: Judgement,
  isGiven: boolean,
): SagaIterator<boolean> {
  // Asking would be pointless, so the first error stands.
  if (yield* read(isOffline)) return false;
  try {
    const item = yield* fetchToSave<Tesk>(teskType, teskId);
    // Compared with `isGiven`, so it works both ways: a withdrawal has arrived when the item says
    // false.
    return teskKinds[teskType].judgementsOf(item)[judgement] === isGiven;
  } catch {
    // If this question fails too, the judgement counts as not arrived, and `judge` reports the
    // error of the request itself.
    return false;
  }
}
