// People of the organisation.
import { z } from 'zod';
import type { Api } from '../access';
import type { AccountRecord, Database } from '../database';
import { embedListedAccount, embedOwnAccount } from '../embedding/accounts';
import { refuse } from '../errors';
import { now } from '../ids';
import { flag, readBody, relation, relations, text, type Takes } from '../input';
import { answerList, readListQuery, type ListRules } from '../listQuery';
import { merge } from '../merge';
import { hashPassword } from '../passwords';

/** What people can't change of an account: ignored when it is sent. All else is taken below. */
type Fixed =
  | ('id' | 'organization' | 'email' | 'name' | 'status' | 'isDeleted')
  | ('isCoach' | 'isSiteAdmin' | 'isBusinessUnitAdmin' | 'isOrganizationAdmin' | 'isAdmin')
  | ('canDoFinancialValidation' | 'authenticationType' | 'passwordHash')
  | ('joinedAt' | 'createdAt' | 'updatedAt');

export function addAccounts(api: Api, db: Database): void {
  const changes = z
    .object({
      displayname: text,
      familyname: text,
      nickname: text,
      position: text,
      employeeId: text,
      skills: z.array(z.string()),
      phoneCountryCode: text,
      phoneISOCountryCode: text,
      phoneNumber: text,
      googleId: text,
      birthday: text,
      gender: text,
      photo: relation(db.media),
      language: text,
      tocsHasAccepted: flag,
      receiveEmailNotifications: flag,
      receiveEmailReports: flag,
      receivePushNotifications: flag,
      shareAnalytics: flag,
      businessUnit: relation(db.businessUnits),
      country: relation(db.countries),
      site: relation(db.sites),
      siteAttributes: relations(db.siteAttributes),
      password: z.string().min(1),
    })
    .partial() satisfies Takes<Record<Exclude<keyof AccountRecord, Fixed>, { is: string }>>;

  for (const path of ['/stream/:org/accounts', '/organizations/:org/accounts'] as const) {
    api.get(path, (c) =>
      c.json(
        answerList(
          readListQuery(c),
          db.accounts.of(c.req.param('org')),
          accountRules(db),
          (account) => embedListedAccount(c.var.view, account),
        ),
      ),
    );
  }

  api.get('/organizations/:org/accounts/:id', (c) =>
    c.json(embedListedAccount(c.var.view, db.accounts.find(c.req.param('id'), c.req.param('org')))),
  );

  api.put('/organizations/:org/accounts/:id', async (c) => {
    const account = db.accounts.find(c.req.param('id'), c.req.param('org'));
    const { caller } = c.var.view;
    if (account !== caller && !isAdministrator(caller)) {
      refuse(403, 'Only administrators may change other accounts');
    }
    const { password, ...body } = await readBody(c, changes);
    merge(account, { ...body, updatedAt: now() });
    if (!account.language) delete account.language;
    if (password) account.passwordHash = hashPassword(password);
    return c.json(embedOwnAccount(c.var.view, account));
  });
}

const isAdministrator = (account: AccountRecord): boolean =>
  account.isSiteAdmin ||
  account.isBusinessUnitAdmin ||
  account.isOrganizationAdmin ||
  account.isAdmin;

function accountRules(db: Database): ListRules<AccountRecord> {
  return {
    fields: {
      _id: ({ id }) => id,
      organization: ({ organization }) => organization,
      site: ({ site }) => site,
      isDeleted: ({ isDeleted }) => isDeleted,
      isCoach: ({ isCoach }) => isCoach,
      teams: ({ id, organization }) =>
        db.teams
          .of(organization)
          .filter(({ leaders, members }) => leaders.includes(id) || members.includes(id))
          .map((team) => team.id),
      createdAt: ({ createdAt }) => createdAt,
      displayname: ({ displayname }) => displayname,
      familyname: ({ familyname }) => familyname,
      email: ({ email }) => email,
    },
    text: ({ displayname, familyname, email, position }) => [
      displayname,
      familyname,
      email,
      position,
    ],
  };
}
