import { complete } from 'app/data/framework/complete';
import { entity } from 'app/data/quickActions/entity';
import type { RootState } from 'app/state/store';

import { quickActionTeam, shownQuickAction, suggestedTags } from './selectors';

/** The state while this quick action is on the screen. */
const showing = (quickAction: object | null) =>
  ({
    appState: { activeQuickActionId: 'a' },
    data: {
      quickActions: quickAction && { a: complete({ id: 'a', ...quickAction }, entity.blank) },
      accounts: {
        ana: { _id: 'ana', displayname: 'Ana', familyname: 'Ruiz' },
        bob: { _id: 'bob', displayname: '', familyname: '', email: 'bob@example.com' },
      },
    },
  }) as unknown as RootState;

test('people are shown by name, else by address; nobody is nobody', () => {
  const team = { owner: 'ana', coach: '', collaborators: ['bob', 'a stranger'] };
  const state = showing({ author: 'ana', team });
  expect(shownQuickAction(state)!.team).toMatchObject({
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
  expect([shownQuickAction(state), suggestedTags(state)]).toEqual([null, []]);
  expect(quickActionTeam(state)).toEqual([{ id: '', name: '', photo: '', position: 'Author' }]);
});
