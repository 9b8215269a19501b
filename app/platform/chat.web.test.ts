/** @jest-environment jsdom */
import type * as Chat from './chat.web';
import type * as Keys from './serviceKeys';

const told: unknown[][] = [];
let chat: typeof Chat;

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetModules();
  document.head.innerHTML = '';
  told.length = 0;
  const { serviceKeys } = jest.requireActual<typeof Keys>('./serviceKeys');
  jest.replaceProperty(serviceKeys, 'chatAppId', 'app');
  chat = jest.requireActual<typeof Chat>('./chat.web');
});

const scripts = () => [...document.scripts].map(({ src }) => src);

/** The service's script comes, takes the place of the queue, and hears all that follows. */
async function scriptComes() {
  Object.assign(window, { Intercom: (...command: unknown[]) => told.push(command) });
  document.scripts[0]!.dispatchEvent(new Event('load'));
  await jest.advanceTimersByTimeAsync(0);
}

async function scriptIsLost() {
  document.scripts[0]!.dispatchEvent(new Event('error'));
  await jest.advanceTimersByTimeAsync(0);
}

it('learns all that was told of somebody before its script came', async () => {
  void chat.registerChatUser('ann');
  void chat.updateChatUser({ name: 'Ann', custom_attributes: { is_coach: true } });
  await scriptComes();
  const ann = { app_id: 'app', user_id: 'ann', name: 'Ann', is_coach: true };
  expect(told).toEqual([['boot', expect.objectContaining(ann)]]);
  await chat.updateChatUser({ email: 'ann@example.com' });
  expect(told.at(-1)).toEqual(['update', { email: 'ann@example.com' }]);
});

it('hears nothing of who has signed out before its script came', async () => {
  void chat.registerChatUser('ann');
  await chat.logoutChatUser();
  await scriptComes();
  expect(told).toEqual([]);
});

it('is asked for again by whoever presses, and knows them as before', async () => {
  const registering = expect(chat.registerChatUser('ann')).rejects.toThrow("can't be had");
  await scriptIsLost();
  await registering;
  expect(scripts()).toEqual([]);

  const refused = expect(chat.reachChat()).rejects.toThrow("can't be had");
  await scriptIsLost();
  await refused;

  const reached = chat.reachChat();
  expect(scripts()).toEqual(['https://widget.intercom.io/widget/app']);
  await scriptComes();
  expect(await reached).toBe(true);
  expect(told).toEqual([['boot', expect.objectContaining({ user_id: 'ann' })]]);
});

it('is asked for again where no answer comes, and there is no need to once a late one has come', async () => {
  const tooLate = expect(chat.reachChat()).rejects.toThrow('timeout');
  await jest.advanceTimersByTimeAsync(10_000);
  await tooLate;
  const reached = chat.reachChat();
  expect(new Set(scripts()).size).toBe(2); // browsers ask no address twice at a time
  await scriptComes(); // the first
  expect(await chat.reachChat()).toBe(true);
  document.scripts[1]!.dispatchEvent(new Event('load'));
  expect(await reached).toBe(true);
  expect(scripts()).toHaveLength(2);
});

it('keeps a visitor when somebody wants to be known by name no more, and nobody after the session', async () => {
  document.cookie = 'intercom-id-app=visitor';
  document.cookie = 'intercom-session-app=ann'; // known by name on the page before
  document.cookie = 'other=1';
  await chat.logoutNamedChatUser();
  expect(document.cookie).toBe('intercom-id-app=visitor; other=1');
  void chat.reachChat();
  await scriptComes();
  await chat.logoutNamedChatUser();
  expect(told.map(([command]) => command)).toEqual(['boot']);
  expect(document.cookie).toContain('visitor');
  await chat.logoutChatUser();
  expect(told.at(-1)).toEqual(['shutdown']);
  expect(document.cookie).toBe('other=1');
});
