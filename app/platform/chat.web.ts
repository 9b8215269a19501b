import type * as Native from './chat';
import { inTime } from './inTime';
import { loadOutsideScript } from './outsideScript.web';
import { serviceKeys } from './serviceKeys';

type Facts = Record<string, unknown>;

type Messenger = {
  (...command: unknown[]): void;
  q: unknown[][];
  c: (command: unknown[]) => void;
};

const PATIENCE_MS = 10_000;

/** What the service is to know of the present user; it is told once its script is there. */
let user: Facts | undefined;
let script: Promise<void> | undefined;
let isThere = false;

export const registerChatUser: typeof Native.registerChatUser = (userId) =>
  register(userId ? { user_id: userId } : {});

export const registerAnonymousChatUser: typeof Native.registerAnonymousChatUser = () =>
  register({});

export const updateChatUser: typeof Native.updateChatUser = async (facts) => {
  if (!user) return;
  const { custom_attributes, ...attributes } = facts;
  const news = { ...attributes, ...custom_attributes };
  user = { ...user, ...news };
  if (isThere) tell('update', news);
};

export const logoutNamedChatUser: typeof Native.logoutNamedChatUser = async () => {
  if (user?.user_id) await logoutChatUser();
  // The page before may have named somebody. A visitor's conversations hang on another cookie.
  else if (!user) forget(/\bintercom-session-[\w-]+(?==)/g);
};

export const logoutChatUser: typeof Native.logoutChatUser = async () => {
  if (user && isThere) tell('shutdown');
  user = undefined;
  forget(/\bintercom-[\w-]+(?==)/g);
};

export const reachChat: typeof Native.reachChat = async () => {
  if (!serviceKeys.chatAppId) return false;
  if (!user) await register({});
  else if (!isThere) await load();
  return true;
};

export const showChatComposer: typeof Native.showChatComposer = async () =>
  tell('showNewMessage', '');

export const showHelpCenter: typeof Native.showHelpCenter = async () => tell('showSpace', 'help');

export const showConversations: typeof Native.showConversations = async () => tell('showMessages');

async function register(facts: Facts): Promise<void> {
  if (!serviceKeys.chatAppId) return;
  user = facts;
  if (isThere) greet();
  else await load();
}

/** Loads the service's script. If that takes too long this fails, but a script that comes later still counts. */
function load(): Promise<void> {
  page.Intercom ??= queueOfCommands();
  const arrival = () =>
    loadOutsideScript(`https://widget.intercom.io/widget/${serviceKeys.chatAppId}`).then(() => {
      isThere = true;
      if (user) greet();
    });
  script ??= inTime(arrival(), PATIENCE_MS).finally(() => (script = undefined));
  return script;
}

const greet = () =>
  tell('boot', {
    app_id: serviceKeys.chatAppId,
    api_base: 'https://api-iam.intercom.io',
    // The app has its own buttons for the chat.
    hide_default_launcher: true,
    ...user,
  });

const page = globalThis as unknown as { Intercom?: Messenger };

const tell = (...command: unknown[]) => page.Intercom?.(...command);

/** What the service's script expects to find, and takes over. */
function queueOfCommands(): Messenger {
  const queue: Messenger = Object.assign((...command: unknown[]) => queue.c(command), {
    q: [] as unknown[][],
    c: (command: unknown[]) => void queue.q.push(command),
  });
  return queue;
}

/**
 * The service knows people by cookies, of the page's host or of the domain above, and clears them only
 * where its script is there. Whoever opens the chat next would read the last one's conversations.
 */
function forget(cookies: RegExp): void {
  const labels = window.location.hostname.split('.');
  const domains = labels.map((_, i) => `; domain=${labels.slice(i).join('.')}`);
  for (const name of document.cookie.match(cookies) ?? []) {
    for (const domain of ['', ...domains]) document.cookie = `${name}=; max-age=0; path=/${domain}`;
  }
}
