import { useEffect, useRef } from 'react';

import type * as Native from './HiddenPage';

export const HiddenPage: typeof Native.HiddenPage = ({ html, onMessage }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  useEffect(() => {
    const hear = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow) onMessage(data);
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, [onMessage]);
  return <iframe ref={frame} srcDoc={html} hidden />;
};
