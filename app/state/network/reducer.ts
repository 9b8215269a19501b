import type { Reducer } from 'redux';

import type { AppAction } from 'app/state/store';

import type { updateRequestStatus } from './actions';
import {
  NETWORK_STATUS,
  NETWORK_STATUS_OFFLINE,
  NETWORK_STATUS_ONLINE,
  NETWORK_UPDATE_REQUEST_STATUS,
} from './constants';
import type { NetworkState } from './types';

export const initialState: NetworkState = { status: NETWORK_STATUS.ONLINE, requests: {} };

export const networkReducer: Reducer<NetworkState, AppAction> = (state = initialState, action) => {
  switch (action.type) {
    case NETWORK_STATUS_OFFLINE:
      return { ...state, status: NETWORK_STATUS.OFFLINE };
    case NETWORK_STATUS_ONLINE:
      return { ...state, status: NETWORK_STATUS.ONLINE };
    case NETWORK_UPDATE_REQUEST_STATUS: {
      const { payload } = action as ReturnType<typeof updateRequestStatus>;
      const entry = {
        isPending: payload.isPending === true,
        error: payload.error ?? null,
        data: payload.data ?? null,
      };
      return { ...state, requests: { ...state.requests, [payload.id]: entry } };
    }
    default:
      return state;
  }
};
