/*
 * Reduces values to what logs and crash reports may carry. Plain objects and lists are copied
 * level by level, while errors, also nested ones, are rebuilt from a few chosen fields. Texts on
 * both ways go through `impersonal`, and the values given are not changed.
 */
import { impersonal } from 'app/platform/impersonal';

const SECRET_FIELD = /token|password|passwd|secret|authorization|cookie|credential/i;
const MAX_DEPTH = 6;

interface HttpError {
  name?: string;
  message?: string;
  stack?: string;
  cause?: unknown;
  status?: number;
  response?: { status?: number };
  config?: { url?: string };
  url?: string;
}

/**
 * What may leave the app about a value. An error keeps its name, message, stack, status and address,
 * since an HTTP error carries the whole request with its token and body.
 */
export function redact(value: unknown, depth = 0): unknown {
  if (typeof value === 'string') return impersonal(value);
  if (typeof value !== 'object' || value === null) return value;
  // Has to come before the walk through the fields, which would copy the request and response of
  // an HTTP error.
  if (isError(value)) return reduceError(value);
  // Also ends the walk through an object that contains itself.
  if (depth === MAX_DEPTH) return '…';
  if (Array.isArray(value)) return value.map((item) => redact(item, depth + 1));
  return Object.fromEntries(
    Object.entries(value).map(([key, field]) => [
      key,
      SECRET_FIELD.test(key) ? '[hidden]' : redact(field, depth + 1),
    ]),
  );
}

export function reduceError(thrown: unknown): Error {
  // String() copes with a symbol too, where joining it to a text would throw.
  const error: HttpError =
    typeof thrown === 'object' && thrown !== null ? thrown : { message: String(thrown) };
  const { cause } = error;
  const reduced = new Error(
    impersonal(String(error.message ?? '')),
    cause instanceof Error ? { cause: reduceError(cause) } : undefined,
  );
  reduced.name = error.name ?? 'Error';
  // The new error's own stack would lead to this function and not to the place of the failure.
  if (error.stack) reduced.stack = impersonal(error.stack);
  const status = error.response?.status ?? error.status;
  const url = error.config?.url ?? error.url;
  return Object.assign(
    reduced,
    status !== undefined && { status },
    url !== undefined && { url: impersonal(url) },
  );
}

function isError(value: object): boolean {
  // Plain objects count too if they have a message and a config or stack, such as a copied HTTP
  // error.
  return value instanceof Error || ('message' in value && ('config' in value || 'stack' in value));
}
