/**
 * A sign-in that ended without tokens. `error` is the provider's own code, or "user_cancelled",
 * "state_mismatch", "window_blocked" or "request_failed". Both fields are in the error's JSON text.
 */
export class AuthorizationError extends Error {
  constructor(
    readonly error: string,
    readonly description: string = error,
  ) {
    super(description);
  }
}

/** Whether the provider has neither given nor refused what was asked for, so that another try may succeed. */
export const isUnanswered = (error: unknown): boolean =>
  (error as Partial<AuthorizationError> | null)?.error === 'request_failed';
