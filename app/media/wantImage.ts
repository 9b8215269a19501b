import { Media } from 'app/media';
import type { MediaObject } from 'app/data/photos/types';
import { isRefusedForGood } from 'app/state/network/failures';
import { forgetRetry, retryLater } from 'app/state/network/retries';
import { createTurns } from 'app/utils/createTurns';

import type { FetchOptions } from './sdk/fetchMedia';

/** After a dead spot a screen may miss dozens. */
const inTurn = createTurns(4);

/**
 * Fetches an image, and again for as long as it is missing. Hears each time where it lies, or null and what
 * went wrong, which offline is nothing. The result says that nobody wants it any more.
 */
export function wantImage(
  image: MediaObject | string,
  options: FetchOptions | undefined,
  hear: (path: string | null, error?: unknown) => void,
): () => void {
  const name = {};
  let isWanted = true;
  const miss = (mayCome: boolean) => retryLater(name, () => void inTurn(fetch), mayCome);

  async function fetch() {
    if (!isWanted) return;
    const { path = null, error } = await Media.fetchImage(image, options).then(
      (found) => ({ path: found, error: undefined }),
      (reason: unknown) => ({ path: null, error: reason }),
    );
    if (!isWanted) return;
    if (!path) miss(!isRefusedForGood(error));
    hear(path, error);
  }
  void fetch();
  return () => {
    isWanted = false;
    forgetRetry(name);
  };
}
