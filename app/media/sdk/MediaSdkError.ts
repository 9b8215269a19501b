export class MediaSdkError extends Error {
  override readonly name = 'Mendu Media Error';
}

/** What went wrong below, in words, or that nothing is known of it. */
export function reasonOf(error: unknown, otherwise = 'No error details.'): string {
  return (error instanceof Error && error.message) || otherwise;
}
