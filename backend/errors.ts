import type { ContentfulStatusCode } from 'hono/utils/http-status';

interface ErrorBody {
  message: string;
  logId?: string;
  code?: number;
  type?: string;
  tmessage?: string;
}

/** An answer of the kind 4xx: the request is at fault, and the message says why. */
export class Refusal extends Error {
  readonly body: ErrorBody;

  constructor(
    readonly status: ContentfulStatusCode,
    message: string,
    details: Omit<ErrorBody, 'message'> = {},
  ) {
    super(message);
    this.body = { message, ...details };
  }
}

export function refuse(
  status: ContentfulStatusCode,
  message: string,
  details?: Omit<ErrorBody, 'message'>,
): never {
  throw new Refusal(status, message, details);
}
