import { fireEvent, screen } from '@testing-library/react-native';

import { saveSingle } from 'app/data/accounts/actions';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import type { Account } from 'app/data/accounts/types';
import { create as createFinding } from 'app/data/findings/actions';
import type { Organization } from 'app/data/organizations/types';
import { create, fetchSingle } from 'app/data/quickActions/actions';
import { fetchSingle as fetchRound } from 'app/data/routines/actions';
import { showAlert } from 'app/platform/alert';
import { useFeature } from 'app/services/featureFlags';
import { draftPlace } from 'app/services/navigation/useDraft';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { keepDraft } from 'app/state/drafts/draftAt';
import { Reporter } from 'app/utils/reporter';
import { seedId } from 'app/../backend/seed/ids';
import { alerts, answerAlert } from '../../../../tests/support/app';
import { openElement, openScreen } from '../../../../tests/support/openScreen';

import { CreateMenu } from './CreateMenu';

jest.mock('app/components/Image/Image', () => ({ Image: () => null })); // home has many, and slow ones
jest.mock('app/services/featureFlags', () => ({
  ...jest.requireActual('app/services/featureFlags'),
  useFeature: jest.fn(),
}));

const track = jest.spyOn(Reporter, 'track').mockResolvedValue();
const tracked = () => track.mock.calls.splice(0).map(([event, props]) => [event, props]);
const hasRoutines = (isOn: boolean) => jest.mocked(useFeature).mockReturnValue([isOn]);

type Open = NonNullable<Parameters<typeof openScreen>[2]>;

async function open(options?: Open) {
  const app = await openScreen('Home', undefined, options);
  tracked();
  return {
    ...app,
    async pressTab(name: string) {
      fireEvent.press(screen.getByRole('tab', { name }));
      await app.wait(500);
    },
    async press(text: string) {
      fireEvent.press(screen.getByText(text));
      await app.wait(500);
    },
  };
}

/** Roles and an organisation that nobody of the sample has. */
const being =
  (roles: Partial<Account>, features: Partial<Organization>): Open['first'] =>
  async ({ run, state }) => {
    const { _id, organization } = currentAccountSelector(state());
    const changed = { ...(organization as Organization), ...features };
    await run(saveSingle({ payload: { _id, ...roles, organization: changed } }));
  };

beforeEach(() => hasRoutines(true));

const entries = ['Validations', 'Routines', 'Findings', 'My Teams', 'Settings', 'Help', 'Log out'];
const seen = (texts: string[]) => texts.filter((text) => screen.queryByText(text));

describe('the user menu', () => {
  it('opens over the tab shown when Menu is pressed, and goes when the tab is left', async () => {
    const { goBack, press, pressTab, shown } = await open();
    await pressTab('Explorer');
    expect(seen(entries)).toEqual([]);
    await pressTab('Menu');
    expect(shown().routeName).toBe('Explorer');
    expect(seen(entries)).toHaveLength(5);
    await press('Settings');
    goBack();
    expect(shown().routeName).toBe('Explorer');
    expect(seen(entries)).toEqual([]);
  });

  it.each([
    ['a plain user', 'anna', true, 'Findings'],
    ['a coach', 'hugo', true, 'Validations Routines'],
    ['a validator of money', 'farid', true, 'Validations Routines'],
    ['an administrator without routines', 'carla', false, 'Validations'],
    ['a plain user without routines', 'anna', false, ''],
  ])('offers %s what they may do', async (_, name, isOn, wanted) => {
    hasRoutines(isOn);
    const { pressTab } = await open({ as: `${name}@example.com` });
    await pressTab('Explorer'); // home names some of them too
    await pressTab('Menu');
    expect(seen(entries.slice(0, 3)).join(' ')).toBe(wanted);
  });

  it.each([
    ['Gina Grant', 'ProfileScreen', 'profile'],
    ['Validations', 'Validations', 'validations'],
    ['Routines', 'Routines', 'routines'],
    ['My Teams', 'TeamList', 'TeamList'],
    ['Settings', 'ProfileSettingsScreen', 'settings'],
    ['Help', 'Help', 'support'],
  ])('%s leads to %s, offline only if that works there', async (entry, route, option) => {
    const app = await open({ as: 'gina@example.com' });
    await app.pressTab('Menu');
    await app.press(entry);
    expect(app.shown().routeName).toBe(route);
    expect(tracked()).toEqual([['menu.Navigate', { option }]]);

    app.goBack();
    await app.setOffline(true);
    await app.pressTab('Menu');
    await app.press(entry);
    const needsConnection = ['Validations', 'My Teams'].includes(entry);
    expect(app.shown().routeName).toBe(needsConnection ? 'Home' : route);
    expect(alerts()).toHaveLength(needsConnection ? 1 : 0);
  });

  it('names somebody without a name by their address, once', async () => {
    const { pressTab } = await open({ as: 'mila@example.com' });
    await pressTab('Menu');
    expect(screen.getAllByText('mila@example.com')).toHaveLength(1);
  });

  it('logs out at once when nothing waits to be sent', async () => {
    const { pressTab, sent, shown, wait } = await open();
    await pressTab('Menu');
    fireEvent.press(screen.getByText('Log out'));
    expect(tracked()[0]).toEqual(['menu.Navigate', { option: 'logout' }]);
    await wait();
    expect(sent().map(({ request }) => request)).toContain('POST /logout');
    expect(shown().routeName).toBe('Auth');
    expect(alerts()).toEqual([]);
  });

  it.each<[string, Open['first'], string]>([
    [
      'what waits to be sent',
      async ({ run, world }) => {
        world.isOffline = true;
        await run(create({ name: 'A loose cable', images: [], challenge: null }), 30_000);
      },
      'A loose cable',
    ],
    [
      'a finding of many words',
      async ({ run, world }) => {
        await run(fetchRound(seedId('routine', 1)));
        world.isOffline = true;
        const situation = `A loose cable\n\n${'which hangs in the way '.repeat(9)}`;
        const finding = { id: 'local-1', situation, routine: seedId('routine', 1) };
        await run(createFinding({ ...finding, media: [], assignees: [] }), 30_000);
      },
      'A loose cable which hangs in the way whi…',
    ],
    [
      'the answers of half a round',
      async () => {
        const value = { 'item-7': { response: 3 } };
        keepDraft(draftPlace('answers', seedId('routine', 1)), { value, seen: {} });
      },
      '5S walk',
    ],
    [
      'half a comment',
      async ({ run }) => {
        await run(fetchSingle(seedId('quickAction', 2)));
        keepDraft(draftPlace('comment', seedId('quickAction', 2)), { value: 'Do', seen: '' });
      },
      'Oil on the floor',
    ],
    [
      'what has only a title',
      async () =>
        keepDraft(draftPlace('new idea', ''), { value: { name: 'A shelf' }, seen: { name: '' } }),
      'A shelf',
    ],
  ])('asks before %s would be lost, by name', async (_, first, name) => {
    const { pressTab, press, shown, wait } = await open({ first });
    await pressTab('Menu');
    await press('Log out');
    expect(shown().routeName).toBe('Home');
    const [title, message, buttons] = jest.mocked(showAlert).mock.lastCall!;
    expect([title, message!.split('\n\n')[1]]).toEqual(['Log out?', name]);
    expect(buttons!.map(({ text, style }) => `${text} ${style}`)).toEqual([
      'Cancel cancel',
      'Log out destructive',
    ]);
    answerAlert('Log out');
    await wait();
    expect(shown().routeName).toBe('Auth');
  });
});

describe('Create', () => {
  const start = (teskType: string) => [
    'tesk.Create',
    { process: 'start', status: 'success', teskType },
  ];
  const neither = { featuresEnabled__quickAction: false, featuresEnabled__improvementIdea: false };
  const ideasOnly = { featuresEnabled__quickAction: false };

  it.each<[string, Open, string | null, string | null]>([
    ['ideas only', { as: 'nomsa@example.com' }, 'CreateTesk', 'improvementIdea'],
    ['neither kind', { first: being({}, neither) }, 'CreateTesk', 'improvementIdea'],
    ['quick actions only', { as: 'olga@example.com' }, 'CreateQuickAction', 'quickAction'],
    ['both kinds', {}, null, null],
    ['one kind, to a coach', { as: 'pavel@example.com' }, null, null],
    [
      'one kind, to a validator of money',
      { first: being({ canDoFinancialValidation: true }, ideasOnly) },
      'CreateTesk',
      'improvementIdea',
    ],
  ])('offers %s', async (_, options, route, teskType) => {
    const { shown, wait } = await open(options);
    // Its name is in the language of the organisation.
    fireEvent.press(screen.getAllByRole('tab')[2]!);
    await wait(500);
    expect(shown().routeName).toBe(route ?? 'Home');
    expect(tracked()).toEqual(teskType ? [start(teskType)] : []);
    expect(screen.queryByTestId('createTeskMenu-button-quickAction') === null).toBe(route !== null);
  });

  const tiles = ['Quick action', 'Improvement idea', 'Challenge', 'Routine'];
  const newTesk = ['menu.Navigate', { option: 'newTesk' }];

  it.each([
    ['quickAction', 'CreateQuickAction', { challengeId: '' }, [newTesk, start('quickAction')]],
    ['improvementIdea', 'CreateTesk', { challengeId: '' }, [newTesk, start('improvementIdea')]],
    ['challenge', 'CreateChallenge', {}, [['menu.Navigate', { option: 'newChallenge' }]]],
    ['routine', 'Routines', {}, []],
  ])('the tile %s closes the sheet and opens %s', async (name, routeName, params, events) => {
    const { pressTab, shown, wait } = await open({ as: 'hugo@example.com' });
    await pressTab('Create');
    expect(seen(tiles)).toEqual(tiles);
    fireEvent.press(screen.getByTestId(`createTeskMenu-button-${name}`));
    await wait(500);
    expect(shown()).toEqual({ routeName, params });
    expect(tracked()).toEqual(events);
    expect(seen(tiles)).toEqual([]);
  });

  it('makes no challenge offline', async () => {
    const { press, pressTab, setOffline, shown } = await open({ as: 'hugo@example.com' });
    await setOffline(true);
    await pressTab('Create');
    await press('Challenge');
    expect(alerts()).toHaveLength(1);
    expect(shown().routeName).toBe('Home');
    expect(seen(tiles)).toEqual(tiles);
  });

  it('in a challenge makes items for that challenge only', async () => {
    const Menu = () => (
      <CreateMenu
        navigation={useNavigation()}
        menuVisible
        hideActionSheet={() => {}}
        challengeId="c"
        isChallengeView
      />
    );
    const { shown } = await openElement(<Menu />, { as: 'hugo@example.com' });
    expect(seen(tiles)).toEqual(['Quick action', 'Improvement idea', 'Routine']);
    fireEvent.press(screen.getByText('Improvement idea'));
    expect(shown()).toEqual({ routeName: 'CreateTesk', params: { challengeId: 'c' } });
  });
});
