/*
 * Puts a bare tab inside `withTabMenus` and plays the navigator: `open` hands back functions that
 * call the focus and blur listeners which the wrapper registered. The tests then look at the
 * screen, the mocked navigation, the tracked events and the actions that were sent. One group
 * covers the user menu, the other Create, which either goes straight to a form or offers a sheet
 * of tiles. Alerts and the feature flag are mocked; unless a test says otherwise, the organization
 * has both kinds of item and routines are on.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { showAlert } from 'app/platform/alert';
import { useFeature } from 'app/services/featureFlags';
import type { FocusEvent } from 'app/services/navigation/types';
import { networkStatusChange } from 'app/state/network/actions';
import { LOGOUT } from 'app/state/session/constants';
import type { RootState } from 'app/state/store';
import { Reporter } from 'app/utils/reporter';
import { openAlone } from '../../../tests/support/openAlone';
import { stateOf } from '../../../tests/support/signedIn';

import { CreateMenu } from './CreateMenu';
import { withTabMenus } from './withTabMenus';

jest.mock('app/platform/alert');
jest.mock('app/services/featureFlags', () => ({
  ...jest.requireActual('app/services/featureFlags'),
  useFeature: jest.fn(),
}));

const track = jest.spyOn(Reporter, 'track').mockResolvedValue();
/**
 * Reading also empties the record: `splice(0)` removes the calls that it returns, so a second
 * reading in one test holds only what came since.
 */
const tracked = () => track.mock.calls.splice(0).map(([event, props]) => [event, props]);
/**
 * The mock ignores which flag is asked for, so each one gets this answer.
 */
const hasRoutines = (isOn: boolean) => jest.mocked(useFeature).mockReturnValue([isOn]);

const both = { featuresEnabled__quickAction: true, featuresEnabled__improvementIdea: true };
const quickActionsOnly = { featuresEnabled__quickAction: true };
const ideasOnly = { featuresEnabled__improvementIdea: true };

const Tab = withTabMenus(() => <Text>The tab</Text>);

function open(person: Parameters<typeof stateOf>[0] = {}, others: Partial<RootState> = {}) {
  // `person` comes after the default organization and can replace it, as the Create tests do;
  // `others` replaces whole slices of the state, such as `queue`.
  const state = { ...stateOf({ organization: both, ...person }), ...others };
  const opened = openAlone(Tab, { state });
  const emit = (name: string, event: FocusEvent) =>
    act(() => {
      // The listeners are known only from the recorded calls of `addListener`, so they are looked
      // up anew for each event.
      const heard = opened.navigation.addListener.mock.calls.filter(([known]) => known === name);
      heard.forEach(([, listener]) => listener(event));
      // Work that the listeners put off with a timer is done inside the same `act`, so a test can
      // look at the screen straight away.
      jest.runOnlyPendingTimers();
    });
  return {
    ...opened,
    leave: () => emit('willBlur', {}),
    /** What a press on that tab does to the one that is shown. */
    pressTab: (key: string) => emit('willFocus', { action: { type: 'back', key } }),
  };
}

beforeEach(() => {
  jest.clearAllMocks();
  // `clearAllMocks` forgets calls but keeps return values: without this line, a test that turned
  // routines off would leave them off for the next one.
  hasRoutines(true);
});

const entries = ['Validations', 'Routines', 'Findings', 'My Teams', 'Settings', 'Help', 'Log out'];
/**
 * Keeps the order of `texts`, so the result tells which of them are there and not how they are
 * arranged. A text that is there twice makes `queryByText` throw.
 */
const shown = (texts: string[]) => texts.filter((text) => screen.queryByText(text));

describe('the user menu', () => {
  it('opens over the tab shown when Menu is pressed, and goes when the tab is left', () => {
    const { pressTab, leave } = open();
    pressTab('Explorer');
    expect(shown(entries)).toEqual([]);
    pressTab('Menu');
    expect(screen.getByText('The tab')).toBeTruthy();
    // Findings, the one entry of the first three that a plain user gets, and the four from My
    // Teams to Log out: 1 + 4 = 5.
    expect(shown(entries)).toHaveLength(5);
    leave();
    expect(shown(entries)).toEqual([]);
  });

  it.each([
    ['a plain user', {}, true, 'Findings'],
    ['a coach', { isCoach: true }, true, 'Validations Routines'],
    ['a validator of money', { canDoFinancialValidation: true }, true, 'Validations Routines'],
    ['an administrator without routines', { isSiteAdmin: true }, false, 'Validations'],
    ['a plain user without routines', {}, false, ''],
  ])('offers %s what they may do', (_, roles, isOn, wanted) => {
    hasRoutines(isOn);
    open(roles).pressTab('Menu');
    // Only the first three entries depend on role and flag. Findings is what a plain user has in
    // place of Routines, and without the flag both are gone.
    expect(shown(entries.slice(0, 3)).join(' ')).toBe(wanted);
  });

  it.each([
    ['Ann Albers', 'ProfileScreen', 'profile'],
    ['Validations', 'Validations', 'validations'],
    ['Routines', 'Routines', 'routines'],
    ['My Teams', 'TeamList', 'TeamList'],
    ['Settings', 'ProfileSettingsScreen', 'settings'],
    ['Help', 'Help', 'support'],
  ])('%s leads to %s, offline only if that works there', (entry, route, option) => {
    const name = { displayname: 'Ann', familyname: 'Albers', email: 'ann@example.com' };
    // The role is for the rows Validations and Routines, which a plain user isn't offered.
    const { pressTab, navigation, dispatch } = open({ ...name, isAdmin: true });
    pressTab('Menu');
    fireEvent.press(screen.getByText(entry));
    expect(navigation.navigate.mock.calls).toEqual([[route]]);
    expect(tracked()).toEqual([['menu.Navigate', { option }]]);

    // `navigate` is a mock, so no blur follows the first press and the menu is still open for the
    // second.
    dispatch(networkStatusChange(false));
    fireEvent.press(screen.getByText(entry));
    const needsConnection = ['Validations', 'My Teams'].includes(entry);
    // The count includes the press made online: 2 means that the entry also worked offline, 1 that
    // an alert took its place.
    expect(navigation.navigate).toHaveBeenCalledTimes(needsConnection ? 1 : 2);
    expect(showAlert).toHaveBeenCalledTimes(needsConnection ? 1 : 0);
  });

  it('names somebody without a name by their address, once', () => {
    open({ email: 'ann@example.com' }).pressTab('Menu');
    // The address stands in for the name and must not be repeated on a line of its own.
    expect(screen.getAllByText('ann@example.com')).toHaveLength(1);
  });

  it('logs out at once when nothing waits to be sent', () => {
    const { pressTab, sent } = open();
    pressTab('Menu');
    fireEvent.press(screen.getByText('Log out'));
    // An assertion too, since `getByText` throws when the text isn't there.
    screen.getByText('Logging out...');
    expect(sent).toEqual([{ type: LOGOUT }]);
    expect(showAlert).not.toHaveBeenCalled();
    expect(tracked()).toEqual([['menu.Navigate', { option: 'logout' }]]);
  });

  it('asks before work is lost', () => {
    // A single job with a single task is enough for the queue to count as unsent work.
    const job = { id: 'job', tasks: [{ id: 'task' }] };
    const queue = { jobs: { job }, jobIds: ['job'] } as unknown as RootState['queue'];
    const { pressTab, sent } = open({}, { queue });
    pressTab('Menu');
    fireEvent.press(screen.getByText('Log out'));
    expect(sent).toEqual([]);
    const [title, , buttons] = jest.mocked(showAlert).mock.lastCall!;
    expect(title).toBe('Log out?');
    expect(buttons!.map(({ text, style }) => `${text} ${style}`)).toEqual([
      'Cancel cancel',
      'Log out destructive',
    ]);
    // Nobody can answer a mocked alert, so the test calls the handler of its second button, Log
    // out, itself.
    act(() => buttons![1]!.onPress!());
    expect(sent).toEqual([{ type: LOGOUT }]);
  });
});

describe('Create', () => {
  const start = (teskType: string) => [
    'tesk.Create',
    { process: 'start', status: 'success', teskType },
  ];

  // A `route` of null stands for the sheet: nothing is opened or tracked yet. Somebody with one
  // kind to choose from skips the sheet, and so does a validator of money, but a coach gets it
  // even then.
  it.each([
    ['ideas only', ideasOnly, {}, 'CreateTesk', 'improvementIdea'],
    ['neither kind', {}, {}, 'CreateTesk', 'improvementIdea'],
    ['quick actions only', quickActionsOnly, {}, 'CreateQuickAction', 'quickAction'],
    ['both kinds', both, {}, null, null],
    ['one kind, to a coach', ideasOnly, { isCoach: true }, null, null],
    [
      'one kind, to a validator of money',
      ideasOnly,
      { canDoFinancialValidation: true },
      'CreateTesk',
      'improvementIdea',
    ],
  ])('offers %s', (_, organization, roles, route, teskType) => {
    const { pressTab, navigation } = open({ organization, ...roles });
    pressTab('Create');
    expect(navigation.navigate.mock.calls).toEqual(route ? [[route]] : []);
    expect(tracked()).toEqual(teskType ? [start(teskType)] : []);
    // Both sides are booleans: the sheet's title is missing exactly when a form was opened.
    expect(screen.queryByText('Create New') === null).toBe(route !== null);
  });

  const tiles = ['Quick action', 'Improvement idea', 'Challenge', 'Routine'];
  const newTesk = ['menu.Navigate', { option: 'newTesk' }];

  // The two item tiles track the choice and then the start of a new item, in that order; Challenge
  // tracks the choice alone and Routine nothing.
  it.each([
    ['quickAction', 'CreateQuickAction', { challengeId: '' }, [newTesk, start('quickAction')]],
    ['improvementIdea', 'CreateTesk', { challengeId: '' }, [newTesk, start('improvementIdea')]],
    ['challenge', 'CreateChallenge', undefined, [['menu.Navigate', { option: 'newChallenge' }]]],
    ['routine', 'Routines', undefined, []],
  ])('the tile %s closes the sheet and opens %s', (name, route, params, events) => {
    const { pressTab, navigation } = open({ isCoach: true });
    pressTab('Create');
    expect(shown(tiles)).toEqual(tiles);
    fireEvent.press(screen.getByTestId(`createTeskMenu-button-${name}`));
    expect(navigation.navigate.mock.calls).toEqual([params ? [route, params] : [route]]);
    expect(tracked()).toEqual(events);
    expect(shown(tiles)).toEqual([]);
  });

  it('makes no challenge offline', () => {
    const { pressTab, navigation, dispatch } = open({ isCoach: true });
    dispatch(networkStatusChange(false));
    pressTab('Create');
    fireEvent.press(screen.getByText('Challenge'));
    expect(showAlert).toHaveBeenCalledTimes(1);
    expect(navigation.navigate).not.toHaveBeenCalled();
    // The refused press leaves the sheet open, so another tile can still be chosen.
    expect(shown(tiles)).toEqual(tiles);
  });

  it('in a challenge makes items for that challenge only', () => {
    const { navigation } = openAlone(
      (props) => (
        <CreateMenu
          {...props}
          menuVisible
          hideActionSheet={() => {}}
          challengeId="c"
          isChallengeView
        />
      ),
      { state: stateOf({ organization: both, isCoach: true }) },
    );
    // Challenge is the one tile left out, and the others carry the id of the challenge they were
    // opened from.
    expect(shown(tiles)).toEqual(['Quick action', 'Improvement idea', 'Routine']);
    fireEvent.press(screen.getByText('Improvement idea'));
    expect(navigation.navigate).toHaveBeenCalledWith('CreateTesk', { challengeId: 'c' });
  });
});
