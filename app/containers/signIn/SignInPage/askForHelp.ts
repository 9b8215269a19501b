import { registerAnonymousChatUser, showChatComposer } from 'app/platform/chat';
import { openSupport } from 'app/services/openSupport';

/** Lets somebody who can't sign in write to support. */
export async function askForHelp(): Promise<void> {
  await registerAnonymousChatUser();
  await openSupport(showChatComposer);
}
