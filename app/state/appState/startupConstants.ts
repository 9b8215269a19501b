// Requests of the start-up handler. They live here because the slices below it read their outcomes.
export const PREFIX = 'app/StartupHandler/' as const;

export const FETCH_CURRENT_ACCOUNT = `${PREFIX}FETCH_CURRENT_ACCOUNT` as const;
export const FETCH_CURRENT_ACCOUNT_SUCCESS = `${PREFIX}FETCH_CURRENT_ACCOUNT_SUCCESS` as const;
export const REGISTER_DEVICE_TOKEN = `${PREFIX}REGISTER_TOKEN` as const;
export const REGISTER_DEVICE_TOKEN_SUCCESS = `${PREFIX}REGISTER_TOKEN_SUCCESS` as const;
