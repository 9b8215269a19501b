import type { InitType } from '@intercom/messenger-js-sdk/dist/types';

import type * as Native from './chat';
import { serviceKeys } from './serviceKeys';
import { replaceOldPage } from './updates.web';

type Messenger = typeof import('@intercom/messenger-js-sdk');

let messenger: Messenger | undefined;
let hasUser = false;

export const registerChatUser: typeof Native.registerChatUser = (userId) =>
  register(userId ? { user_id: userId } : {});

export const registerAnonymousChatUser: typeof Native.registerAnonymousChatUser = () =>
  register({});

export const updateChatUser: typeof Native.updateChatUser = async (user) => {
  const { custom_attributes, ...attributes } = user;
  if (hasUser) messenger?.update({ ...attributes, ...custom_attributes } as Partial<InitType>);
};

export const logoutChatUser: typeof Native.logoutChatUser = async () => {
  if (hasUser) messenger?.shutdown();
  hasUser = false;
};

export const showChatComposer: typeof Native.showChatComposer = () =>
  show(({ showNewMessage }) => showNewMessage(''));

export const showHelpCenter: typeof Native.showHelpCenter = () =>
  show(({ showSpace }) => showSpace('help'));

export const showConversations: typeof Native.showConversations = () =>
  show(({ showMessages }) => showMessages());

async function show(present: (by: Messenger) => void): Promise<boolean> {
  try {
    if (!hasUser) await register({});
  } catch {
    // A new version may have replaced the script. Else the line was gone for a moment.
    if (await replaceOldPage()) return true;
    await register({});
  }
  if (messenger) present(messenger);
  return messenger !== undefined;
}

async function register(user: Partial<InitType>): Promise<void> {
  if (!serviceKeys.chatAppId) return;
  const settings = {
    app_id: serviceKeys.chatAppId,
    // The app has its own buttons for the chat.
    hide_default_launcher: true,
    ...user,
  };
  const loaded = messenger ?? (await import('@intercom/messenger-js-sdk'));
  // Only the first start loads the service's script; it ignores who is named in a second one.
  if (messenger) messenger.boot(settings);
  else loaded.Intercom(settings);
  messenger = loaded;
  hasUser = true;
}
