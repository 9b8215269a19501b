// Lets tests put the server into a state that the app has to live with: offline, slow, failing.
import { setTimeout as wait } from 'node:timers/promises';
import type { Hono, MiddlewareHandler } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { z } from 'zod';
import type { Database } from './database';
import { Grudge } from './grudging';
import { readBody } from './input';

const failure = z.strictObject({
  method: z
    .string()
    .transform((method) => method.toUpperCase())
    .optional(),
  /** As in the address, with or without "/api/v1"; the query does not count. */
  path: z.string().transform(withoutAPI),
  status: z.number().int().min(400).max(599).default(500),
  body: z.unknown().default({ message: 'A failure on demand' }),
  times: z.number().int().min(1).default(1),
});

const command = z.strictObject({
  reset: z.boolean().optional(),
  version: z.string().optional(),
  online: z.boolean().optional(),
  expire: z.boolean().optional(),
  delay: z.number().min(0).optional(),
  grudging: z.boolean().optional(),
  fail: failure.optional(),
});

export type ControlCommand = z.input<typeof command>;

export class Control {
  version = 'OK';
  /** Answers are as bad as they may be. */
  private grudge?: Grudge;
  private online = true;
  private delay = 0;
  private failures: z.output<typeof failure>[] = [];

  constructor(
    private readonly db: Database,
    private readonly seedAgain: () => void,
  ) {}

  addTo(host: Hono): void {
    host.post('/control', async (c) => {
      this.obey(await readBody(c, command));
      return c.json({});
    });
  }

  /** Stands before every other address. */
  readonly disturb: MiddlewareHandler = async (c, next) => {
    const { delay, online } = this;
    if (delay) await wait(delay);
    if (!online) return c.json({ message: 'The server is offline' }, 503);
    const failing = this.takeFailure(c.req.method, withoutAPI(c.req.path));
    if (failing) {
      return c.json(failing.body as object, failing.status as ContentfulStatusCode);
    }
    if (!this.grudge) return next();
    c.res = await this.grudge.answer(c.req.raw, async (heard) => {
      c.req.raw = heard;
      await next();
      return c.res;
    });
  };

  private obey({
    reset,
    version,
    online,
    expire,
    delay,
    grudging,
    fail,
  }: z.output<typeof command>): void {
    if (reset) {
      this.seedAgain();
      const first = { version: 'OK', online: true, delay: 0, grudge: undefined, failures: [] };
      Object.assign(this, first);
    }
    if (expire) this.db.sessions.clear();
    this.version = version ?? this.version;
    this.online = online ?? this.online;
    this.delay = delay ?? this.delay;
    if (grudging !== undefined) this.grudge = grudging ? new Grudge() : undefined;
    if (fail) this.failures.push(fail);
  }

  private takeFailure(method: string, path: string) {
    const failing = this.failures.find(
      (one) => one.path === path && (one.method ?? method) === method,
    );
    if (failing && --failing.times === 0) {
      this.failures = this.failures.filter((one) => one !== failing);
    }
    return failing;
  }
}

function withoutAPI(path: string): string {
  return path.replace(/^\/api\/v1(?=\/|$)/, '').replace(/\/+$/, '');
}
