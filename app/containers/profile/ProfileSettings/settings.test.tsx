import { fireEvent, screen } from '@testing-library/react-native';

import { saveSingle } from 'app/data/accounts/actions';
import type { Account } from 'app/data/accounts/types';
import { Analytics } from 'app/services/analytics';
import { currentAccountId } from 'app/state/appState/selectors';
import { alerts } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';
import type { Fault } from '../../../../tests/support/world';
import { ME_DATA, updateRemoteLocaleData } from './state';

const press = (text: string) => fireEvent.press(screen.getByText(text));
const toggle = (name: string) => {
  const control = screen.getByLabelText(name);
  fireEvent(control, 'valueChange', !control.props.value);
};

/** How the four switches stand, the mail's first. */
const switches = () =>
  ['Email Notifications', 'Weekly Report', 'Push Notifications', 'Share Analytics with Mendu'].map(
    (name) => screen.getByLabelText(name).props.value as boolean,
  );

beforeEach(() => {
  jest.spyOn(Analytics, 'enable').mockReset().mockResolvedValue();
  jest.spyOn(Analytics, 'disable').mockReset();
});

async function openAccount(account: Partial<Account> = {}, ...faults: Fault[]) {
  const app = await openScreen('AccountSettingsScreen', undefined, {
    first: async ({ world, state }) => {
      const token = state().session.current;
      const { _id, organization } = (await world.ask('GET', '/me', token)) as Account;
      const path = `/organizations/${(organization as { _id: string })._id}/accounts/${_id}`;
      await world.ask('PUT', path, token, {
        receiveEmailNotifications: true,
        receiveEmailReports: false,
        receivePushNotifications: true,
        shareAnalytics: true,
        ...account,
      });
      world.faults.push(...faults);
    },
  });
  app.sent();
  return app;
}

describe('account settings', () => {
  it('a switch moves at once and stays while another one is answered', async () => {
    const { world, wait, sent } = await openAccount();
    expect(switches()).toEqual([true, false, true, true]);
    world.faults.push({ slow: 0 }, { slow: 1000 });
    toggle('Email Notifications');
    toggle('Weekly Report');
    expect(switches()).toEqual([false, true, true, true]);
    await wait();
    expect(switches()).toEqual([false, true, true, true]);
    await wait(1000);
    expect(switches()).toEqual([false, true, true, true]);
    expect(sent().flatMap(({ body }) => body ?? [])).toEqual([
      { receiveEmailNotifications: false },
      { receiveEmailReports: true },
    ]);
  });

  it('a change that reached the back end after a later one shows in the end', async () => {
    const { world, wait } = await openAccount();
    world.faults.push({ slow: 500 }, { late: 1000 });
    toggle('Push Notifications');
    toggle('Weekly Report');
    await wait(1500);
    expect(switches()).toEqual([true, true, false, true]);
  });

  it('a switch stays as it was saved when what was asked earlier is answered later', async () => {
    const { world, wait } = await openAccount({}, { late: 100 });
    toggle('Push Notifications');
    await wait(200);
    expect(switches()).toEqual([true, false, false, true]);
    toggle('Push Notifications');
    await wait();
    world.faults.push({ late: 200 });
    toggle('Email Notifications');
    await wait();
    toggle('Weekly Report');
    await wait(300);
    expect(switches()).toEqual([false, true, true, true]);
  });

  it('after a refusal every switch stands as before, and the next touch sends the right value', async () => {
    const { world, wait, sent, run } = await openAccount();
    world.faults.push({ status: 400 });
    toggle('Push Notifications');
    await wait();
    expect(switches()).toEqual([true, false, true, true]);
    await run({ type: `${ME_DATA}_FAILURE` });
    expect(switches()).toEqual([true, false, true, true]);
    sent();
    toggle('Push Notifications');
    await wait();
    expect(sent()).toMatchObject([{ body: { receivePushNotifications: false } }]);
    expect(alerts()).toEqual([]);
  });

  it.each([
    ['at once', ['brokenOff'], 10],
    ['once there is a network again', ['brokenOff', 'brokenOff'], 60_000],
  ] as [string, Fault[], number][])(
    'a change whose answer is lost shows as it was saved, %s',
    async (_, faults, ms) => {
      const { world, wait } = await openAccount();
      world.faults.push(...faults);
      toggle('Share Analytics with Mendu');
      await wait();
      world.isOffline = ms > 10;
      await wait(ms / 2);
      world.isOffline = false;
      await wait(ms / 2);
      expect(switches()).toEqual([true, false, true, false]);
      expect(Analytics.enable).not.toHaveBeenCalled();
    },
  );

  it('analytics ends before the back end hears of it, and begins again when that refuses', async () => {
    const { world, wait } = await openAccount();
    world.faults.push({ status: 400 });
    toggle('Share Analytics with Mendu');
    expect(Analytics.disable).toHaveBeenCalledTimes(1);
    expect(Analytics.enable).not.toHaveBeenCalled();
    await wait();
    expect(Analytics.enable).toHaveBeenCalledTimes(1);
    expect(switches()[3]).toBe(true);
  });

  it.each([
    ['off', 'the first is refused', [{ status: 400 }, { slow: 100 }, { slow: 100 }]],
    ['off', 'the second is refused', [{ slow: 100 }, { status: 400 }, { slow: 100 }]],
    ['on', 'the last is refused', [{ slow: 100 }, { slow: 100 }, { status: 400 }]],
    ['off', 'the second is answered last', [{ late: 100 }, { late: 300 }, { late: 200 }]],
  ])('analytics ends up %s when of three quick changes %s', async (end, _, faults) => {
    const { world, wait } = await openAccount();
    world.faults.push(...faults);
    const isOn = () =>
      Math.max(0, ...jest.mocked(Analytics.enable).mock.invocationCallOrder) >
      Math.max(0, ...jest.mocked(Analytics.disable).mock.invocationCallOrder);
    for (let i = 0; i < 3; i++) toggle('Share Analytics with Mendu');
    expect(isOn()).toBe(false);
    await wait();
    expect(isOn()).toBe(false); // nobody who has opted out is followed meanwhile
    await wait(500);
    expect([isOn(), switches()[3]]).toEqual([end === 'on', end === 'on']);
  });

  it('a refused switch leaves analytics alone', async () => {
    const { world, wait } = await openAccount();
    world.faults.push({ status: 400 });
    toggle('Weekly Report');
    await wait();
    expect(Analytics.enable).not.toHaveBeenCalled();
    expect(Analytics.disable).not.toHaveBeenCalled();
  });

  it('the app changes its language only when the back end names one', async () => {
    const { run, state, world } = await openAccount();
    const { locale } = state().language;
    const me = currentAccountId(state());
    for (const [language, shown] of [
      ['', locale],
      ['ja', 'ja'],
    ] as const) {
      world.faults.push({ status: 200, body: { _id: me, language } });
      await run(updateRemoteLocaleData('ja'));
      expect(state().language.locale).toBe(shown);
    }
  });
});

describe('password', () => {
  async function openPassword() {
    const app = await openAccount();
    press('Change Password');
    await app.wait();
    return app;
  }
  const type = (password: string, again = password) => {
    fireEvent.changeText(screen.getByLabelText('New Password'), password);
    fireEvent.changeText(screen.getByLabelText('Confirm New Password'), again);
  };
  const update = () => fireEvent.press(screen.getByRole('button', { name: 'Update Password' }));

  it('tells the outcome of its own request and of no other', async () => {
    const { world, wait, sent } = await openAccount();
    world.faults.push({ late: 500 }, { status: 400 });
    toggle('Weekly Report');
    press('Change Password');
    type('Kiefer 7');
    update();
    await wait();
    screen.getByText('Password Update Error.');
    await wait(500); // the switch is through
    screen.getByText('Password Update Error.');
    sent();
    update();
    await wait();
    screen.getByText('Password Update Success!');
    expect(sent()).toMatchObject([{ body: { password: 'Kiefer 7' } }]);
  });

  it('that got through without an answer is changed, and no older one takes its place', async () => {
    const { world, wait, sent } = await openPassword();
    world.faults.push('brokenOff');
    type('Kiefer 7');
    update();
    await wait();
    screen.getByText('Password Update Success!');
    sent();
    world.faults.push('lostAnswer');
    update();
    type('Kiefer 8');
    update();
    await wait(40_000);
    screen.getByText('Password Update Success!');
    expect(sent().flatMap(({ body }) => body ?? [])).toEqual([
      { password: 'Kiefer 7' },
      { password: 'Kiefer 8' },
    ]);
  });

  it.each([
    ['in force', ['brokenOff', 'brokenOff'], 'Success!'],
    ['in force, and its session over', ['brokenOff', { status: 401 }], 'Success!'],
    [
      'in force, and its session over before the account could be read',
      [{ status: 200, body: '', hasActed: true }, { status: 401 }, { status: 401 }],
      'Success!',
    ],
    ['in force, says a gateway late', [{ status: 504, hasActed: true }, 'silence'], 'Success!'],
    ['the old one', [{ slow: 90_000 }, 'silence'], 'Error.'],
  ] as [string, Fault[], string][])(
    'that nobody has answered for is tried out: %s',
    async (_, faults, outcome) => {
      const { world, wait, sent } = await openPassword();
      world.faults.push(...faults, 'brokenOff');
      type('Kiefer 7');
      update();
      await wait(62_000);
      if (outcome === 'Error.') await wait(5000);
      screen.getByText(`Password Update ${outcome}`);
      const logins = sent().filter(({ request }) => request === 'POST /login');
      expect(logins).toHaveLength(2);
    },
  );

  it('nobody reads that it is the old one while too many tries keep the back end from looking', async () => {
    const { world, wait } = await openPassword();
    world.faults.push('brokenOff', 'brokenOff', { status: 429 });
    type('Kiefer 7');
    update();
    await wait(10 * 60_000);
    expect(screen.queryByText('Password Update Error.')).toBeNull();
    await wait(60_000);
    screen.getByText('Password Update Success!');
  });

  it('sends nothing while the two differ', async () => {
    const { sent, wait } = await openPassword();
    type('Kiefer 7', '');
    screen.getByText("The password confirmation doesn't match.");
    update();
    fireEvent(screen.getByLabelText('Confirm New Password'), 'submitEditing');
    await wait();
    expect(sent()).toEqual([]);
  });

  it.each([
    ['kiefe', 'Weak'],
    ['kiefer', 'Not too shabby'],
    ['123456', "That's strong"],
    ['kief 1', 'Excellent!'],
    ['kiefär', 'Excellent!'],
  ])('%s is called: %s', async (password, verdict) => {
    await openPassword();
    type(password);
    screen.getByText(new RegExp(verdict));
  });
});

describe('language', () => {
  const openLanguages = async (language?: string) => {
    const app = await openAccount();
    const { account } = app.state().data.sessions[app.state().session.current] as {
      account: string;
    };
    await app.run(saveSingle({ payload: { _id: account, language } }));
    press('Language');
    await app.wait();
    return app;
  };
  const chosen = () =>
    screen.queryAllByRole('radio', { checked: true }).map((row) => row.props.accessibilityLabel);

  it('gives the screen back when the change fails, and leaves it when nothing had to change', async () => {
    const { world, wait, shown, sent } = await openLanguages('en');
    sent();
    world.faults.push({ status: 400 });
    press('Save');
    screen.getByText('Changing language...');
    await wait();
    expect(screen.queryByText('Changing language...')).toBeNull();
    expect(shown().routeName).toBe('LanguageScreen');
    press('Save');
    await wait();
    expect(shown().routeName).toBe('AccountSettingsScreen');
    expect(sent().map(({ body }) => body)).toEqual([{ language: 'en' }, { language: 'en' }]);
  });

  it('is chosen though the answer got lost', async () => {
    const { world, wait, shown } = await openLanguages('en');
    world.faults.push('brokenOff');
    press('Save');
    await wait();
    expect(shown().routeName).toBe('AccountSettingsScreen');
  });

  it('saves nothing until a language is chosen', async () => {
    const { wait, sent } = await openLanguages('nl');
    sent();
    press('Save');
    await wait();
    expect(sent()).toEqual([]);
    expect(chosen()).toEqual([]);
    press('Español (México)');
    press('Save');
    await wait();
    expect(sent()[0]).toMatchObject({ body: { language: 'es' } });
  });
});
