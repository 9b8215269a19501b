// All addresses of the stand-in, put together.
import { randomUUID } from 'node:crypto';
import { Hono, type Context } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { cors } from 'hono/cors';
import { z } from 'zod';
import { requireOwnOrganization, requireSession, type Env } from './access';
import type { Control } from './control';
import type { Database } from './database';
import { Refusal } from './errors';
import { addIdentityProvider } from './identityProvider';
import { readBody } from './input';
import { addAccountProfiles } from './resources/accountProfiles';
import { addAccounts } from './resources/accounts';
import { addChallenges } from './resources/challenges';
import { addChecklistResponses } from './resources/checklistResponses';
import { addComments } from './resources/comments';
import { addFindings } from './resources/findings';
import { addIdeas } from './resources/ideas';
import { addFiles, addMedia } from './resources/media';
import { addNotifications } from './resources/notifications';
import { addOrganizations } from './resources/organizations';
import { addQuickActions } from './resources/quickActions';
import { addRoutineDefinitions } from './resources/routineDefinitions';
import { addRoutines } from './resources/routines';
import { addOwnSession, addSignIn } from './resources/sessions';
import { addShares } from './resources/shares';
import { addFeed } from './resources/streamItems';
import { addTeams } from './resources/teams';
import { addTranslations } from './resources/translations';

const MEGABYTE = 1024 * 1024;

export function createHost(db: Database, control: Control, forTests: boolean): Hono {
  const host = new Hono({ strict: false });
  if (forTests) control.addTo(host);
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
  const limited = bodyLimit({
    maxSize: 25 * MEGABYTE,
    async onError(c) {
      // A sender that is cut off while it still writes may never see the answer.
      const { body } = c.req.raw;
      if (body && !body.locked) await body.pipeTo(new WritableStream());
      return c.json({ message: 'The body is too large' }, 413);
    },
  });
  // A DELETE announces no body; the limit would fail on trying to read one.
  const hasBody = (c: Context) =>
    c.req.header('content-length') !== undefined || c.req.header('transfer-encoding') !== undefined;
  host.use((c, next) => (hasBody(c) ? limited(c, next) : next()));

  host.get('/', (c) => c.json({}));
  addFiles(host, db);
  if (forTests) addIdentityProvider(host, db);
  host.route('/api/v1', createApi(db, control));

  host.notFound((c) => c.json({ message: `There is no ${c.req.method} ${c.req.path}` }, 404));
  host.onError((error, c) => {
    if (error instanceof Refusal) return c.json(error.body, error.status);
    if ('code' in error && error.code === 'ECONNRESET') {
      return c.json({ message: 'The request was broken off' }, 400);
    }
    const logId = randomUUID();
    console.error(`${logId} ${c.req.method} ${c.req.path}`, error);
    return c.json({ message: 'The server has made a mistake', logId }, 500);
  });
  return host;
}

function createApi(db: Database, control: Control): Hono<Env> {
  const api = new Hono<Env>();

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
  addTranslations(api);
  const resources = [
    addOrganizations,
    addAccounts,
    addAccountProfiles,
    addFeed,
    addIdeas,
    addQuickActions,
    addChallenges,
    addComments,
    addShares,
    addRoutineDefinitions,
    addRoutines,
    addChecklistResponses,
    addFindings,
    addTeams,
    addNotifications,
    addMedia,
  ];
  for (const add of resources) add(api, db);
  return api;
}
