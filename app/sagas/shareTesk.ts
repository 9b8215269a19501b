/*
 * Shares an item with other people and counts the share on the device once the request is known to
 * have got through. The saga combines the action's payload with the caller and the account that
 * shares, then has the request sent inside `changing`, which is told that the item's `totalShares`
 * is affected. A failure ends in a message and `onEnd(false)`, a success in a raised count and
 * `onEnd(true)`.
 */
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import { callerSelector } from 'app/data/callerSelector';
import { apiRequest, type Caller } from 'app/data/framework';
import { improvementIdeaKind, quickActionKind, type Tesk, type TeskKind } from 'app/data/teskKinds';
import { fetchToSave } from 'app/queue/items';
import { changing } from 'app/queue/saveCurrent';
import { alertFailure } from 'app/state/network/alertFailure';
import { isRefused } from 'app/state/network/failures';
import { read } from 'app/state/read';
import { messageScope } from 'app/utils/messages';
import type { Id } from 'app/utils/types';

import { request } from './request';
import { tellIfGone } from './tellIfGone';

export const SHARE_TESK = 'app/ShareTeskScreen/SHARE_TESK' as const;
export const SHARE_TESK_REMOTE = 'app/ShareTeskScreen/SHARE_TESK_REMOTE' as const;

export const shareMessages = messageScope('tovima.containers.ShareTeskScreen', {
  title: 'Share with',
  searchInputPlaceholder: 'Start typing name or email',
  send: 'Send',
  errorTitle: 'Error',
  errorMessage: 'There was an error sharing this tesk, please try again.',
  commentsInputPlaceholder: 'Add comment',
  invalidCharacterError: "Remove the '{invalidCharacter}' character to continue",
});

/** The kinds of items that can be shared, by the names that share requests give them. */
export const SHARED_KINDS = {
  ImprovementIdea: improvementIdeaKind,
  QuickAction: quickActionKind,
} satisfies Record<string, TeskKind>;

export type SharedType = keyof typeof SHARED_KINDS;

interface Share {
  teskId: Id;
  sharedTo: Id[];
  message: string;
  sharedObjectType: SharedType;
}

export const shareTesk = (payload: Share, onEnd?: (isShared: boolean) => void) => ({
  type: SHARE_TESK,
  payload,
  meta: { onEnd },
});

/**
 * The organization and the token address and authorize the request; what remains in `share`
 * becomes the body, where `teskId` travels as `sharedObjectId`.
 */
export const shareTeskRemote = ({
  organizationId,
  sessionToken,
  teskId,
  ...share
}: Omit<Share, 'sharedObjectType'> & Caller & { sharedBy?: Id; sharedObjectType: string }) =>
  apiRequest(SHARE_TESK_REMOTE, 'POST', `/organizations/${organizationId}/shares`, sessionToken, {
    data: { ...share, sharedObjectId: teskId, sharedSource: 'mobile' },
  });

export function* shareTeskSaga({
  payload,
  meta: { onEnd },
}: ReturnType<typeof shareTesk>): SagaIterator<void> {
  const caller = yield* read(callerSelector);
  const account = yield* read(currentAccountSelector);
  const kind: TeskKind = SHARED_KINDS[payload.sharedObjectType];
  try {
    // The order of the spreads matters: `sharedObjectType` comes last, so the kind's own
    // `sharedAs` replaces the key that the payload has under the same name.
    const share = { ...caller, ...payload, sharedBy: account._id, sharedObjectType: kind.sharedAs };
    // Calling `send` only creates its generator: no request has gone out when `changing` receives
    // it.
    yield* changing(payload.teskId, ['totalShares'], send(kind, share));
  } catch (error) {
    // The general alert is left out if `tellIfGone` reports that it has dealt with the error.
    if (!(yield* tellIfGone(error, kind, payload.teskId))) {
      alertFailure(shareMessages.errorTitle, shareMessages.errorMessage);
    }
    onEnd?.(false);
    return;
  }
  const { teskId } = payload;
  // The count is read after the request, not before, so that changes made to the store meanwhile
  // are kept. A stored 2 becomes 3; an item without a count, or no longer stored, starts from 0.
  const { totalShares = 0 } = (yield* read(kind.byId, teskId)) ?? {};
  yield put(kind.updateCounts(teskId, { totalShares: totalShares + 1 }));
  onEnd?.(true);
}

/**
 * If the answer gets lost, the item's number of shares tells whether the request has arrived: nobody is to get the
 * item twice. Shares by colleagues since this phone last fetched the item don't count.
 */
function* send(kind: TeskKind, share: Parameters<typeof shareTeskRemote>[0]): SagaIterator<void> {
  // Has to be fetched before the request, as it is the number that a later count is compared with.
  const { totalShares: before = 0 } = yield* fetchToSave<Tesk>(kind.type, share.teskId);
  try {
    yield* request(shareTeskRemote(share));
  } catch (error) {
    // A refusal needs no second look at the count and goes straight to the caller.
    if (isRefused(error)) throw error;
    const { totalShares = 0 } = yield* fetchToSave<Tesk>(kind.type, share.teskId);
    // With 4 shares before, a count of 5 means that the request arrived, and the generator ends
    // normally as if it had been answered. If it is still 4, the first error is thrown again.
    if (totalShares <= before) throw error;
  }
}
