// Who may ask: a session token in `Authorization`, and only for one's own organisation.
import { randomBytes } from 'node:crypto';
import type { Context, MiddlewareHandler } from 'hono';
import type { Id } from 'app/utils/types';
import type { AccountRecord, Database } from './database';
import { refuse } from './errors';
import type { View } from './view';

export interface Env {
  Variables: { view: View };
}

/**
 * What resources add their addresses to. Hono's own type keeps a list of all of them, over which the
 * type check takes three times as long.
 */
export type Api = Record<
  'get' | 'post' | 'put' | 'patch' | 'delete',
  <Path extends string>(
    path: Path,
    answer: (c: Context<Env, Path>) => Response | Promise<Response>,
  ) => unknown
>;

export const hostOf = (c: Context): string => new URL(c.req.url).origin;

export function startSession(db: Database, account: Id): string {
  const token = randomBytes(32).toString('hex');
  db.sessions.set(token, account);
  return token;
}

export function callerOf(db: Database, token: string | undefined): AccountRecord {
  const account = db.sessions.get(token ?? '');
  return account ? db.accounts.get(account) : refuse(401, 'The session has expired');
}

export function requireSession(db: Database): MiddlewareHandler {
  return async (c, next) => {
    const caller = callerOf(db, c.req.header('Authorization'));
    c.set('view', { db, caller, host: hostOf(c) } satisfies View);
    await next();
  };
}

export const requireOwnOrganization: MiddlewareHandler<Env> = async (c, next) => {
  if (c.req.param('org') !== c.var.view.caller.organization) {
    refuse(403, 'This organisation is not yours');
  }
  await next();
};
