import { showChatComposer } from 'app/platform/chat';
import { openSupport } from 'app/services/openSupport';

/** Lets somebody who can't sign in write to support. */
export const askForHelp = () => openSupport(showChatComposer);
