interface Located {
  businessUnit?: unknown;
  country?: unknown;
  site?: unknown;
}

/** Whoever has no complete place in the organisation must choose one before anything else. */
export const hasLocation = (account: Located | null | undefined): boolean =>
  Boolean(account?.businessUnit && account.country && account.site);
