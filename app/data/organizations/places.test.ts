import { save as saveAccounts, saveSingle as saveAccount } from 'app/data/accounts/actions';
import {
  accountListSelector,
  currentAccountSelector,
  normalizedCurrentAccount,
} from 'app/data/accounts/selectors';
import type { Account } from 'app/data/accounts/types';
import { DATA_ACTION_TYPES, idOf, idsOf, recordsOf } from 'app/data/framework';
import { currentSession, currentSessionSelector } from 'app/data/sessions/selectors';
import { siteAttributesByIds, siteAttributesBySite } from 'app/data/siteAttributes/selectors';
import { siteTagsByType } from 'app/data/siteAttributes/tags';
import { sitesSelector } from 'app/data/sites/selectors';
import { setCurrent } from 'app/state/session/actions';
import { startBackend, type TestBackend } from '../../../tests/support/backend';
import { createDataStore } from '../../../tests/support/dataStore';
import { saveTree } from './actions';
import {
  currentAccountOrganization,
  currentAccountOrganizationId,
  currentAccountOrganizationLogo,
} from './selectors';
import type { OrganizationTree } from './types';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

async function signedIn(email = 'anna@example.com') {
  const app = createDataStore(backend);
  await app.signIn(email);
  return app;
}

async function withTree() {
  const app = await signedIn();
  const tree = await app.ask<OrganizationTree>('GET', '{o}/tree/');
  app.dispatch(saveTree(tree));
  return { ...app, tree };
}

const save = (table: string, record: { _id: string; [field: string]: unknown }) => ({
  type: DATA_ACTION_TYPES.SAVE,
  payload: { [table]: { [record._id]: record } },
});

test('a sign-in stores the person with the own branch of the organisation', async () => {
  const { getState } = await signedIn();
  const account = currentAccountSelector(getState());
  expect(account).toMatchObject({
    displayname: 'Anna',
    organization: { name: 'Alder Works' },
    site: { name: 'Hamburg' },
  });
  expect(currentAccountOrganizationId(getState())).toBe(idOf(account.organization));
  const [unit] = currentAccountOrganization(getState())!.businessUnits!;
  expect(unit).toMatchObject({
    name: 'Manufacturing',
    countries: [{ name: 'Germany', sites: [{ name: 'Hamburg' }] }],
  });
  expect(currentAccountOrganizationLogo(getState())).toHaveProperty('url');
});

test('somebody without a place leaves no nameless places behind', async () => {
  const { getState } = await signedIn('iris@example.com');
  const { businessUnits, countries, organizations, sites } = getState().data;
  expect({ businessUnits, countries, sites }).toEqual({
    businessUnits: {},
    countries: {},
    sites: {},
  });
  expect(Object.values(organizations)).toEqual([
    expect.objectContaining({ name: 'Alder Works', businessUnits: [] }),
  ]);
});

test('after the sign-out nobody is the current account, while the session stays stored', async () => {
  const { dispatch, getState } = await signedIn();
  dispatch(setCurrent(''));
  expect(currentSession(getState())).toBe('');
  expect(currentSessionSelector(getState())).toBeUndefined();
  expect(currentAccountSelector(getState())).toEqual({});
  expect(currentAccountSelector(getState())).toBe(currentAccountSelector(getState()));
  expect(normalizedCurrentAccount(getState())).toBeUndefined();
  expect(currentAccountOrganization(getState())).toBeUndefined();
  expect(Object.keys(getState().data.sessions)).toHaveLength(1);
});

test('a new session replaces the one of the same account only', async () => {
  const app = await signedIn();
  await app.signIn('bernd@example.com');
  const { _id } = await app.signIn('anna@example.com');
  const sessions = Object.values(app.getState().data.sessions);
  expect(sessions).toHaveLength(2);
  expect(sessions[0]!._id).toBe(_id);
});

test('the tree gives each tag its parent, and each business unit one list of attributes', async () => {
  const { getState, tree } = await withTree();
  const [manufacturing] = tree.businessUnits;
  const { areas, products, others } = manufacturing!;
  const stored = getState().data.businessUnits[manufacturing!._id]!;
  expect(stored.attributes).toEqual([...areas, ...products, ...others].map(({ _id }) => _id));

  const hamburg = sitesSelector(getState()).find(({ name }) => name === 'Hamburg')!;
  expect(hamburg.objectives).toHaveLength(2);
  expect(hamburg.siteAttributes).toHaveLength(4);
  for (const tag of recordsOf(hamburg.siteAttributes)) {
    expect(stored.attributes).toContain(idOf(tag.parentAttribute));
  }
  const tags = siteAttributesBySite(getState(), hamburg._id);
  expect(idsOf(tags).sort()).toEqual(idsOf(hamburg.siteAttributes).sort());
  const [tag] = tags;
  expect(siteAttributesByIds(getState(), [tag!._id, 'unknown'])).toEqual({ [tag!._id]: tag });
});

test('a site offers its tags by type, several sites together theirs', async () => {
  const { getState, tree } = await withTree();
  const [first, second] = tree.businessUnits[0]!.countries[0]!.sites;
  const offered = ({ areas, products, others }: (typeof first & object)['siteAttributes']) => {
    const names = (tags: { name: string }[]) => tags.map(({ name }) => name);
    return { area: names(areas), product: names(products), other: names(others) };
  };
  const shown = (sites?: string | string[]) => {
    const { area = [], product = [], other = [] } = siteTagsByType(getState(), sites);
    return Object.fromEntries(
      Object.entries({ area, product, other }).map(([type, tags]) => [
        type,
        tags.map(({ name }) => name),
      ]),
    );
  };
  const [one, two] = [offered(first!.siteAttributes), offered(second!.siteAttributes)];
  expect(one.area).not.toEqual([]);
  expect(shown(first!._id)).toEqual(one);
  expect(shown([second!._id, first!._id])).toEqual({
    area: [...one.area, ...two.area],
    product: [...one.product, ...two.product],
    other: [...one.other, ...two.other],
  });
  expect(siteTagsByType(getState(), undefined)).toEqual({});
});

test('a tag whose parent is none of its business unit has no parent', async () => {
  const { dispatch, getState, tree } = await withTree();
  const [area] = tree.businessUnits[0]!.countries[0]!.sites[0]!.siteAttributes.areas;
  area!.parentAttribute = 'elsewhere';
  dispatch(saveTree(tree));
  expect(getState().data.siteAttributes[area!._id]!.parentAttribute).toBeUndefined();
});

test('partial copies of places, tags and people take nothing away from the stored ones', async () => {
  const { dispatch, getState } = await withTree();
  dispatch(
    saveAccounts({ results: [{ _id: 'colleague', displayname: 'Bo', siteAttributes: [] }] }),
  );
  const { data } = getState();
  const first = <T>(table: Record<string, T>) => Object.values(table)[0]!;
  const me = normalizedCurrentAccount(getState())!;
  const cases = {
    organizations: data.organizations[me.organization]!,
    businessUnits: data.businessUnits[me.businessUnit!]!,
    countries: data.countries[me.country!]!,
    sites: data.sites[me.site!]!,
    siteAttributes: first(data.siteAttributes),
    accounts: data.accounts.colleague!,
  };
  for (const [table, { _id }] of Object.entries(cases)) dispatch(save(table, { _id, isNew: true }));
  for (const [table, record] of Object.entries(cases)) {
    expect(getState().data[table as keyof typeof cases][record._id]).toEqual({
      ...record,
      isNew: true,
    });
  }
});

test('new child places join the stored ones, new objectives replace them', async () => {
  const { dispatch, getState } = await withTree();
  const me = normalizedCurrentAccount(getState())!;
  const site = getState().data.sites[me.site!]!;
  dispatch(save('countries', { _id: me.country!, sites: ['new'] }));
  dispatch(save('sites', { _id: site._id, siteAttributes: ['new'], objectives: ['new'] }));
  expect(getState().data.countries[me.country!]!.sites).toEqual(
    expect.arrayContaining(['new', me.site]),
  );
  expect(getState().data.sites[site._id]).toMatchObject({
    siteAttributes: ['new', ...site.siteAttributes!],
    objectives: ['new'],
  });
});

test('the people list grows by pages and leaves out who is removed', async () => {
  const { ask, dispatch, getState } = await withTree();
  const page = (from: number) =>
    ask<{ results: Account[] }>('GET', `/stream/{org}/accounts/?limit=20&from=${from}`);
  dispatch(saveAccounts(await page(0)));
  dispatch(saveAccounts(await page(20)));
  const people = accountListSelector(getState());
  expect(people.length).toBeGreaterThan(30);
  expect(people.map(({ email }) => email)).not.toContain('jan@example.com');
  expect(Object.values(getState().data.accounts).map(({ email }) => email)).toContain(
    'jan@example.com',
  );
  expect(people.find(({ email }) => email === 'dmytro@example.com')!.site).toHaveProperty(
    'name',
    'Lviv',
  );

  dispatch(saveAccounts(undefined));
  dispatch(saveAccount({}));
  dispatch(setCurrent(currentSession(getState())));
  expect(accountListSelector(getState())).toBe(people);

  const anna = normalizedCurrentAccount(getState())!;
  dispatch(saveAccount({ payload: { _id: anna._id, nickname: 'Ann' } }));
  const changed = accountListSelector(getState());
  expect(changed.filter((person, i) => person !== people[i])).toHaveLength(1);
  expect(currentAccountSelector(getState()).nickname).toBe('Ann');
});

test('tags listed twice are stored once, an account without tags gets an empty list', () => {
  const { dispatch, getState } = createDataStore();
  dispatch(save('accounts', { _id: 'a', siteAttributes: ['x', 'y', 'x'] }));
  dispatch(save('accounts', { _id: 'b' }));
  expect(getState().data.accounts).toMatchObject({
    a: { siteAttributes: ['x', 'y'] },
    b: { siteAttributes: [] },
  });
});
