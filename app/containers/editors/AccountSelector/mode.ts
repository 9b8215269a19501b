export const Mode = Object.freeze({
  SINGLE_ACCOUNT_SELECTOR: 1,
  MULTIPLE_ACCOUNTS_SELECTOR: 2,
} as const);

export type SelectorMode = (typeof Mode)[keyof typeof Mode];
