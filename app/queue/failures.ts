import type { HttpError } from 'app/state/network/types';

/** The status of the answer that refused a request; none when there was no answer. */
export function statusOf(error: unknown): number | undefined {
  const { response, cause } = Object(error) as Partial<HttpError>;
  return response?.status ?? (cause === undefined ? undefined : statusOf(cause));
}

/** No later try would do better. */
export class Unsendable extends Error {}

/** The back end has looked at the change and does not want it: sent again, it would say the same. */
export function isRefusal(error: unknown): boolean {
  if (error instanceof Unsendable) return true;
  const status = statusOf(error) ?? 0;
  return status >= 400 && status < 500 && ![401, 408, 429].includes(status);
}
