import type { RootState } from 'app/state/store';

import { activeQuickAction, quickActionTeam, suggestedTags, trackingData } from './selectors';

const amount = { capturedValue: null };

/** The state while this quick action is on the screen. */
const showing = (quickAction: object | null) =>
  ({
    appState: { activeQuickActionId: 'a' },
    data: {
      quickActions: quickAction && { a: { id: 'a', ...quickAction } },
      accounts: {
        ana: { _id: 'ana', displayname: 'Ana', familyname: 'Ruiz' },
        bob: { _id: 'bob', displayname: '', familyname: '', email: 'bob@example.com' },
      },
    },
  }) as unknown as RootState;

const solved = { beforePhase: { situation: 'wet' }, afterPhase: { solution: 'dry' } };
const review = { costReduction: amount, investment: amount, estimationExplanation: 'a guess' };

test.each<[string, object]>([
  ['before', {}],
  ['before', { ...solved, beforePhase: { situation: ' ' } }],
  ['after', { ...solved, afterPhase: undefined }],
  ['review', { ...solved, reviewPhase: { ...review, estimationExplanation: '' } }],
  ['review', { ...solved, reviewPhase: { ...review, investment: null } }],
  ['complete', { ...solved, reviewPhase: review }],
  ['complete', solved],
])('the stage still open is %s for %j', (cycle, quickAction) => {
  expect(trackingData(showing(quickAction))).toMatchObject({ cycle });
});

test('analytics learn how old it is and what it is about', () => {
  const createdAt = new Date(Date.now() - 49.5 * 60 * 60 * 1000).toISOString();
  const state = showing({
    createdAt,
    categories: ['cost', 'cost', 'quality'],
    beforePhase: { situationTypes: [{ type: 'safety_hazard', situation: 'minor' }] },
    reviewPhase: { revenue: { capturedValue: 5 } },
  });
  expect(trackingData(state)!.metadata).toEqual({
    durationInDays: 2,
    durationInHours: 49,
    benefits: ['cost', 'quality'],
    costReduction: 0,
    revenueGenerated: 5,
    investmentMade: 0,
    problemType: ['safety_hazard__minor'],
  });
});

test('people are shown by name, else by address; nobody is nobody', () => {
  const team = { owner: 'ana', coach: '', collaborators: ['bob', 'a stranger'] };
  const state = showing({ author: 'ana', team });
  expect(activeQuickAction(state)!.team).toMatchObject({
    owner: { id: 'ana', name: 'Ana Ruiz' },
    coach: null,
    collaborators: [
      { id: 'bob', name: 'bob@example.com' },
      { id: 'a stranger', name: '' },
    ],
  });
  expect(quickActionTeam(state).map(({ id, position }) => [id, position])).toEqual([
    ['ana', 'Author'],
    ['bob', 'Collaborator'],
    ['a stranger', 'Collaborator'],
  ]);
});

test('without a quick action there is nothing to show', () => {
  const state = showing(null);
  expect([activeQuickAction(state), trackingData(state), suggestedTags(state)]).toEqual([
    null,
    null,
    [],
  ]);
  expect(quickActionTeam(state)).toEqual([{ id: '', name: '', photo: '', position: 'Author' }]);
});
