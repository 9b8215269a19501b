import { observable } from 'app/platform/observable';
import { pause } from 'app/platform/patiently';
import { IntlService } from 'app/utils/intlService';
import type { MessageDescriptor } from 'app/utils/messages';

import { NavigationService } from './navigation/navigationService';

/** How long the sign takes to close. Nothing else may open before that. */
const CLOSING_MS = 300;

/** What the person waits for. While they do, `giveUp` ends the waiting, and what was to follow. */
export const waiting = observable<{ text: string; giveUp?: () => void }>({ text: '' });

let isWaiting = false;

/**
 * Shows that the app is at work. Tells whether the person has waited for the end of it: not if they gave that
 * up, went elsewhere, or were waiting already and have pressed something once more.
 */
export async function isWaitedFor(
  message: MessageDescriptor,
  work: Promise<unknown>,
): Promise<boolean> {
  if (isWaiting) return false;
  isWaiting = true;
  const text = IntlService.getIntl().formatMessage(message);
  let isElsewhere = false;
  let stopWatching = () => {};
  const isGivenUp = await new Promise<boolean>((resolve) => {
    waiting.set({ text, giveUp: () => resolve(true) });
    stopWatching = NavigationService.onceLeft(() => {
      isElsewhere = true;
      resolve(true);
    });
    const end = () => resolve(false);
    work.then(end, end);
  });
  waiting.set({ text });
  await pause(CLOSING_MS);
  stopWatching();
  isWaiting = false;
  return !isGivenUp && !isElsewhere;
}
