import { useEffect, useState } from 'react';

import { displayUri } from '../files';

const WEB_ADDRESS = /^(https?|data|blob):/;

/** The address under which an image view finds a picture; nothing until a local file has one. */
export function useDisplayUri(path: string, onMissing?: () => void): string | undefined {
  const [found, setFound] = useState({ path: '', uri: '' });
  const isLocalFile = path !== '' && !WEB_ADDRESS.test(path);

  useEffect(() => {
    if (!isLocalFile) return;
    let isWanted = true;
    displayUri(path).then(
      (uri) => {
        if (isWanted) setFound({ path, uri });
      },
      () => {
        if (isWanted) onMissing?.();
      },
    );
    return () => {
      isWanted = false;
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a new callback is no new picture
  }, [path, isLocalFile]);

  if (!isLocalFile) return path || undefined;
  return found.path === path ? found.uri : undefined;
}
