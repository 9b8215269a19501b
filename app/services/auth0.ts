import { authorize, type ProviderTokens } from 'app/platform/signIn/authorization';
import { AppConfig } from 'app/utils/config';

import { auth0Endpoints } from './identityProviders';
import { windowQuestion } from './windowQuestion';

/** Single sign-on. Ends with an error whose `error` is "user_cancelled" when the user gives up. */
export const Auth0 = {
  login: (loginHint = ''): Promise<ProviderTokens> =>
    authorize({
      endpoints: auth0Endpoints,
      clientId: AppConfig.auth0ClientId,
      audience: AppConfig.apiURL.split('/api/')[0],
      scopes: ['openid', 'profile', 'email'],
      prompt: 'login',
      loginHint,
      windowQuestion: windowQuestion(),
    }),
};
