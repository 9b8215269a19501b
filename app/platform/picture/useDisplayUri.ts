import { useEffect, useState } from 'react';

import { displayUri } from '../files';

const IN_PAGE = /^(data|blob):/;
const ON_NETWORK = /^https?:/;

/**
 * The address under which an image view finds a picture; nothing until there is one. A view that doesn't
 * load from the network itself says what does.
 */
export function useDisplayUri(
  path: string,
  onMissing?: () => void,
  pictureFrom?: (address: string) => Promise<string>,
): string | undefined {
  const [found, setFound] = useState({ path: '', uri: '' });
  const fetchPicture = ON_NETWORK.test(path) ? pictureFrom : displayUri;
  const isWaiting = path !== '' && !IN_PAGE.test(path) && fetchPicture !== undefined;

  useEffect(() => {
    if (!isWaiting) return;
    let isWanted = true;
    fetchPicture(path).then(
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
  }, [path, isWaiting]);

  if (!isWaiting) return path || undefined;
  return found.path === path ? found.uri : undefined;
}
