import { AppConfig } from 'app/utils/config';
import { isAtHostOf } from 'app/utils/isAtHostOf';

/** The address of a picture that only who is signed in may see; nobody else gets to know the session. */
export const withToken = (address: string, token: string): string =>
  isAtHostOf([AppConfig.apiURL, AppConfig.mediaHost], address)
    ? `${address}?access_token=${token}`
    : address;
