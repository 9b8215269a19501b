import { useSyncExternalStore } from 'react';

import { LoadingOverlay } from 'app/components/LoadingOverlay/LoadingOverlay';
import { waiting } from 'app/services/waiting';

/** Covers the screen after a press that has to wait for something, and says what that is. */
export function WaitingOverlay() {
  const { text, giveUp } = useSyncExternalStore(waiting.subscribe, waiting.get);
  return <LoadingOverlay visible={giveUp !== undefined} text={text} onStop={giveUp} />;
}
