// The app and its back end in one process, with a line between them that can fail in every way and
// a clock that tests turn: long stories of work without a signal play in milliseconds.
import { AppConfig } from 'app/utils/config';

import { createHost } from '../../backend/api';
import { Control } from '../../backend/control';
import { Database } from '../../backend/database';
import { hashPassword } from '../../backend/passwords';
import { seed } from '../../backend/seed';

const PASSWORD = 'a password of this test run';
const passwordHash = hashPassword(PASSWORD, 2);

const realTurn = setImmediate;

/**
 * What happens to one request: `status` refuses it, `silence` never answers, so that the client's
 * own time-out ends it, `lostAnswer` loses the answer after the server has acted, and `late` lets it
 * arrive that many milliseconds after that.
 */
export type Fault = { status: number; body?: object } | { late: number } | 'silence' | 'lostAnswer';

/** A request that the app has sent, the organisation's path cut to `{o}`. */
export interface SentRequest {
  request: string; // 'GET {o}/teams?limit=20'
  body?: unknown;
}

const later = (reply: Response, ms: number) =>
  new Promise<Response>((resolve) => setTimeout(resolve, ms, reply));

function sentRequest(url: string, { method = 'GET', body }: RequestInit): SentRequest {
  const path = decodeURIComponent(url.replace(AppConfig.apiURL, ''));
  return {
    request: `${method} ${path.replace(/^\/organizations\/[^/?]+/, '{o}')}`,
    ...(typeof body === 'string' && { body: JSON.parse(body) }),
  };
}

/** Retelling one story shows what went over the line. */
function trace(url: string, { method, body }: RequestInit, fault: Fault | undefined): void {
  if (!process.env.SYNC_SEED) return;
  const time = new Date().toISOString().slice(11, 23);
  const text = typeof body === 'string' ? body : '';
  process.stdout.write(`${time} ${method} ${url} ${text} ${JSON.stringify(fault) ?? ''}\n`);
}

export interface World {
  db: Database;
  password: string;
  isOffline: boolean;
  /** The next requests, pings not counted, fail like this, one after the other. */
  faults: Fault[];
  /** What the app has sent, pings not counted. */
  sent: SentRequest[];
  /** Lets the time pass, and all that happens in it. */
  pass(ms: number): Promise<void>;
  /** Ends every timer, and every request under way without an answer, as the end of the app does. */
  hangUp(): Promise<void>;
}

/** Needs fake timers that leave `setImmediate` alone. */
export function createWorld(): World {
  const db = new Database();
  const seedAgain = () => seed(db, passwordHash);
  seedAgain();
  const host = createHost(db, new Control(db, seedAgain), false);
  const open = new Set<() => void>();
  let busy = 0;

  const silence = (signal?: AbortSignal | null) =>
    new Promise<Response>((_, reject) => {
      const end = () => {
        open.delete(end);
        reject(new TypeError('Network request failed'));
      };
      open.add(end);
      signal?.addEventListener('abort', end);
    });

  const answer = async (url: string, init: RequestInit = {}): Promise<Response> => {
    const request = () => host.fetch(new Request(url, { ...init, signal: undefined }));
    if (world.isOffline) throw new TypeError('Network request failed');
    const isPing = new URL(url).pathname === '/';
    const fault = isPing ? undefined : world.faults.shift();
    if (!isPing) {
      trace(url, init, fault);
      world.sent.push(sentRequest(url, init));
    }
    if (fault === undefined) return request();
    if (typeof fault === 'object' && 'status' in fault) {
      const { status, body = { message: 'Refused', logId: 'log-1' } } = fault;
      return Response.json(body, { status });
    }
    const reply = fault === 'silence' ? undefined : await request();
    busy -= 1;
    const waits = [silence(init.signal)];
    if (reply && typeof fault === 'object') waits.push(later(reply, fault.late));
    return Promise.race(waits).finally(() => (busy += 1));
  };

  global.fetch = (async (url: string, init?: RequestInit) => {
    busy += 1;
    try {
      const reply = await answer(url, init);
      const body = await reply.arrayBuffer();
      return new Response(reply.status === 204 ? null : body, reply);
    } finally {
      busy -= 1;
    }
  }) as typeof fetch;

  const settle = async () => {
    for (let quiet = 0; quiet < 3; quiet = busy > 0 ? 0 : quiet + 1) {
      await new Promise((resolve) => realTurn(resolve));
    }
  };

  const world: World = {
    db,
    password: PASSWORD,
    isOffline: false,
    faults: [],
    sent: [],
    async pass(ms) {
      await settle();
      for (let passed = 0; passed < ms; passed += 500) {
        jest.advanceTimersByTime(Math.min(500, ms - passed));
        await settle();
      }
    },
    async hangUp() {
      jest.clearAllTimers();
      for (const end of [...open]) end();
      await settle();
      jest.clearAllTimers(); // what heard of the end must not go on either
    },
  };
  return world;
}
