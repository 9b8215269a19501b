/** Whether the user closed a provider's sign-in page: no reason to say anything. */
export const isCancelled = (error: unknown): boolean =>
  String((error as { error?: unknown } | null)?.error ?? '').includes('user_cancelled');
