import { useSyncExternalStore } from 'react';

import { LoadingOverlay } from 'app/components/LoadingOverlay/LoadingOverlay';
import { waiting } from 'app/services/waiting';

/** Shows what the person waits for who has pressed something. */
export function WaitingOverlay() {
  const { text, giveUp } = useSyncExternalStore(waiting.subscribe, waiting.get);
  return <LoadingOverlay visible={giveUp !== undefined} text={text} onStop={giveUp} />;
}
