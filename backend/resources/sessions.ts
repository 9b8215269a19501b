// Signing in and out, registration, and the caller's own account and device.
import { z } from 'zod';
import type { Context } from 'hono';
import type { AccountStatus } from 'app/data/accounts/types';
import type { SignInSession } from 'app/data/sessions/types';
import { hostOf, startSession, type Api } from '../access';
import type { AccountRecord, Database } from '../database';
import { embedOwnAccount } from '../embedding/accounts';
import { refuse } from '../errors';
import { now } from '../ids';
import { flag, readBody, text } from '../input';
import { hashPassword, isPassword } from '../passwords';

const TRIES = 5;
const TRIES_PERIOD = 10 * 60 * 1000;
const SESSION_LENGTH = 30 * 24 * 60 * 60;

const email = z.string().transform((value) => value.trim().toLowerCase());

export function addSignIn(api: Api, db: Database): void {
  const accountOf = (address: string) =>
    db.accounts.all().find((account) => account.email.toLowerCase() === address);

  const signIn = (c: Context, account: AccountRecord): SignInSession => ({
    _id: startSession(db, account.id),
    account: embedOwnAccount({ db, caller: account, host: hostOf(c) }, account),
    ttl: SESSION_LENGTH,
  });

  /** The simulated identity providers vouch for whoever their token names. */
  const signInWithToken = (c: Context, token: string) => {
    const address = token.startsWith('test:') ? token.slice(5) : db.idTokens.get(token);
    const account = address && accountOf(address.toLowerCase());
    if (!account || account.isDeleted)
      refuse(401, 'The identity provider does not know this token');
    return c.json(signIn(c, account));
  };

  api.post('/accounts/status', async (c) => {
    const { email: address } = await readBody(c, z.object({ email }));
    const account = accountOf(address);
    if (!account) refuse(404, 'There is no account with this address', { type: 'NOT_FOUND' });
    const { displayname, familyname, status, isDeleted } = account;
    const { authenticationType } = db.organizations.get(account.organization);
    return c.json({
      email: account.email,
      displayname,
      familyname,
      status,
      isDeleted,
      authenticationType: account.authenticationType ?? authenticationType,
    } satisfies AccountStatus);
  });

  api.post('/login', async (c) => {
    const { email: address, password } = await readBody(c, z.object({ email, password: text }));
    const wrong = (db.wrongPasswords.get(address) ?? []).filter(
      (when) => when > Date.now() - TRIES_PERIOD,
    );
    if (wrong.length >= TRIES) refuse(429, 'Too many attempts; try again in 10 minutes');
    const account = accountOf(address);
    if (!account || account.isDeleted || !isPassword(password, account.passwordHash)) {
      db.wrongPasswords.set(address, [...wrong, Date.now()]);
      refuse(401, 'Wrong e-mail address or password');
    }
    db.wrongPasswords.delete(address);
    return c.json(signIn(c, account));
  });

  const token = z.object({ token: z.string() });
  for (const provider of ['google', 'azure-active-directory']) {
    api.post(`/auth/${provider}`, async (c) =>
      signInWithToken(c, (await readBody(c, token)).token),
    );
  }
  api.post('/auth/auth0', async (c) => {
    const { accessToken } = await readBody(c, z.object({ accessToken: z.string() }));
    return signInWithToken(c, accessToken);
  });

  api.post('/accounts/register', async (c) => {
    const { password, passwordAgain, ...body } = await readBody(
      c,
      z.object({
        email,
        password: z.string().min(1),
        passwordAgain: z.string(),
        displayname: text.default(''),
        familyname: text.default(''),
        receiveEmailNotifications: flag.default(false),
        receiveEmailReports: flag.default(false),
        tocsHasAccepted: flag.default(false),
      }),
    );
    if (password !== passwordAgain) refuse(400, 'The two passwords differ');
    const account = accountOf(body.email);
    if (!account || account.isDeleted || account.status === 'joined') {
      refuse(404, 'Nobody has invited this address');
    }
    Object.assign(account, {
      ...body,
      passwordHash: hashPassword(password),
      status: 'joined',
      joinedAt: now(),
      updatedAt: now(),
    } satisfies Partial<AccountRecord>);
    return c.json({});
  });

  api.post('/accounts/recover-password', async (c) => {
    const { email: address } = await readBody(c, z.object({ email: text.default('') }));
    if (!/^\S+@\S+$/.test(address.trim())) {
      refuse(400, 'This is not an e-mail address', { tmessage: 'emailIsInvalid' });
    }
    const account = accountOf(address.trim().toLowerCase());
    if (!account || account.isDeleted) {
      refuse(404, 'There is no account with this address', {
        tmessage: 'The_account_is_not_a_valid_account',
      });
    }
    return c.json({});
  });
}

export function addOwnSession(api: Api, db: Database): void {
  api.post('/logout', async (c) => {
    await readBody(c, z.object({ deviceToken: text.optional() }));
    db.sessions.delete(c.req.header('Authorization') ?? '');
    return c.json({});
  });

  api.get('/me', (c) => c.json(embedOwnAccount(c.var.view, c.var.view.caller)));

  api.post('/me/device', async (c) =>
    c.json(await readBody(c, z.object({ deviceToken: z.string(), type: z.string() }))),
  );
}
