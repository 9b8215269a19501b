/*
 * Runs the account sagas inside a whole app that talks to a simulated back end, and checks what
 * was sent, stored and told to the user. Before a test a new phone and app are set up and Anna is
 * signed in. A test queues faults in `app.world.faults`, dispatches actions and then lets
 * simulated time pass, because answers arrive as that time goes on. Results are read from the
 * store, from the back end's own database and from `alerts()`, which empties its list when it is
 * read.
 */
import * as accounts from 'app/data/accounts/actions';
import { FETCH_ACCOUNT_LIST_REMOTE } from 'app/data/accounts/constants';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import type { Account } from 'app/data/accounts/types';
import { idOf } from 'app/data/framework';
import { documentsFolder, writeText } from 'app/platform/files';
import { createTask } from 'app/queue/actions';
import { fetchOrganizationTree } from 'app/state/appState/actions';
import { getRequestById } from 'app/state/network/selectors';
import { logoutKeepingWork } from 'app/state/session/actions';
import type { AppAction } from 'app/state/store';

import { seedId } from '../../backend/seed/ids';
import { alerts, startApp, type TestApp } from '../../tests/support/app';
import { newPhone } from '../../tests/support/process';
import type { Fault } from '../../tests/support/world';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

const ANNA = seedId('account', 1);
const HAMBURG = seedId('site', 1);

let app: TestApp;
let sent: jest.SpyInstance;
const anna = () => currentAccountSelector(app.store.getState());

beforeEach(async () => {
  // The functions listed stay real, so promise work can settle by itself, while `setTimeout` and
  // `Date` wait until the test moves the clock.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask', 'performance'] });
  jest.spyOn(console, 'warn').mockImplementation();
  newPhone();
  app = await startApp();
  await app.signIn('anna@example.com');
  // Spied on after the sign-in, so that requests from starting up are not counted. The spy still
  // calls through.
  sent = jest.spyOn(global, 'fetch');
  // Drops whatever has been collected so far, so that a test sees its own alerts.
  alerts();
});

/**
 * Time of 10 is enough for an answer without a set delay. Tests that use `late`, `slow` or
 * `distance` have to let more time pass themselves.
 */
async function after(action: AppAction) {
  app.store.dispatch(action);
  await app.world.pass(10);
}

describe('a list of people asks for', () => {
  // Without a wish for a site there is no `filters[site]` at all, so the back end looks through
  // all sites.
  const byDefault = {
    'filters[isDeleted]': 'false',
    'sort[by]': 'createdAt',
    'sort[order]': 'desc',
    limit: '20',
    from: '0',
  };

  it.each([
    ['the newest by default', undefined, {}],
    [
      'the own site',
      { accountLocalFilters: { site: 'my_site', status: 'joined' as const } },
      { 'filters[site]': HAMBURG },
    ],
    ['all sites', { accountLocalFilters: { site: 'all' } }, {}],
    [
      'a later page of a search',
      { terms: ' ANNA ', accountLimit: 6, lastUserIndex: 12 },
      { terms: 'anna', limit: '6', from: '12' },
    ],
  ])('%s', async (_, query, differing) => {
    await after(accounts.fetchList(query));
    const url = new URL(sent.mock.lastCall[0]);
    expect(url.pathname).toMatch(/\/accounts\/$/);
    // Compares the whole set, so a surplus parameter fails too: `status: 'joined'` must not go
    // out. The terms ' ANNA ' arrive trimmed and in lower case.
    expect(Object.fromEntries(url.searchParams)).toEqual({ ...byDefault, ...differing });
  });
});

it('stores the people found and how many there are', async () => {
  await after(accounts.fetchList({ accountLimit: 6 }));
  const { data, ...state } = app.store.getState();
  // The page brings six people, so there are more than five whether Anna is among them or not.
  expect(Object.keys(data.accounts).length).toBeGreaterThan(5);
  expect(getRequestById(state as never, FETCH_ACCOUNT_LIST_REMOTE).data).toMatchObject({
    totalResults: 6,
  });
});

it('tells the list that asked what came, or that nothing did', async () => {
  const onSuccess = jest.fn();
  await after(accounts.fetchList({ accountLimit: 6, onSuccess }));
  expect(onSuccess).toHaveBeenCalledWith(expect.objectContaining({ totalResults: 6 }));
  // A queued fault hits the next request. The callback hears of a failure as well, with null in
  // place of the page.
  app.world.faults.push({ status: 500 });
  await after(accounts.fetchList({ onSuccess }));
  expect(onSuccess).toHaveBeenLastCalledWith(null, expect.any(Error));
});

it('a change is stored as the back end returns it, before the caller hears of it', async () => {
  // The expectation sits in the callback to look at the store at the moment of the call, not
  // afterwards. The count below makes sure that it ran.
  const onSuccess = jest.fn(() => expect(anna().nickname).toBe('Nan'));
  await after(accounts.update(ANNA, { nickname: 'Nan' }, { onSuccess }));
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

it('a refused change is said once and changes nothing', async () => {
  const onSuccess = jest.fn();
  app.world.faults.push({ status: 500 });
  await after(accounts.update(ANNA, { nickname: 'Nan' }, { onSuccess }));
  expect(alerts()).toEqual(['Error: Something went wrong, please try again.']);
  expect(onSuccess).not.toHaveBeenCalled();
  expect(anna().nickname).toBe('Annie');
});

// With 'brokenOff' the request arrives and its answer is lost; with the 502 the change does not
// get there. The last column is the number of alerts, and `onSuccess` is expected 1 - count times.
it.each([
  ['arrived', 'brokenOff', 0],
  ['did not arrive', { status: 502, body: '<html></html>' }, 1],
] as [string, Fault, number][])(
  'a change that nobody answers is taken for what became of it: it %s',
  async (_, fault, count) => {
    const onSuccess = jest.fn();
    const { employeeId } = anna();
    // `null` for a list and the `userId` are there for the comparison in `send`: an account read
    // back must count as changed even if it words these two differently.
    const changes = { employeeId: 'A-2', siteAttributes: null, userId: ANNA };
    app.world.faults.push(fault);
    app.store.dispatch(accounts.update(ANNA, changes, { onSuccess }));
    // Shows the new number at once, so that the failing case has something to take back.
    await after(accounts.saveSingle({ payload: { _id: ANNA, employeeId: 'A-2' } }));
    expect([anna().employeeId, alerts().length]).toEqual([count ? employeeId : 'A-2', count]);
    expect(onSuccess).toHaveBeenCalledTimes(1 - count);
  },
);

it('a skill whose answer got lost is there once, also where the back end keeps it a little differently', async () => {
  // The back end swaps the curly apostrophe for a straight one, so the skill read back is not
  // letter for letter the one sent.
  app.world.ways.tidy = (text) => text.replace('’', "'");
  const skills = anna().skills!;
  const over = (now: Pick<Account, 'skills'>) => ({ skills: [...now.skills, 'Driver’s licence'] });
  // `over` makes the saga read the account first. The harmless `{ late: 0 }` is used up by that
  // read, and 'brokenOff' hits the change itself.
  app.world.faults.push({ late: 0 }, 'brokenOff');
  await after(accounts.update(ANNA, over({ skills }), { over }));
  // Compares the full list, so a skill added twice would show.
  expect(app.world.db.accounts.get(ANNA).skills).toEqual([...skills, "Driver's licence"]);
});

it('a refused change that the screen showed already is taken back, and nothing else', async () => {
  app.world.faults.push({ status: 400 });
  app.store.dispatch(accounts.update(ANNA, { nickname: 'Nan' }));
  // As the profile's editors do, which close at once.
  app.store.dispatch(accounts.saveSingle({ payload: { _id: ANNA, nickname: 'Nan' } }));
  // No update goes out for the position. Taking back covers the fields of the refused update, here
  // the nickname, so 'Boss' has to survive.
  app.store.dispatch(accounts.saveSingle({ payload: { _id: ANNA, position: 'Boss' } }));
  expect(anna().nickname).toBe('Nan');
  await app.world.pass(10);
  expect(anna()).toMatchObject({ nickname: 'Annie', position: 'Boss' });
});

it('of two changes made in a row each ends as the back end answers it', async () => {
  const change = (changes: Partial<Account>) => {
    // The update goes first, because the saga notes the old values from the store before
    // `saveSingle` overwrites them.
    app.store.dispatch(accounts.update(ANNA, changes));
    app.store.dispatch(accounts.saveSingle({ payload: { _id: ANNA, ...changes } }));
  };
  // The second change starts when the screen already shows 'Nan'. With both refused, the name must
  // go back to 'Annie', not to the 'Nan' that was never accepted.
  app.world.faults.push({ status: 400 }, { status: 400 });
  change({ nickname: 'Nan' });
  change({ nickname: 'Nana' });
  await app.world.pass(10);
  expect(anna().nickname).toBe('Annie');

  // With this distance the two changes overlap. An answer to the first that doesn't know the
  // skills yet must not wipe them from the screen, neither at 250 nor at 450.
  app.world.distance = 100;
  change({ nickname: 'Nan' });
  await app.world.pass(150);
  change({ skills: ['Juggling'] });
  await app.world.pass(100);
  expect(anna()).toMatchObject({ nickname: 'Nan', skills: ['Juggling'] });
  await app.world.pass(200);
  expect(anna()).toMatchObject({ nickname: 'Nan', skills: ['Juggling'] });
});

it('an answer that a later one has overtaken brings nothing old back', async () => {
  // The first answer is due at 200, the second at about 110. So the older one comes last, still
  // with the old skills.
  app.world.faults.push({ late: 200 }, { late: 100 });
  app.store.dispatch(accounts.update(ANNA, { nickname: 'Nan' }));
  await app.world.pass(10);
  app.store.dispatch(accounts.update(ANNA, { skills: ['Juggling'] }));
  await app.world.pass(300);
  expect(anna()).toMatchObject({ nickname: 'Nan', skills: ['Juggling'] });
});

it('a change that got through at the second try stays when the first one fails at last', async () => {
  // The first attempt fails at 200, long after the second, sent at 10, has succeeded. Its failure
  // must not bring 'Annie' back.
  app.world.faults.push({ slow: 200, status: 504 });
  for (let attempt = 0; attempt < 2; attempt++) {
    app.store.dispatch(accounts.update(ANNA, { nickname: 'Nan' }));
    app.store.dispatch(accounts.saveSingle({ payload: { _id: ANNA, nickname: 'Nan' } }));
    await app.world.pass(10);
  }
  await app.world.pass(300);
  expect(anna().nickname).toBe('Nan');
});

it('the terms are accepted without sending the places of the organisation along', async () => {
  await after(fetchOrganizationTree());
  // Leaves the update as the first entry of `sent`.
  app.world.sent.length = 0;
  // Spreads the joined account, in which the site is a whole record. It has to go out as an id,
  // and the size limit catches places nested anywhere else.
  await after(accounts.update(ANNA, { ...anna(), tocsHasAccepted: true }));
  const { body } = app.world.sent[0]!;
  expect(body).toMatchObject({ tocsHasAccepted: true, site: HAMBURG });
  expect(JSON.stringify(body).length).toBeLessThan(3_000);
  expect(anna().site).toMatchObject({ name: 'Hamburg' });
});

it('the profile picture is replaced, stays when the upload fails, and can be removed', async () => {
  const before = idOf(anna().photo);
  await writeText(`${documentsFolder}me.jpg`, 'me');
  app.store.dispatch(accounts.updateProfileImage(`${documentsFolder}me.jpg`));
  // Stands for a change from another device during the upload. It survives because the update
  // carries just the photo, and it reaches the store with the answer.
  app.world.db.accounts.get(ANNA).position = 'Changed with the tablet';
  await app.world.pass(10);
  const uploaded = idOf(anna().photo);
  expect(uploaded).not.toBe(before);
  expect(anna().position).toBe('Changed with the tablet');

  sent.mockClear();
  await after(accounts.updateProfileImage(`${documentsFolder}missing.jpg`));
  expect(alerts()).toEqual(['Error: An error occurred trying to upload your image.']);
  // A missing file is noticed before anything goes out, and the earlier picture stays.
  expect(sent).not.toHaveBeenCalled();
  expect(idOf(anna().photo)).toBe(uploaded);

  await after(accounts.updateProfileImage(null));
  expect(anna().photo).toBeNull();
  expect(alerts()).toEqual([]);
});

it('a picture that is uploaded after its owner has signed out tells nobody of a failure', async () => {
  await writeText(`${documentsFolder}me.jpg`, 'me');
  const work = { id: 'work', entity: 'quickAction', op: 'update', data: {} } as const;
  app.store.dispatch(createTask(work)); // keeps the state
  // Delays requests that carry a file and leaves the others alone, so the sign-out overtakes the
  // upload.
  app.world.rule = ({ file }) => (file ? { late: 1000 } : undefined);
  await after(accounts.updateProfileImage(`${documentsFolder}me.jpg`));
  await after(logoutKeepingWork());
  // The upload is answered now, when there is no current account to give the photo to.
  await app.world.pass(2000);
  expect(alerts()).toEqual([]);
});
