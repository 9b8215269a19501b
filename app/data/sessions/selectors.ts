import { readRecord, type Read, type Stored } from 'app/data/framework';
import type { RootState } from 'app/state/store';

import { entity } from './entity';
import type { SignInSession } from './types';

/** The session token, which every authenticated request sends; "" when nobody is signed in. */
export const currentSession = (state: RootState) => state?.session?.current;

export const currentSessionTokenSelector = currentSession;

export const deviceTokenSelector = (state: RootState) => state.session?.deviceToken;

export const normalizedCurrentSession = (state: RootState): Stored<SignInSession> | undefined =>
  state.data?.sessions?.[currentSession(state)];

export const currentSessionSelector = (state: RootState): Read<SignInSession> | undefined => {
  const session = normalizedCurrentSession(state);
  return session && (readRecord(state.data, entity, session._id) as Read<SignInSession>);
};
