import { entity as account } from 'app/data/accounts/entity';
import { oneOf } from 'app/data/answers';
import { createRequestAction } from 'app/state/network/actions';
import { FETCH_CURRENT_ACCOUNT } from 'app/state/appState/startupConstants';
import { AppConfig } from 'app/utils/config';

export const fetchCurrentAccount = (currentSession: string) =>
  createRequestAction(FETCH_CURRENT_ACCOUNT, {
    url: `${AppConfig.apiURL}/me`,
    method: 'GET',
    headers: { Authorization: currentSession },
    answer: oneOf(account),
  });
