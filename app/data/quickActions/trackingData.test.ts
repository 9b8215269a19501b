import { complete } from 'app/data/framework/complete';
import type { RootState } from 'app/state/store';

import { entity } from './entity';
import { trackingData } from './trackingData';

const amount = { capturedValue: null };

/** What is told while this quick action is on the screen. */
const toldOf = (quickAction?: object) =>
  trackingData({
    appState: { activeQuickActionId: 'a' },
    data: {
      quickActions: quickAction && { a: complete({ id: 'a', ...quickAction }, entity.blank) },
    },
  } as unknown as RootState);

const solved = { beforePhase: { situation: 'wet' }, afterPhase: { solution: 'dry' } };
const review = { costReduction: amount, investment: amount, estimationExplanation: 'a guess' };

test.each<[string, object]>([
  ['before', {}],
  ['before', { ...solved, beforePhase: { situation: ' ' } }],
  ['after', { ...solved, afterPhase: undefined }],
  ['review', { ...solved, reviewPhase: { ...review, estimationExplanation: '' } }],
  ['review', { ...solved, reviewPhase: { ...review, investment: null } }],
  ['complete', { ...solved, reviewPhase: review }],
  ['complete', { ...solved, reviewPhase: { estimationExplanation: 'a guess' } }],
])('the stage still open is %s for %j', (cycle, quickAction) => {
  expect(toldOf(quickAction)).toMatchObject({ cycle });
});

test('analytics learn how old it is and what it is about', () => {
  const createdAt = new Date(Date.now() - 49.5 * 60 * 60 * 1000).toISOString();
  const told = toldOf({
    createdAt,
    categories: ['cost', 'cost', 'quality'],
    beforePhase: { situationTypes: [{ type: 'safety_hazard', situation: 'minor' }] },
    reviewPhase: { revenue: { capturedValue: 5 } },
  });
  expect(told!.metadata).toEqual({
    durationInDays: 2,
    durationInHours: 49,
    benefits: ['cost', 'quality'],
    costReduction: 0,
    revenueGenerated: 5,
    investmentMade: 0,
    problemType: ['safety_hazard__minor'],
  });
});

test('without a quick action there is nothing to tell', () => {
  expect(toldOf()).toBeNull();
});
