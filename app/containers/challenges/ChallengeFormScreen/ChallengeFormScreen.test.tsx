import { act, fireEvent, screen } from '@testing-library/react-native';

import { fetchSingle, saveSingle } from 'app/data/challenges/actions';
import { NavigationService } from 'app/services/navigation/navigationService';
import { PushNotification } from 'app/services/pushNotification';
import { Survicate } from 'app/services/survicate';
import { fetchOrganizationTree, setChallengeId } from 'app/state/appState/actions';

import { seedId, seedIds } from 'app/../backend/seed/ids';
import { alerts, answerAlert, type startSignedIn } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';
import { requiredLabel } from './requiredLabel';

type App = Awaited<ReturnType<typeof startSignedIn>>;

const challenge = seedId('challenge', 2);
const survey = jest.spyOn(Survicate, 'triggerSurvey').mockReturnValue();
beforeEach(() => survey.mockClear());

const press = (...texts: string[]) =>
  texts.forEach((text) => fireEvent.press(screen.getAllByText(text).at(-1)!));
const write = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text);

/** The app asks for the organisation's places when it starts. */
const withPlaces = (app: App) => app.run(fetchOrganizationTree());

const create = () =>
  openScreen('CreateChallenge', undefined, { as: 'gina@example.com', first: withPlaces });

const edit = () =>
  openScreen('UpdateChallenge', undefined, {
    as: 'gina@example.com',
    async first(app) {
      await withPlaces(app);
      await app.run(fetchSingle(challenge));
      app.store.dispatch(setChallengeId(challenge));
    },
  });

/** The picker of the phone reports what its user turns it to. */
const pick = (field: string, date: Date) => {
  press(field);
  const nativeEvent = { timestamp: date.getTime(), utcOffset: 0 };
  fireEvent(screen.getByTestId('datePicker'), 'change', { nativeEvent });
  press('Done');
};

test('a new challenge takes place at home, and needs a name, an end and a description', async () => {
  const { sent, shown, wait } = await create();
  const save = async () => {
    press('Create');
    await wait();
    return sent().filter(({ request }) => request.startsWith('POST'));
  };
  write('Name*', ' ');
  write('Description*', 'What is too loud?');
  expect(await save()).toEqual([]);

  // Who opens the picker of the end and closes it has chosen the next day.
  press('Finish date*', 'Done');
  write('KPI', 'a > b < c');
  screen.getByText("Remove the '>' character to continue");
  expect(await save()).toEqual([]);
  write('KPI', '');

  const body = (await save())[0]?.body as Record<string, unknown>;
  expect(body).toEqual({
    name: ' ',
    description: 'What is too loud?',
    KPIs: '',
    rewardsText: '',
    categories: [],
    objectives: null,
    siteAttributes: null,
    businessUnit: seedId('businessUnit', 1),
    countries: seedIds('country', 1),
    sites: seedIds('site', 1),
    owner: seedId('account', 7),
    organization: expect.not.objectContaining({ businessUnits: expect.anything() }),
    startAt: expect.any(String),
    endAt: expect.any(String),
  });
  expect(Date.parse(body.endAt as string) - Date.parse(body.startAt as string)).toBe(86_400_000);
  expect(shown().routeName).toBe('ChallengeView');
  expect(survey).not.toHaveBeenCalled();
  await wait(1000);
  expect(survey).toHaveBeenCalledTimes(1);
});

test('a start after the end takes the end away, one on the same day leaves that day', async () => {
  const { sent, wait } = await create();
  pick('Finish date*', new Date(2040, 5, 20, 9));
  pick('Start date', new Date(2040, 5, 21));
  expect(screen.queryByText('Wed Jun 20 2040')).toBeNull();

  pick('Finish date*', new Date(2040, 5, 25, 9));
  pick('Start date', new Date(2040, 5, 25, 9));
  write('Name*', 'A day of cleaning');
  write('Description*', 'All together');
  press('Create');
  await wait();
  expect(sent().find(({ request }) => request.startsWith('POST'))?.body).toMatchObject({
    startAt: new Date(2040, 5, 25, 9).toISOString(),
    endAt: new Date(2040, 5, 25, 23, 59, 59, 999).toISOString(),
  });
});

test("a colleague's challenge stays the colleague's, with all that was changed there since", async () => {
  const { sent, shown, wait, world } = await edit();
  const stored = world.db.challenges.get(challenge);
  const before = { ...stored };
  const endAt = '2040-06-20T00:00:00.000Z';
  stored.endAt = endAt;
  write('Name*', 'No accidents');
  press('Update');
  await wait();
  const bodies = sent().flatMap(({ body }) => body ?? []);
  expect(bodies).toEqual([expect.objectContaining({ owner: seedId('account', 5) })]);
  const updatedAt = expect.any(String);
  expect(stored).toEqual({ ...before, name: 'No accidents', endAt, updatedAt });
  expect(shown().routeName).toBe('Main');
});

test('tags that this device has not heard of yet stay with their challenge', async () => {
  const { wait, world } = await openScreen('UpdateChallenge', undefined, {
    as: 'gina@example.com',
    async first(app) {
      const { photo, businessUnit, ...stored } = app.world.db.challenges.get(challenge);
      await app.run(saveSingle({ ...stored, _id: challenge }));
      app.store.dispatch(setChallengeId(challenge));
    },
  });
  expect(screen.queryByText('Assembly line 1')).toBeNull();
  write('Name*', 'No accidents');
  press('Update');
  await wait();
  const { siteAttributes } = world.db.challenges.get(challenge);
  expect(siteAttributes).toEqual(seedIds('siteAttribute', 1, 4));
});

test('what could not be saved is still there', async () => {
  const { sent, setOffline, shown, wait, world } = await edit();
  write('Name*', 'No accidents');
  await setOffline(true);
  press('Update');
  expect(alerts()).toEqual([expect.stringMatching('Not available')]);

  await setOffline(false);
  sent();
  world.faults.push({ status: 500 });
  press('Update');
  await wait(400);
  expect([sent().length, alerts()]).toEqual([1, []]);
  await wait(100);
  expect(alerts()).toEqual([expect.stringMatching('error updating')]);
  await wait(2000);
  screen.getByDisplayValue('No accidents');
  expect([shown().routeName, survey.mock.calls]).toEqual(['UpdateChallenge', []]);
});

test('what was changed holds up nobody until it can be read', async () => {
  const { shown, wait, world } = await edit();
  let isMade = false;
  world.rule = ({ request }) => {
    if (isMade) return 'brokenOff';
    isMade = request.startsWith('PATCH');
    return isMade ? { status: 200, body: 'OK', hasActed: true } : undefined;
  };
  write('Name*', 'No accidents');
  press('Update');
  await wait(1000);
  expect([shown().routeName, alerts()]).toEqual(['Main', []]);
});

test('who thinks again after a lost answer has the last word', async () => {
  const { wait, world } = await edit();
  const stored = world.db.challenges.get(challenge);
  const { name, siteAttributes } = stored;
  let isLost = false; // from the change on nothing comes back
  world.rule = ({ request }) =>
    (isLost ||= request.startsWith('PATCH')) ? 'brokenOff' : undefined;
  write('Name*', 'No accidents');
  write('Description*', 'Tell us where you slipt');
  press('Assembly line 1', 'Area', 'Paint shop north', 'Apply', 'Apply', 'Update');
  await wait(1000);
  expect(alerts()).toHaveLength(1);
  expect(stored).toMatchObject({ name: 'No accidents', description: 'Tell us where you slipt' });
  expect(stored.siteAttributes).toHaveLength(siteAttributes.length + 1);

  stored.description += '\nIt costs nothing.'; // a colleague
  world.rule = () => undefined;
  write('Name*', name);
  write('Description*', 'Tell us where you slipped');
  press('Assembly line 1', 'Area', 'Paint shop north', 'Apply', 'Apply', 'Update');
  await wait(1000);
  const description = 'Tell us where you slipped\nIt costs nothing.';
  expect(stored).toMatchObject({ name, description, siteAttributes });
});

test.each([
  ['never arrived', { status: 502 }],
  ['was refused', { status: 400 }],
])(
  'whoever takes back what %s leaves to colleagues what they have made of it',
  async (_, fault) => {
    const { wait, world } = await edit();
    const stored = world.db.challenges.get(challenge);
    const { name } = stored;
    world.rule = ({ request }) => (request.startsWith('PATCH') ? fault : undefined);
    write('Name*', 'No accidents');
    press('Update');
    await wait(1000);
    Object.assign(stored, { name: 'Fewer accidents' }); // a colleague
    world.rule = () => undefined;
    write('Name*', name);
    write('KPI', 'Accidents in a month');
    press('Update');
    await wait(1000);
    expect(stored).toMatchObject({ name: 'Fewer accidents', KPIs: 'Accidents in a month' });
  },
);

test('a new challenge whose answers got lost is there once, whatever it was called', async () => {
  const { shown, wait, world } = await create();
  const before = world.db.challenges.all().length;
  write('Description*', 'What is too loud?');
  press('Finish date*', 'Done');
  const save = async (name: string, lost?: RegExp) => {
    world.rule = ({ request }) => (lost?.test(request) ? 'brokenOff' : undefined);
    write('Name*', name);
    press('Create');
    await wait(12_000);
  };
  await save('Less noise', /challenges/);
  await save('Half the noise', /^PATCH/);
  expect([alerts().length, shown().routeName]).toEqual([2, 'CreateChallenge']);
  await save('No noise');
  expect(shown().routeName).toBe('ChallengeView');
  const made = world.db.challenges.all().slice(before);
  expect(made.map(({ name }) => name)).toEqual(['No noise']);
});

test.each([
  { button: 'Create', open: create, overlay: 'Creating your challenge' },
  { button: 'Update', open: edit, overlay: 'Updating your challenge' },
])('$button: what is on its way is neither changed nor sent again', async (how) => {
  const { sent, wait, world } = await how.open();
  write('Name*', 'Less noise');
  write('Description*', 'What is too loud?');
  if (how.open === create) press('Finish date*', 'Done');
  sent();
  world.rule = () => ({ late: 1000 });
  press(how.button, how.button);
  screen.getByText(how.overlay);
  await wait(5000);
  expect(screen.queryByText(how.overlay)).toBeNull();
  expect(sent().filter(({ request }) => /^(POST|PATCH) .*challenges/.test(request))).toHaveLength(
    1,
  );
});

const tapMessage = async (wait: (ms: number) => Promise<unknown>) => {
  const entities = [{ type: 'challenge', id: challenge }];
  act(() => PushNotification.handleNotification({ type: 'challengeUpdated', entities }));
  await wait(500);
};

test('a tapped message asks first; what is not ready to be sent is found again, unless it is cancelled', async () => {
  const { shown, wait, run } = await create();
  const comeBack = async () => {
    act(() => NavigationService.navigate({ routeName: 'CreateChallenge' }));
    await wait(300);
  };
  write('Name*', 'Less noise');
  await tapMessage(wait);
  expect(shown().routeName).toBe('CreateChallenge');
  press('Save and close');
  await wait(500);
  expect(shown().routeName).toBe('ChallengeView');
  await run(setChallengeId(''));
  await comeBack();
  screen.getByDisplayValue('Less noise');

  await tapMessage(wait);
  press('Discard changes');
  await wait(500);
  expect(shown().routeName).toBe('ChallengeView');
  await comeBack();
  expect(screen.queryByDisplayValue('Less noise')).toBeNull();

  write('Name*', 'Less noise');
  fireEvent.press(screen.getAllByLabelText('Close').at(-1)!);
  await wait(300);
  await comeBack();
  expect(screen.queryByDisplayValue('Less noise')).toBeNull();
});

test('who goes on days later with a challenge that would be over by then chooses its end again', async () => {
  const { wait } = await create();
  write('Name*', 'Less noise');
  press('Finish date*', 'Done');
  const tomorrow = new Date(Date.now() + 86_400_000).toDateString();
  screen.getByText(tomorrow);
  act(() => NavigationService.navigate({ routeName: 'Main' }));
  await wait(300);
  jest.setSystemTime(Date.now() + 3 * 86_400_000);
  act(() => NavigationService.navigate({ routeName: 'CreateChallenge' }));
  await wait(300);
  screen.getByDisplayValue('Less noise');
  screen.getByText(new Date().toDateString());
  expect(screen.queryByText(tomorrow)).toBeNull();
});

test('the end of a session asks nothing, and takes away nothing that was written', async () => {
  const { signIn, state, wait, run, world } = await edit();
  write('Name*', 'No accidents');
  world.db.sessions.clear();
  await run(fetchSingle(challenge));
  answerAlert('OK');
  await wait(1000);
  expect(state().session.current).toBe('');
  await act(() => signIn('gina@example.com'));
  await run(setChallengeId(challenge));
  act(() => NavigationService.navigate({ routeName: 'UpdateChallenge' }));
  await wait(300);
  screen.getByDisplayValue('No accidents');
});

test('another site offers other objectives and takes nothing away', async () => {
  const { wait, world } = await edit();
  screen.getByText('Fewer accidents, and 1 more');
  press('Objective', 'Fewer accidents', 'Save');
  screen.getByText('Shorter changeovers');

  press('Attributes', 'Site', 'Leipzig', 'Hamburg', 'Apply', 'Apply');
  screen.getByText(/^There is no objective added yet/);
  press('Update');
  await wait();
  expect(world.db.challenges.get(challenge)).toMatchObject({
    sites: seedIds('site', 2),
    objectives: seedIds('objective', 2),
    siteAttributes: seedIds('siteAttribute', 1, 4),
  });
});

test.each(['Nome', 'Nome*', 'Nome *'])('%s is marked once as needed', (label) => {
  expect(requiredLabel(label)).toBe('Nome*');
});
