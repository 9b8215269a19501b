import type { ProviderEndpoints } from 'app/platform/signIn/authorization';
import { AppConfig } from 'app/utils/config';

/** The address of a sign-in service, or of what plays it in tests. */
const hostOf = (domain: string) => AppConfig.identityProviderURL || `https://${domain}`;

const microsoft = `${hostOf('login.microsoftonline.com')}/common/oauth2/v2.0`;

export const microsoftEndpoints: ProviderEndpoints = {
  authorization: `${microsoft}/authorize`,
  token: `${microsoft}/token`,
  endSession: `${microsoft}/logout`,
};

export const microsoftProfileURL = `${hostOf('graph.microsoft.com')}/v1.0/me`;

export const auth0Endpoints: ProviderEndpoints = {
  authorization: `${hostOf(AppConfig.auth0Domain)}/authorize`,
  token: `${hostOf(AppConfig.auth0Domain)}/oauth/token`,
};
