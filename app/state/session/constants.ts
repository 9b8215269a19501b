export const SET_CURRENT = 'app/session/SET_CURRENT' as const;
export const LOGIN_WITH_AZURE = 'app/session/LOGIN_WITH_AZURE' as const;
export const LOGIN_WITH_AZURE_SUCCESS = 'app/session/LOGIN_WITH_AZURE_SUCCESS' as const;
export const LOGIN_WITH_AZURE_FAILURE = 'app/session/LOGIN_WITH_AZURE_FAILURE' as const;
export const FORGET_AZURE_TOKENS = 'app/session/FORGET_AZURE_TOKENS' as const;
export const CHECK_ACCOUNT_STATUS = 'app/session/CHECK_ACCOUNT_STATUS' as const;
export const CHECK_ACCOUNT_STATUS_REMOTE = 'app/session/CHECK_ACCOUNT_STATUS_REMOTE' as const;
export const CHECK_ACCOUNT_STATUS_REMOTE_SUCCESS =
  'app/session/CHECK_ACCOUNT_STATUS_REMOTE_SUCCESS' as const;
export const CHECK_ACCOUNT_STATUS_REMOTE_FAILURE =
  'app/session/CHECK_ACCOUNT_STATUS_REMOTE_FAILURE' as const;
export const LOGIN_WITH_EMAIL = 'app/session/LOGIN_WITH_EMAIL' as const;
export const LOGIN_WITH_GOOGLE = 'app/session/LOGIN_WITH_GOOGLE' as const;
export const LOGIN_WITH_GOOGLE_REMOTE = 'app/session/LOGIN_WITH_GOOGLE_REMOTE' as const;
export const LOGIN_WITH_GOOGLE_REMOTE_SUCCESS =
  'app/session/LOGIN_WITH_GOOGLE_REMOTE_SUCCESS' as const;
export const LOGIN_WITH_GOOGLE_REMOTE_FAILURE =
  'app/session/LOGIN_WITH_GOOGLE_REMOTE_FAILURE' as const;
export const LOGIN_WITH_SSO = 'app/session/LOGIN_WITH_SSO' as const;
export const LOGOUT = 'app/session/LOGOUT' as const;
export const LEAVE_ATTEMPT = 'app/session/LEAVE_ATTEMPT' as const;
export const RECOVER_PASSWORD = 'app/ForgotPasswordScreen/RECOVER_PASSWORD' as const;
export const LEAVE_SESSION = 'app/session/LEAVE_SESSION' as const;
export const LOGOUT_REMOTE = 'app/session/LOGOUT_REMOTE' as const;
export const LOGOUT_REMOTE_SUCCESS = 'app/session/LOGOUT_REMOTE_SUCCESS' as const;
export const LOGOUT_REMOTE_FAILURE = 'app/session/LOGOUT_REMOTE_FAILURE' as const;
export const REGISTER = 'app/session/REGISTER' as const;
export const REGISTER_REMOTE = 'app/session/REGISTER_REMOTE' as const;
export const REGISTER_REMOTE_SUCCESS = 'app/session/REGISTER_REMOTE_SUCCESS' as const;
export const REGISTER_REMOTE_FAILURE = 'app/session/REGISTER_REMOTE_FAILURE' as const;
export const REGISTER_LOGIN_REMOTE = 'app/session/REGISTER_LOGIN_REMOTE' as const;
export const REGISTER_LOGIN_REMOTE_SUCCESS = 'app/session/REGISTER_LOGIN_REMOTE_SUCCESS' as const;
export const REGISTER_LOGIN_REMOTE_FAILURE = 'app/session/REGISTER_LOGIN_REMOTE_FAILURE' as const;
