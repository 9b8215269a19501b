import { isRefused, statusOf } from 'app/state/network/isMissing';

/** No later try would do better. */
export class Unsendable extends Error {}

/** The back end has looked at the change and does not want it: sent again, it would say the same. */
export const isRefusal = (error: unknown): boolean =>
  error instanceof Unsendable || (isRefused(error) && ![401, 429].includes(statusOf(error)!));
