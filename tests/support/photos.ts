// Photos of a quick action, for tests of how they get to the back end.
import { documentsFolder, writeText } from 'app/platform/files';
import { entityRemoteId } from 'app/queue/selectors';
import type { Id } from 'app/utils/types';

import type { startSignedIn } from './app';

export const photos = ['first', 'second'].map((name) => `${documentsFolder}${name}.jpg`) as [
  string,
  string,
];

/** Puts both where the camera leaves them. */
export async function takePhotos(): Promise<void> {
  for (const path of photos) await writeText(path, path);
}

/** The names of those that the back end has in the quick action. */
export function heldPhotos(
  { state, world }: Awaited<ReturnType<typeof startSignedIn>>,
  quickAction: Id,
): string[] {
  const { beforePhase } = world.db.quickActions.get(entityRemoteId(state(), quickAction)!);
  return beforePhase.media.map((id) => world.db.media.get(id).originalFileName);
}
