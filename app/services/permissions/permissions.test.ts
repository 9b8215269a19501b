import { stateOf } from '../../../tests/support/signedIn';
import { improvementIdeaPermissions, quickActionPermissions } from './permissions';

interface Case {
  me?: Parameters<typeof stateOf>[0];
  team?: { owner?: string; coach?: string | null; collaborators?: string[] };
  place?: { site?: string; businessUnit?: string; organization?: string };
  validated?: 'implementation' | 'financial';
  may: string; // a letter for each right beside `view`: see LETTERS
  quickAction?: string; // where a quick action's differ
}

const mine = { owner: 'me' };
const coached = { owner: 'ben', coach: 'me' };
const shared = { owner: 'ben', collaborators: ['me', 'eva'] };
const coach = { isCoach: true };

const LETTERS = {
  edit: 'e',
  delete: 'd',
  skipCoachValidation: 's',
  validateImplementation: 'i',
  validateFinancial: 'f',
};

const cases: Record<string, Case> = {
  'somebody else': { may: '' },
  'an administrator': { me: { isAdmin: true }, may: 'edsi' },
  'its coach, who is a collaborator too': { team: { ...shared, coach: 'me' }, may: 'edsi' },
  'the administrator of its site': { me: { isSiteAdmin: true, site: 'here' }, may: 'edsi' },
  'the administrator of a stored site': {
    me: { isSiteAdmin: true, site: { name: 'Hamburg' } },
    place: { site: 'my site' },
    may: 'edsi',
  },
  'the administrator of another site': { me: { isSiteAdmin: true, site: 'there' }, may: '' },
  'the administrator of its business unit': {
    me: { isBusinessUnitAdmin: true, businessUnit: 'tools' },
    may: 'edsi',
  },
  'the administrator of its organisation': {
    me: { isOrganizationAdmin: true, organization: 'us' },
    may: 'edsi',
  },
  'an administrator of every place, where neither side names one': {
    me: { isSiteAdmin: true, isBusinessUnitAdmin: true, isOrganizationAdmin: true, ...coach },
    team: { coach: null },
    place: {},
    may: '',
  },
  'a coach of its site': { me: { ...coach, site: 'here' }, may: 'i' },
  'who judges money': { me: { canDoFinancialValidation: true }, may: 'f' },
  'its owner': { team: mine, may: 'ed' },
  'its owner, a coach elsewhere': { me: coach, team: mine, may: 'eds', quickAction: 'ed' },
  'a collaborator': { team: shared, may: 'e' },

  'its owner after the implementation was validated': {
    team: mine,
    validated: 'implementation',
    may: 'd',
  },
  'its owner, a coach, after that': {
    me: coach,
    team: mine,
    validated: 'implementation',
    may: 'eds',
    quickAction: 'ed',
  },
  'a collaborator after that': { team: shared, validated: 'implementation', may: '' },
  'its coach after that': { team: coached, validated: 'implementation', may: 'edsi' },
  'its coach after the money was validated': { team: coached, validated: 'financial', may: 'dsi' },
};

describe.each(Object.entries(cases))('%s', (_, { may, quickAction = may, ...situation }) => {
  test('an improvement idea', () => {
    expect(rights(improvementIdeaPermissions(ideaState(situation)))).toBe(may);
  });
  test('a quick action', () => {
    expect(rights(quickActionPermissions(quickActionState(situation)))).toBe(quickAction);
  });
});

test('without an item only the account counts', () => {
  const nobody = stateOf({}, { session: { current: '' }, data: {} });
  const boss = stateOf({ isAdmin: true });
  for (const permissions of [improvementIdeaPermissions, quickActionPermissions]) {
    expect(rights(permissions(nobody))).toBe('');
    expect(rights(permissions(boss))).toBe('edsi');
  }
});

test('another name of the item leaves the very same rights', () => {
  const before = improvementIdeaPermissions(ideaState({ team: mine }));
  expect(improvementIdeaPermissions(ideaState({ team: mine }, 'New name'))).toBe(before);
});

function rights(permissions: ReturnType<typeof improvementIdeaPermissions>) {
  expect(permissions.view).toBe(true);
  const all = Object.entries(LETTERS) as [keyof typeof LETTERS, string][];
  return all.map(([right, letter]) => (permissions[right] ? letter : '')).join('');
}

const HERE = { site: 'here', businessUnit: 'tools', organization: 'us' };
type Situation = Omit<Case, 'may' | 'quickAction'>;

const ideaState = ({ me, team, place = HERE, validated }: Situation, name = 'Hooks') =>
  stateWith(me, 'tesks', {
    _id: 'it',
    name,
    collaborators: [],
    ...team,
    ...place,
    validations__implementation__isValidated: Boolean(validated),
    validations__financial__isValidated: validated === 'financial' || null,
  });

const quickActionState = ({ me, team, place = HERE, validated }: Situation) =>
  stateWith(me, 'quickActions', {
    id: 'it',
    team: { collaborators: [], ...team },
    location: place,
    hasImplementationValidation: Boolean(validated),
    hasFinancialValidation: validated === 'financial',
  });

function stateWith(me: Case['me'], table: string, item: object) {
  const state = stateOf({ email: 'me@example.com', ...me });
  const appState = { activeImprovementIdeaId: 'it', activeQuickActionId: 'it' };
  return { ...state, appState, data: { ...state.data, [table]: { it: item } } } as typeof state;
}
