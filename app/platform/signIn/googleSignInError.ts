/**
 * `code` is "cancelled", "play_services_unavailable", "not_configured", "failed" or a code of the
 * service itself. Both fields are in the error's JSON text, which users see and report.
 */
export class GoogleSignInError extends Error {
  readonly description: string;

  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message);
    this.description = message;
  }
}
