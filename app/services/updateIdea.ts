import type { Read } from 'app/data/framework';
import { update, type TeskUpdatePatch } from 'app/data/tesks/actions';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { getStore } from 'app/state/store';

import { trackIdeaUpdate, type TeskChange } from './trackTeskUpdate';

/**
 * Changes an idea at once, online or not; the queue tells the back end. `seen` is the idea as it was
 * when its editor opened: photos that others have added since stay. Without `change` nothing is
 * reported.
 */
export function updateIdea(
  seen: Read<ImprovementIdea>,
  patch: TeskUpdatePatch,
  change?: TeskChange,
): void {
  if (change) trackIdeaUpdate(change);
  getStore().dispatch(update(seen._id, patch, seen));
}
