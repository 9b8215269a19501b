/*
 * Runs a script in a hidden iframe and passes on what it posts. The listener's effect stands
 * before the one that fills the frame, so on mount it already listens when the script starts.
 */
import { useEffect, useRef } from 'react';

import type * as Native from './HiddenPage';

export const HiddenPage: typeof Native.HiddenPage = ({ script, onMessage }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  useEffect(() => {
    const hear = ({ source, data }: MessageEvent) => {
      // The window hears messages from other frames and windows too, so only those of this frame
      // count.
      if (source === frame.current?.contentWindow) onMessage(data);
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, [onMessage]);
  useEffect(() => {
    // A safe host has browsers refuse scripts that stand in a page itself.
    const address = URL.createObjectURL(new Blob([script], { type: 'text/javascript' }));
    frame.current!.srcdoc = `<!doctype html><meta charset="utf-8"><script src="${address}"></script>`;
    return () => URL.revokeObjectURL(address);
  }, [script]);
  return <iframe ref={frame} hidden />;
};
