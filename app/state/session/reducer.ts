import type {
  forgetAzureTokens,
  loginWithAzure,
  loginWithAzureFailure,
  loginWithAzureSuccess,
  setCurrent,
} from './actions';
import {
  FORGET_AZURE_TOKENS,
  LOGIN_WITH_AZURE,
  LOGIN_WITH_AZURE_FAILURE,
  LOGIN_WITH_AZURE_SUCCESS,
  SET_CURRENT,
} from './constants';
import type { SessionState } from './types';
import { REGISTER_DEVICE_TOKEN_SUCCESS } from '../appState/startupConstants';

export const initialState: SessionState = { current: '', isSharedDevice: false, azure: {} };

type SessionAction =
  | ReturnType<
      | typeof setCurrent
      | typeof forgetAzureTokens
      | typeof loginWithAzure
      | typeof loginWithAzureSuccess
      | typeof loginWithAzureFailure
    >
  | { type: typeof REGISTER_DEVICE_TOKEN_SUCCESS; payload: { deviceToken: string } };

export function sessionReducer(
  state: SessionState = initialState,
  action: SessionAction,
): SessionState {
  switch (action.type) {
    case SET_CURRENT:
      return { ...state, current: action.payload.sessionId };
    case REGISTER_DEVICE_TOKEN_SUCCESS:
      return { ...state, deviceToken: action.payload.deviceToken };
    case LOGIN_WITH_AZURE:
      return { ...state, azure: { ...state.azure, isPending: true, error: null } };
    case LOGIN_WITH_AZURE_SUCCESS:
      return {
        ...state,
        azure: { ...state.azure, isPending: false, error: null, ...action.payload },
      };
    case LOGIN_WITH_AZURE_FAILURE:
      return {
        ...state,
        azure: {
          isPending: false,
          error: action.payload,
          session: null,
          user: null,
          storage: null,
        },
      };
    case FORGET_AZURE_TOKENS:
      return { ...state, azure: initialState.azure };
    default:
      return state;
  }
}
