import type { Read } from 'app/data/framework';
import type { QuickAction } from 'app/data/quickActions/types';
import type { TrackingData } from 'app/services/trackTeskUpdate';

import { stageTracker } from '../stageTracker';

export const afterTabTracker = (
  { id, afterPhase }: Read<QuickAction>,
  trackingData: TrackingData,
) =>
  stageTracker(id, trackingData, {
    solutionUpdate: ['afterSolution', afterPhase.solution],
    expandUpdate: ['afterExpand', afterPhase.suggestedTags],
    photoUpdate: ['afterPhoto', afterPhase.media],
  });
