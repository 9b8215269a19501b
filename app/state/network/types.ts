import type { NETWORK_REQUEST, NETWORK_STATUS } from './constants';

export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

export type HttpHeaders = Record<string, string | undefined>;

/** Query parameters by name; a list goes out as its name repeated, an absent value not at all. */
export type QueryMap = Record<string, unknown>;

/** Turns the body of an answer into what was asked for, and fails if it is something else. */
export type Answer<Body> = (body: unknown, url?: string) => Body;

export interface RequestConfig<Body = unknown> {
  url: string;
  method: HttpMethod;
  params?: QueryMap;
  data?: unknown; // sent as JSON
  headers?: HttpHeaders;
  /** Checks the answer and reads it; left out where nobody reads the answer. */
  answer?: Answer<Body>;
  /** Where the record can be read if the answer to a change lacks it, unless `url` says so. */
  readAt?: string;
  /** Any text will do as an answer, as to a ping. Else a success has to be JSON, or a word after a change. */
  isAnyTextFine?: boolean;
}

export interface HttpReply<Body = unknown> {
  data: Body;
  status: number;
  headers: Record<string, string>;
}

export interface HttpError extends Error {
  /** Only when something came back. */
  response?: {
    status: number;
    data: unknown;
    /**
     * Set if the answer comes from something in between, such as a guest network or a gateway, and not from the
     * back end.
     */
    isOthers?: true;
  };
  config: RequestConfig;
}

/** Fails with an `HttpError`. */
export interface HttpClient {
  request<Body = unknown>(config: RequestConfig<Body>): Promise<HttpReply<Body>>;
  get<Body = unknown>(url: string, options?: HttpOptions<Body>): Promise<HttpReply<Body>>;
  post<Body = unknown>(
    url: string,
    body?: unknown,
    options?: HttpOptions<Body>,
  ): Promise<HttpReply<Body>>;
  patch<Body = unknown>(
    url: string,
    body?: unknown,
    options?: HttpOptions<Body>,
  ): Promise<HttpReply<Body>>;
  delete<Body = unknown>(url: string, options?: HttpOptions<Body>): Promise<HttpReply<Body>>;
}

interface HttpOptions<Body = unknown> {
  headers?: HttpHeaders;
  answer?: Answer<Body>;
}

/** An operation to be sent; its outcome actions bear the id with "_START", "_SUCCESS" or "_FAILURE". */
export interface RequestDescription<Body = unknown> {
  requestId: string;
  requestConfig: RequestConfig<Body>;
}

export interface RequestAction<Body = unknown> {
  type: typeof NETWORK_REQUEST;
  payload: RequestDescription<Body> & {
    /** Gets the outcome of this very request; outcome actions don't tell which request they belong to. */
    onOutcome?: OutcomeListener;
  };
}

/** Gets nothing after a success. */
export type OutcomeListener = (error?: unknown) => void;

export interface ListTotals {
  totalRecordsInData?: number;
  totalResults?: number;
}

/** A page of a list, with how much there is of it in all. */
export interface ListAnswer<Item = unknown> extends ListTotals {
  results: Item[];
}

/** What a list screen may send along with its query, to get the outcome of this very request. */
export interface Listener {
  /** Also called after a failure: then with null and the error. */
  onSuccess?: (page: ListAnswer | null, error?: unknown) => void;
}

/** The outcome of a request for one item. 'notFound' only where the back end itself says so. */
export type FetchOutcome = 'found' | 'notFound' | 'failed';

export interface RequestStatus {
  isPending: boolean;
  error: Error | null;
  data: ListTotals | null;
}

export interface NetworkState {
  status: (typeof NETWORK_STATUS)[keyof typeof NETWORK_STATUS];
  requests: Record<string, RequestStatus>;
}
