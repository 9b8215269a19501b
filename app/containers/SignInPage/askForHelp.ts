import { registerAnonymousChatUser, showChatComposer } from 'app/platform/chat';

/** Lets somebody who can't sign in write to support. */
export async function askForHelp(): Promise<void> {
  await registerAnonymousChatUser();
  await showChatComposer();
}
