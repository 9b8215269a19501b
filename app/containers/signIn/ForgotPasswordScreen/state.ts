import { statusMessages } from 'app/sagas/signIn';
import { isRefusedForGood } from 'app/state/network/failures';
import { getRequestById } from 'app/state/network/selectors';
import { RECOVER_PASSWORD } from 'app/state/session/constants';
import type { RootState } from 'app/state/store';
import type { MessageDescriptor } from 'app/utils/messages';

import { messages } from './messages';

const PREFIX = 'app/ForgotPasswordScreen/';
const RECOVER_PASSWORD_START = `${RECOVER_PASSWORD}_START`;
const RECOVER_PASSWORD_SUCCESS = `${RECOVER_PASSWORD}_SUCCESS`;
const RECOVER_PASSWORD_FAILURE = `${RECOVER_PASSWORD}_FAILURE`;
const RESET_STORE = `${PREFIX}RESET_STORE`;

interface ScreenState {
  recoverPasswordRequest: {
    error: unknown;
    isFetching: boolean;
    response: unknown;
  };
}

declare module 'app/state/store' {
  interface ContainersState {
    forgotPasswordScreen: ScreenState;
  }
}

const idle = { error: null, isFetching: false, response: null };

export const initialState: ScreenState = { recoverPasswordRequest: idle };

export const resetStore = () => ({ type: RESET_STORE });

export function reducer(
  state = initialState,
  { type, payload }: { type: string; payload?: unknown },
): ScreenState {
  // An outcome without a body is an outcome all the same.
  switch (type) {
    case RECOVER_PASSWORD_START:
      return { recoverPasswordRequest: { ...idle, isFetching: true } };
    case RECOVER_PASSWORD_SUCCESS:
      return { recoverPasswordRequest: { ...idle, response: payload ?? {} } };
    case RECOVER_PASSWORD_FAILURE:
      return { recoverPasswordRequest: { ...idle, error: payload ?? {} } };
    case RESET_STORE:
      return initialState;
    default:
      return state;
  }
}

export const forgotPasswordScreenSelector = (state: RootState) =>
  state.containers?.forgotPasswordScreen ?? initialState;

export const recoverPasswordRequestSelector = (state: RootState) =>
  forgotPasswordScreenSelector(state).recoverPasswordRequest;

/** What went wrong, in the server's words if it has looked at the address. */
export function requestErrorMessage(state: RootState): MessageDescriptor {
  const failure = getRequestById(state, RECOVER_PASSWORD).error;
  if (failure && !isRefusedForGood(failure)) return statusMessages.genericError;
  const { error } = recoverPasswordRequestSelector(state);
  const { tmessage } = (error ?? {}) as { tmessage?: string };
  return isKey(tmessage) ? messages[tmessage] : messages.The_account_is_not_a_valid_account;
}

const isKey = (name: string | undefined): name is keyof typeof messages =>
  name !== undefined && Object.hasOwn(messages, name);
