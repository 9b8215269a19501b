import type { Read } from 'app/data/framework';
import type { QuickAction } from 'app/data/quickActions/types';
import type { TrackingData } from 'app/services/trackTeskUpdate';

import { stageTracker } from '../stageTracker';

export const beforeTabTracker = (
  { id, beforePhase }: Read<QuickAction>,
  trackingData: TrackingData,
) =>
  stageTracker(id, trackingData, {
    situationUpdate: ['beforeProblem', beforePhase.situation],
    situationTypesUpdate: ['beforeTypeProblem', beforePhase.situationTypes],
    photoUpdate: ['beforePhoto', beforePhase.media],
  });
