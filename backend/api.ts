// All addresses of the stand-in, put together.
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { cors } from 'hono/cors';
import { z } from 'zod';
import { requireOwnOrganization, requireSession, type Api } from './access';
import type { Control } from './control';
import type { Database } from './database';
import { Refusal } from './errors';
import { readBody } from './input';
import { addAccounts } from './resources/accounts';
import { addOrganizations } from './resources/organizations';
import { addOwnSession, addSignIn } from './resources/sessions';
import { addFeed } from './resources/streamItems';

const MEGABYTE = 1024 * 1024;

export function createHost(db: Database, control: Control, withControl: boolean): Hono {
  const host = new Hono({ strict: false });
  if (withControl) control.addTo(host);
  host.use(
    cors({
      origin: '*',
      allowMethods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
      allowHeaders: [
        'Authorization',
        'Content-Type',
        'Cache-Control',
        'x-ms-version',
        'x-ms-blob-type',
      ],
    }),
  );
  host.use(control.disturb);
  host.use(
    bodyLimit({
      maxSize: 25 * MEGABYTE,
      onError: (c) => c.json({ message: 'The body is too large' }, 413),
    }),
  );

  host.get('/', (c) => c.json({}));
  host.route('/api/v1', createApi(db, control));

  host.notFound((c) => c.json({ message: `There is no ${c.req.method} ${c.req.path}` }, 404));
  host.onError((error, c) => {
    if (error instanceof Refusal) return c.json(error.body, error.status);
    const logId = randomUUID();
    console.error(`${logId} ${c.req.method} ${c.req.path}`, error);
    return c.json({ message: 'The server has made a mistake', logId }, 500);
  });
  return host;
}

function createApi(db: Database, control: Control): Api {
  const api: Api = new Hono();

  api.post('/version', async (c) => {
    await readBody(c, z.object({ version: z.string().optional() }));
    return c.json({ status: control.version });
  });
  addSignIn(api, db);

  // What is added from here on needs a session.
  api.use(requireSession(db));
  api.use('/organizations/:org/*', requireOwnOrganization);
  api.use('/stream/:org/*', requireOwnOrganization);
  addOwnSession(api, db);
  addOrganizations(api, db);
  addAccounts(api, db);
  addFeed(api, db);
  return api;
}
