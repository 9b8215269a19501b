import type * as Native from './chat';
import { serviceKeys } from './serviceKeys';

const load = () => import('@intercom/messenger-js-sdk');
type Messenger = Awaited<ReturnType<typeof load>>;

async function withMessenger(action: (messenger: Messenger) => void): Promise<void> {
  if (serviceKeys.chatAppId) action(await load());
}

/** Who the chat is for; it can be open for one user at a time. */
const register = (user: Record<string, unknown>) =>
  withMessenger((messenger) =>
    messenger.default({
      app_id: serviceKeys.chatAppId,
      // The app has its own buttons for the chat.
      hide_default_launcher: true,
      ...user,
    }),
  );

export const registerChatUser: typeof Native.registerChatUser = (userId) =>
  register(userId ? { user_id: userId } : {});

export const registerAnonymousChatUser: typeof Native.registerAnonymousChatUser = () =>
  register({});

export const updateChatUser: typeof Native.updateChatUser = ({ custom_attributes, ...user }) =>
  withMessenger(({ update }) =>
    update({ ...user, ...custom_attributes } as Parameters<Messenger['update']>[0]),
  );

export const logoutChatUser: typeof Native.logoutChatUser = () =>
  withMessenger(({ shutdown }) => shutdown());

export const showChatComposer: typeof Native.showChatComposer = () =>
  withMessenger(({ showNewMessage }) => showNewMessage(''));

export const showHelpCenter: typeof Native.showHelpCenter = () =>
  withMessenger(({ showSpace }) => showSpace('help'));

export const showConversations: typeof Native.showConversations = () =>
  withMessenger(({ showMessages }) => showMessages());
