// The app and its back end in one process, with a line between them that can fail in every way and
// a clock that tests turn: long stories of work without a signal play in milliseconds.
import { AppConfig } from 'app/utils/config';

import { createHost } from '../../backend/api';
import { Control } from '../../backend/control';
import { Database } from '../../backend/database';
import { Grudge, tidiedRequest } from '../../backend/grudging';
import * as backendIds from '../../backend/ids';
import { hashPassword } from '../../backend/passwords';
import { seed } from '../../backend/seed';

const PASSWORD = 'a password of this test run';
const passwordHash = hashPassword(PASSWORD, 2);

/** After that long without a sign of life the system gives a connection up. */
const IDLE = 60_000;

const realTurn = setImmediate;

/**
 * What happens to one request: `status` answers in place of the back end, which acts only if it
 * `hasActed`; `slow` takes that many milliseconds on its way there, `late` on its way back; `silence` never arrives,
 * `lostAnswer` never comes back, and `brokenOff` fails at once after the back end has acted.
 */
export type Fault =
  | { status: number; body?: object | string; hasActed?: boolean }
  | { slow: number }
  | { late: number }
  | 'silence'
  | 'lostAnswer'
  | 'brokenOff';

/** There is no such thing: the back end says so again after it has shown that it is there. */
export const GONE: Fault[] = [{ status: 404 }, { late: 0 }, { status: 404 }];

/** A request that the app has sent, the organisation's path cut to `{o}`. */
export interface SentRequest {
  request: string; // 'GET {o}/teams?limit=20'
  body?: unknown;
  file?: string; // the name of the photo
}

export interface World {
  db: Database;
  password: string;
  isOffline: boolean;
  /** The back end's answers are as bad as they may be. */
  isGrudging: boolean;
  /** The next requests, pings not counted, fail like this, one after the other. */
  faults: Fault[];
  /** How all other requests fail, pings not counted. */
  rule: (sent: SentRequest) => Fault | undefined;
  /** How many milliseconds the back end's clock is ahead of the device's. */
  clockLead: number;
  /** Milliseconds that each request needs for its way there, and again for the way back. */
  distance: number;
  /** What back ends and platforms do in one way or another. */
  ways: {
    /** Lists lack what was made in so many milliseconds before. */
    listsLag: number;
    /** Browsers don't show the app when an answer was sent. */
    hideDates: boolean;
    /** An idea was made when the device says that it was. */
    keepCreatedAt: boolean;
    /** What becomes of a text on its way into the database. */
    tidy: (text: string) => string;
  };
  /** What the app has sent, pings not counted. */
  sent: SentRequest[];
  /** What the app has sent and not been answered yet, pings not counted. */
  underWay: Set<SentRequest>;
  /** What somebody else's device asks of the back end. */
  ask(method: string, path: string, token: string, body?: object | FormData): Promise<unknown>;
  /** Lets the time pass, and all that happens in it. */
  pass(ms: number): Promise<void>;
  /** The system closes the connections of an app that nobody has looked at for long. */
  hangUp(): void;
  /** The end of the app's process: nothing of it ever goes on, whatever it was doing. */
  end(): Promise<void>;
}

/** Needs fake timers that leave `setImmediate` alone. */
export function createWorld(): World {
  const db = new Database();
  const seedAgain = () => seed(db, passwordHash);
  seedAgain();
  const host = createHost(db, new Control(db, seedAgain), false);
  const open = new Set<() => void>();
  let busy = 0;
  let grudge: Grudge | undefined;
  const serverTime = () => new Date(Date.now() + world.clockLead);
  jest.spyOn(backendIds, 'now').mockImplementation(() => serverTime().toISOString());

  /** Time passes for this request; a client that loses patience ends it. */
  const wait = async (ms: number, signal?: AbortSignal | null): Promise<void> => {
    busy -= 1;
    let breakOff = () => {};
    try {
      await new Promise<void>((resolve, reject) => {
        const timer = setTimeout(resolve, ms);
        breakOff = () => {
          clearTimeout(timer);
          reject(noConnection());
        };
        open.add(breakOff);
        signal?.addEventListener('abort', breakOff);
      });
    } finally {
      open.delete(breakOff);
      busy += 1;
    }
  };

  const silence = async (signal?: AbortSignal | null): Promise<never> => {
    await wait(IDLE, signal);
    throw noConnection();
  };

  const bornAt = new Map<string, number>();

  /** The answer of a back end that does some things otherwise than the stand-in. */
  const inItsWays = async (reply: Response, url: string, init: RequestInit): Promise<Response> => {
    const { listsLag, keepCreatedAt } = world.ways;
    if (!reply.ok || !(listsLag || keepCreatedAt)) return reply;
    const now = serverTime().getTime();
    const data = await reply.clone().json();
    const list: { id?: string; _id?: string }[] | undefined = data.results ?? data;
    if (init.method === 'POST' && data.createdAt) bornAt.set(data._id ?? data.id, now);
    if (keepCreatedAt && init.method === 'POST' && url.endsWith('/tesks')) {
      const { createdAt = data.createdAt } = JSON.parse(String(init.body));
      const times = { createdAt, updatedAt: createdAt };
      Object.assign(db.ideas.get(data._id), times);
      return Response.json({ ...data, ...times });
    }
    if (init.method !== 'GET' || !Array.isArray(list)) return reply;
    const isListed = ({ id, _id }: (typeof list)[number]) =>
      now - (bornAt.get(_id ?? id!) ?? -Infinity) >= listsLag;
    const results = list.filter(isListed);
    return Response.json(data.results ? { ...data, results } : results);
  };

  const answer = async (url: string, init: RequestInit, fault?: Fault): Promise<Response> => {
    const { signal } = init;
    if (fault === 'silence') return silence(signal);
    const { slow = 0, late, status, body, hasActed } = fieldsOf(fault);
    if (world.distance + slow > 0) await wait(world.distance + slow, signal);
    const reach = async (request: Request) => {
      const refused = refusal(status ?? 200, body);
      if (status !== undefined && !hasActed) return refused;
      const heard = await tidiedRequest(request, world.ways.tidy);
      const usual = await inItsWays(await host.fetch(heard), url, init);
      // Nobody says that something was done which the back end has refused.
      return hasActed && (usual.ok || !refused.ok) ? refused : usual;
    };
    // Phones take an address with a name in front of its host, Node doesn't.
    const address = url.replace(/\/\/[^/]*@/, '//');
    const request = new Request(address, { ...init, signal: undefined });
    const isOthers = status !== undefined && !hasActed; // the back end has no say in it
    const reply =
      world.isGrudging && !isOthers
        ? await (grudge ??= new Grudge()).answer(request, reach)
        : await reach(request);
    if (fault === 'brokenOff') throw noConnection();
    if (fault === 'lostAnswer' || (late ?? 0) > IDLE) return silence(signal);
    if (late !== undefined || world.distance > 0) await wait(world.distance + (late ?? 0), signal);
    return reply;
  };

  global.fetch = (async (url: string, init: RequestInit = {}) => {
    if (world.isOffline) throw noConnection();
    const isPing = new URL(url).pathname === '/';
    const sent = sentRequest(url, init);
    const fault = isPing ? undefined : (world.faults.shift() ?? world.rule(sent));
    if (!isPing) {
      world.sent.push(sent);
      world.underWay.add(sent);
    }
    busy += 1;
    try {
      const reply = await answer(url, init, fault);
      const body = await reply.arrayBuffer();
      const answered = new Response(reply.status === 204 ? null : body, reply);
      if (!world.ways.hideDates) answered.headers.set('date', serverTime().toUTCString());
      return answered;
    } finally {
      busy -= 1;
      world.underWay.delete(sent);
    }
  }) as typeof fetch;

  // What the app saves is sealed first, in threads of their own.
  for (const step of ['importKey', 'generateKey', 'exportKey', 'encrypt', 'decrypt'] as const) {
    const run = SubtleCrypto.prototype[step] as (...args: unknown[]) => Promise<unknown>;
    jest.spyOn(crypto.subtle, step).mockImplementation(((...args: unknown[]) => {
      busy += 1;
      return run.apply(crypto.subtle, args).finally(() => (busy -= 1));
    }) as never);
  }

  const settle = async () => {
    for (let quiet = 0; quiet < 3; quiet = busy > 0 ? 0 : quiet + 1) {
      await new Promise((resolve) => realTurn(resolve));
    }
  };

  const world: World = {
    db,
    password: PASSWORD,
    isOffline: false,
    isGrudging: false,
    faults: [],
    rule: () => undefined,
    clockLead: 0,
    distance: 0,
    ways: { listsLag: 0, hideDates: false, keepCreatedAt: false, tidy: (text) => text },
    sent: [],
    underWay: new Set(),
    async ask(method, path, token, body) {
      const isForm = body instanceof FormData;
      const reply = await host.fetch(
        new Request(`${AppConfig.apiURL}${path}`, {
          method,
          headers: {
            Authorization: token,
            ...(body && !isForm && { 'Content-Type': 'application/json' }),
          },
          body: isForm ? body : JSON.stringify(body),
        }),
      );
      if (!reply.ok) throw new Error(`${method} ${path}: ${reply.status} ${await reply.text()}`);
      return reply.json();
    },
    async pass(ms) {
      await settle();
      let isOver = ms <= 0;
      if (!isOver) setTimeout(() => (isOver = true), ms);
      while (!isOver) {
        jest.advanceTimersToNextTimer();
        await settle();
      }
    },
    hangUp() {
      for (const breakOff of open) breakOff();
    },
    async end() {
      await settle();
      const now = Date.now();
      jest.clearAllTimers(); // which turns the clock back
      jest.setSystemTime(now);
      world.underWay.clear();
      open.clear();
    },
  };
  return world;
}

const noConnection = () => new TypeError('Network request failed');

const fieldsOf = (fault: Fault | undefined) =>
  (typeof fault === 'object' ? fault : {}) as {
    slow?: number;
    late?: number;
    status?: number;
    body?: object | string;
    hasActed?: boolean;
  };

function refusal(status: number, body: object | string = { message: 'Refused', logId: 'log-1' }) {
  return typeof body === 'string'
    ? new Response(body, { status })
    : Response.json(body, { status });
}

function sentRequest(url: string, { method = 'GET', body }: RequestInit): SentRequest {
  const path = decodeURIComponent(url.replace(AppConfig.apiURL, ''));
  const file = body instanceof Uint8Array && /filename="(.*?)"/.exec(String(body))?.[1];
  return {
    request: `${method} ${path.replace(/^\/organizations\/[^/?]+/, '{o}')}`,
    ...(typeof body === 'string' && { body: JSON.parse(body) }),
    ...(file && { file }),
  };
}
