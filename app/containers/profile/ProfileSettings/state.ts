import { createSelector } from 'reselect';

import { OWN_ACCOUNT } from 'app/data/accounts/actions';
import { entity as account } from 'app/data/accounts/entity';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import type { Account } from 'app/data/accounts/types';
import { oneOf } from 'app/data/answers';
import { createRequestAction } from 'app/state/network/actions';
import { isRefused } from 'app/state/network/failures';
import { isOnline } from 'app/state/network/selectors';
import type { OutcomeListener } from 'app/state/network/types';
import { getStore, type RootState } from 'app/state/store';
import { AppConfig } from 'app/utils/config';
import type { Id } from 'app/utils/types';

const PREFIX = 'app/ProfileSettingsScreen/';
export const ME_DATA = `${PREFIX}ME_DATA`;
export const UPDATE_ME_DATA = `${PREFIX}UPDATE_ME_DATA`;
export const UPDATE_REMOTE_LOCALE_DATA = `${PREFIX}UPDATE_REMOTE_LOCALE_DATA`;
export const ENABLE_ANALYTICS = `${PREFIX}ENABLE_ANALYTICS`;
export const DISABLE_ANALYTICS = `${PREFIX}DISABLE_ANALYTICS`;

/** What the account settings switch on and off. */
export const switchFields = [
  'receiveEmailNotifications',
  'receiveEmailReports',
  'receivePushNotifications',
  'shareAnalytics',
] as const;

export type SwitchField = (typeof switchFields)[number];

type MeData = Partial<Pick<Account, SwitchField>>;

/** The settings save one field at a time. */
export type MeDataUpdate = MeData | { password: string } | { language: string };

interface SettingsState {
  meData: {
    error: boolean | null; // null: no outcome yet
    isFetching: boolean;
    response: Account | null; // of the last fetch or update
  };
}

declare module 'app/state/store' {
  interface ContainersState {
    profileSettingsScreen: SettingsState;
  }
}

export const fetchMeData = (token: string, onOutcome?: OutcomeListener) =>
  createRequestAction(
    ME_DATA,
    {
      url: OWN_ACCOUNT,
      method: 'GET',
      headers: { Authorization: token },
      answer: oneOf(account),
    },
    onOutcome,
  );

interface Update {
  sessionToken: string;
  organization?: Id;
  user?: Id;
  data: MeDataUpdate;
  onOutcome?: OutcomeListener;
}

export const updateMeData = ({ sessionToken, organization, user, data, onOutcome }: Update) =>
  createRequestAction(
    UPDATE_ME_DATA,
    {
      url: `${AppConfig.apiURL}/organizations/${organization}/accounts/${user}`,
      method: 'PUT',
      data,
      headers: { Authorization: sessionToken },
      answer: oneOf(account),
      readAt: OWN_ACCOUNT,
    },
    onOutcome,
  );

export const updateRemoteLocaleData = (language: string, onOutcome?: OutcomeListener) => ({
  type: UPDATE_REMOTE_LOCALE_DATA,
  payload: { language, onOutcome },
});

/**
 * Sends a change once more when its answer got lost, unless a newer one has taken its place: it may
 * have arrived, and does no harm twice. Whether it has, the outcome of the second can't tell.
 */
export function sendAgainInDoubt(
  send: (onOutcome: OutcomeListener) => void,
  onOutcome: (error: unknown, isInDoubt: boolean) => void,
  isNewest = () => true,
): void {
  const hasGoneOut = isOnline(getStore().getState());
  send((error) => {
    const isInDoubt = hasGoneOut && !!error && !isRefused(error);
    if (isInDoubt && isNewest()) send((again) => onOutcome(again, true));
    else onOutcome(error, isInDoubt);
  });
}

export const enableAnalytics = () => ({ type: ENABLE_ANALYTICS });

export const disableAnalytics = () => ({ type: DISABLE_ANALYTICS });

const nothing = { error: null, isFetching: false, response: null };

export const initialState: SettingsState = { meData: nothing };

export function reducer(
  state = initialState,
  { type, payload }: { type: string; payload?: unknown },
): SettingsState {
  switch (type) {
    case `${ME_DATA}_START`:
      return { meData: { ...nothing, isFetching: true } };
    case `${ME_DATA}_SUCCESS`:
    case `${UPDATE_ME_DATA}_SUCCESS`:
      return { meData: { ...nothing, error: false, response: payload as Account } };
    case `${ME_DATA}_FAILURE`:
    case `${UPDATE_ME_DATA}_FAILURE`:
      return { meData: { ...nothing, error: true } };
    default:
      return state;
  }
}

/** The switches as the back end last told them; empty when it didn't. */
export const meDataSelector = createSelector(
  (state: RootState) => state.containers?.profileSettingsScreen?.meData.response,
  (account): MeData =>
    Object.fromEntries(
      switchFields.flatMap((field) =>
        account?.[field] === undefined ? [] : [[field, account[field]]],
      ),
    ),
);

/** How the switches stand: what the back end didn't tell is read from the stored account. */
export const switchesSelector = createSelector(
  [meDataSelector, currentAccountSelector],
  (told, stored) =>
    Object.fromEntries(
      switchFields.map((field) => [field, told[field] ?? stored[field] ?? false]),
    ) as Record<SwitchField, boolean>,
);
