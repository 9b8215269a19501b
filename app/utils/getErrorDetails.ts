type Details = { message?: string | null; logId?: string | null } | null | undefined;

interface Failure {
  /** What the back end said. */
  response?: { data?: Details };
  /** Of a failure action. */
  payload?: Details;
}

/** What an alert tells of an error or a failure action: the message, and the id under which the back end logged it. */
export function getErrorDetails(failure: unknown): string {
  const { response, payload } = (failure ?? {}) as Failure;
  const sources = [response?.data, failure as Details, payload];
  const first = (field: 'message' | 'logId') =>
    sources.map((source) => source?.[field] ?? null).find((text) => text !== null) ?? '';
  const logId = first('logId');
  return `${first('message')} ${logId && `\n\nLog id: ${logId}`}`.trim();
}
