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

/**
 * The user is back at the app, and the sign-in window seems closed. A browser doesn't tell whether that is true: so
 * this error ends the sign-in, but never a session.
 */
export class LeftWindowError extends AuthorizationError {
  constructor() {
    super('user_cancelled', 'The sign-in window was left.');
  }
}

/** Whether the provider has neither given nor refused what was asked for, so that another try may succeed. */
export const isUnanswered = (error: unknown): boolean =>
  (error as Partial<AuthorizationError> | null)?.error === 'request_failed';
