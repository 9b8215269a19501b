import { fetchOnceDrawn } from 'app/platform/fetchOnceDrawn';
import { watchForPurge } from 'app/state/persistence/purges';
import { holds } from 'app/utils/holds';
import { IntlService } from 'app/utils/intlService';
import { messageScope } from 'app/utils/messages';

import type {
  HttpClient,
  HttpError,
  HttpHeaders,
  HttpReply,
  QueryMap,
  RequestConfig,
} from './types';
import { watchForExpiredSession } from './expiredSession';
import { hasAnswered } from './failures';
import { sendInsistently } from './insistently';
import { noteServerTime } from './serverClock';
import { withOwnTimes } from './times';

const changesUnderWay = new Set<Promise<unknown>>();

const readAfterwards = new WeakSet<object>();

/**
 * Whether a change was answered with a mere word, so that the record had to be read after it: somebody else may
 * have changed the record in between.
 */
export const isReadAfterwards = (record: object): boolean => readAfterwards.has(record);

/** Ends once no request that was sent by now can still change anything on the back end. */
export const endOfChanges = (): Promise<unknown> => Promise.allSettled(changesUnderWay);

const messages = messageScope('tovima.sagas.network', {
  unreachable: "The server can't be reached.",
});

/**
 * Makes a client whose every failure passes `onFailure` before it reaches the caller. `watch` is called as
 * a request goes out, and returns a function that tells, once the answer is there, whether it comes too late.
 */
export function createHttpClient(
  timeout: number,
  onFailure: (error: HttpError) => void = () => undefined,
  watch: () => () => boolean = () => () => false,
): HttpClient {
  const requestWatched: HttpClient['request'] = async (config) => {
    const isTooLate = watch();
    try {
      const reply = await exchange(config, timeout);
      // The answer to the logout itself comes after the logout as well: an empty answer is no failure.
      if (holdsSomething(reply.data) && isTooLate()) {
        throw failure('Nobody waits for this answer any more', config);
      }
      return reply as never; // the caller knows what the address answers
    } catch (error) {
      onFailure(error as HttpError);
      throw error;
    }
  };
  const request: HttpClient['request'] = (config) => {
    const reply = requestWatched(config);
    if (config.method === 'GET') return reply;
    const end = () => changesUnderWay.delete(reply);
    changesUnderWay.add(reply);
    reply.then(end, end);
    return reply;
  };
  return {
    request,
    get: (url, options) => request({ ...options, url, method: 'GET' }),
    post: (url, data, options) => request({ ...options, url, method: 'POST', data }),
    patch: (url, data, options) => request({ ...options, url, method: 'PATCH', data }),
    delete: (url, options) => request({ ...options, url, method: 'DELETE' }),
  };
}

/** The client of every back-end call. After a logout no late answer fills the store again. */
export const HTTP = createHttpClient(30_000, watchForExpiredSession, watchForPurge);

const ACCOUNT_TIMEOUT = 15_000;

const holdsSomething = (data: unknown) => Object.keys(Object(data)).length > 0;

async function exchange(config: RequestConfig, timeout: number): Promise<HttpReply> {
  const { status, ok, headers, text } = await send(config, timeout);
  const { data, isJSON } = parse(text);
  if (!ok) {
    const response = await refusalIn(text, status, config);
    const refusal = failure(`Request failed with status code ${status}`, config, response);
    throw hasAnswered(refusal) ? refusal : noAnswer(config, response);
  }
  // A success may still be no answer of the back end: a guest network shows its own page in place of it,
  // and where the line breaks off, Android gives out the first half without an error. So the answer has to
  // be JSON. Only a change may be confirmed with a word such as "OK", or with an empty body; what is created
  // has to come with its id.
  const says = text.trim();
  const isWhole = says ? !/^[<{[]/.test(says) : !Number(headers['content-length']);
  const isChange = config.method === 'PUT' || config.method === 'PATCH';
  const isDone = isWhole && (isChange || (config.method !== 'GET' && !config.answer));
  // Some servers answer with nothing where a list is empty.
  const hasNothing = status === 204 || headers['content-length'] === '0';
  const isEmpty = config.method === 'GET' && !says && hasNothing;
  if (!isJSON && !isDone && !isEmpty && !config.isAnyTextFine) throw noAnswer(config);
  if (isJSON) noteServerTime(headers, text);
  try {
    return { data: answerIn(isEmpty ? undefined : data, config), status, headers };
  } catch (error) {
    if (!isChange) throw error;
    const reply = await fetchChanged(config, timeout, isWhole);
    // An answer that is neither the record nor a word may come from a proxy or a sign-in page in between,
    // which has passed nothing on: then the record lacks the change.
    if (!isWhole && !holds(reply.data, config.data)) throw error;
    readAfterwards.add(Object(reply.data));
    return reply;
  }
}

/**
 * Reads a record after a change whose answer didn't bring it. Where that fails although the change was made,
 * the error bears the status 200: sent once more, the change would take back what others have changed since.
 */
async function fetchChanged(
  config: RequestConfig,
  timeout: number,
  isMade: boolean,
): Promise<HttpReply> {
  const { headers, answer, url } = config;
  const { readAt = /^.*\/[\da-f]{24}(?=\/|$)/.exec(url)?.[0] } = config;
  if (!readAt) throw noAnswer(config);
  try {
    return await exchange({ url: readAt, method: 'GET', headers, answer }, timeout);
  } catch {
    throw noAnswer(config, isMade ? { status: 200, data: undefined } : undefined);
  }
}

function answerIn(data: unknown, config: RequestConfig): unknown {
  try {
    return config.answer ? config.answer(data, config.url) : data;
  } catch {
    throw noAnswer(config);
  }
}

/** The failure of a request that the back end hasn't answered. Alerts show its message to the user. */
const noAnswer = (config: RequestConfig, response?: HttpError['response']) =>
  failure(IntlService.getIntl().formatMessage(messages.unreachable), config, response);

/** Reads an answer with an error status, and finds out whether it is the back end's own. */
export async function refusalIn(
  text: string,
  status: number,
  asked: RequestConfig,
): Promise<HttpError['response']> {
  const isOthers = text.trimStart().startsWith('<') || (status === 404 && (await isAway(asked)));
  return { status, data: parse(text).data, ...(isOthers && { isOthers }) };
}

/**
 * Whether a 404 comes from a gateway whose back end is just starting anew. The 404 is the back end's own if the
 * address names an organisation, and if the back end gives the account of the user who asks.
 */
async function isAway(asked: RequestConfig): Promise<boolean> {
  const { url, method, headers } = asked;
  const [api] = /^https?:\/\/[^/]+\/api\/v1(?=\/)/.exec(url) ?? [];
  if (!api || !headers?.Authorization) return false;
  if (/\/(organizations|stream)\/(undefined|null)?\//.test(url)) return true;
  const get = (config: RequestConfig) => sendInsistently(() => send(config, ACCOUNT_TIMEOUT));
  try {
    const { ok } = await get({ url: `${api}/me`, method: 'GET', headers });
    if (!ok || method !== 'GET') return !ok;
    // The back end may have come back just after the gateway had answered.
    return (await get(asked)).status !== 404;
  } catch {
    return true;
  }
}

async function send(config: RequestConfig, timeout: number) {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeout);
  try {
    const response = await fetchOnceDrawn(addressOf(config), {
      method: config.method,
      headers: headersOf(config),
      body: config.data === undefined ? undefined : JSON.stringify(config.data),
      signal: controller.signal,
    });
    const headers: Record<string, string> = {};
    response.headers.forEach((value, name) => (headers[name] = value));
    const { status, ok } = response;
    const text = withOwnTimes(await response.text());
    // Then Android gives out what has come by now, as if that were all.
    if (controller.signal.aborted) throw new Error('Timeout');
    return { status, ok, headers, text };
  } catch {
    throw noAnswer(config);
  } finally {
    clearTimeout(timer);
  }
}

function failure(
  message: string,
  config: RequestConfig,
  response?: HttpError['response'],
): HttpError {
  return Object.assign(new Error(message), { config, ...(response && { response }) });
}

function addressOf({ url, params }: RequestConfig): string {
  const query = params ? writeQuery(params) : '';
  if (!query) return url;
  return `${url}${url.includes('?') ? '&' : '?'}${query}`;
}

/**
 * A list is sent as its name repeated. One with a single entry sends that twice, or many servers would take
 * it for a plain value.
 * Null is sent as the text "null", which asks for records without the field.
 */
export function writeQuery(params: QueryMap): string {
  return Object.entries(params)
    .flatMap(([name, value]) => {
      const isLone = Array.isArray(value) && value.length === 1;
      return (isLone ? [value[0], value[0]] : [value].flat()).map((one) => [name, one]);
    })
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
    .join('&');
}

function headersOf({ headers, data }: RequestConfig): Record<string, string> {
  const all: HttpHeaders = {
    Accept: 'application/json',
    ...(data !== undefined && { 'Content-Type': 'application/json' }),
    ...headers,
  };
  return Object.fromEntries(
    Object.entries(all).filter((header): header is [string, string] => header[1] !== undefined),
  );
}

function parse(text: string): { data: unknown; isJSON: boolean } {
  try {
    return { data: JSON.parse(text), isJSON: true };
  } catch {
    return { data: text, isJSON: false };
  }
}
