import { act, fireEvent, screen } from '@testing-library/react-native';

import { saveSingle } from 'app/data/accounts/actions';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { fetchSingle, updateSingle } from 'app/data/quickActions/actions';
import { setAccountIdForProfile, setActiveQuickAction } from 'app/state/appState/actions';
import { NavigationService } from 'app/services/navigation/navigationService';
import { seedId } from 'app/../backend/seed/ids';
import { alerts, answerAlert } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';

const press = (name: string) =>
  fireEvent.press(screen.queryByLabelText(name) ?? screen.getByText(name));

const openOf = (person: number) =>
  openScreen('ProfileScreen', undefined, {
    first: (app) => app.run(setAccountIdForProfile(seedId('account', person))),
  });

const EDIT = ['Change profile picture', 'About: Edit', 'Skills: Edit'];
const editing = () => EDIT.filter((name) => screen.queryByLabelText(name));

it('shows a colleague whom the phone did not know, without a way to edit', async () => {
  const { state, goBack } = await openOf(9);
  screen.getByText('This user has no activity to display.');
  press('About');
  const { email } = state().data.accounts[seedId('account', 9)]!;
  expect(screen.getAllByText(email).length).toBeGreaterThan(0);
  expect(editing()).toEqual([]);
  goBack();
  expect(state().appState.profileAccountId).toBeUndefined();
});

it("leads on to a collaborator's profile, and to the items completed", async () => {
  const { wait, shown, goBack } = await openScreen('ProfileScreen');
  press('Reuse of wooden pallets');
  expect(shown().routeName).toBe('TeskView');
  goBack();
  fireEvent.press(screen.getByText('Bernd Becker'));
  await wait();
  expect(shown().routeName).toBe('ProfileScreen');
  screen.getByText('bernd@example.com');
  expect(editing()).toEqual([]);
});

it('offers what can be done with the own photo, and deletes it after a question', async () => {
  const { wait, state } = await openScreen('ProfileScreen');
  press('Change profile picture');
  await wait(500);
  press('Delete picture');
  answerAlert('Delete');
  await wait(500);
  expect(currentAccountSelector(state()).photo).toBeNull();
  press('Change profile picture');
  await wait(500);
  screen.getByText('Take picture');
  expect(screen.queryByText('Delete picture')).toBeNull();
});

it('says offline what may be old, and what it has not got', async () => {
  const { setOffline, run, wait } = await openScreen('ProfileScreen');
  await setOffline(true);
  const warning = /latest content of your user profile/;
  screen.getByText(warning);
  press('Understood');
  press('About');
  expect(screen.queryByText(warning)).toBeNull();
  press('About: Edit');
  press('Change profile picture');
  const refusal = expect.stringContaining('Not available');
  expect(alerts()).toEqual([refusal, refusal]);

  const stranger = { _id: 'new', displayname: 'Nora', familyname: 'New', position: 'fitter' };
  await run(saveSingle({ payload: stranger }));
  await run(setAccountIdForProfile('new'));
  screen.getByText('Fitter');
  const unknown = 'This could not be loaded';
  screen.getByText(unknown); // in place of the skills
  press('Activity');
  await wait();
  screen.getByText(unknown);
  press('Tesks');
  await wait();
  screen.getByText("Can't load Tesk content");
});

/** The pages of people's items that were asked for. */
const pagesOf = (sent: { request: string }[]) =>
  sent.flatMap(({ request }) => {
    const query = new URLSearchParams(request.replace(/.*\?/, ''));
    const owner = query.get('filters[owner]');
    return owner ? `${owner.slice(-2)} from ${query.get('from')}` : [];
  });

const profilesIn = (sent: { request: string }[]) =>
  sent.filter(({ request }) => request.includes('/profile/')).length;

it('is up to date once there is a connection again', async () => {
  const { sent, setOffline } = await openOf(3);
  const first = sent();
  expect([profilesIn(first), pagesOf(first)]).toEqual([1, ['03 from 0']]);
  await setOffline(true);
  sent();
  await setOffline(false);
  const later = sent();
  expect([profilesIn(later), pagesOf(later)]).toEqual([1, ['03 from 0']]);
});

it('counts what was finished from there, as soon as that is sent', async () => {
  const id = seedId('quickAction', 2);
  const { run, wait, goBack } = await openScreen('ProfileScreen', undefined, {
    async first(app) {
      await app.run(fetchSingle(id));
      await app.run(setActiveQuickAction(id));
    },
  });
  const completed = () => Number(screen.getByText(/^\d+ Tesks Completed$/).props.children[0]);
  const before = completed();
  act(() => void NavigationService.navigate({ routeName: 'QuickActionView' }));
  await run(updateSingle({ afterPhase: { solution: 'Dry' } }));
  goBack();
  await wait(8000);
  expect(completed()).toBe(before + 1);
});

it('reads no further while something covers it', async () => {
  const { sent, wait, goBack } = await openScreen('ProfileScreen', undefined, {
    async first(app) {
      await app.run(setAccountIdForProfile(seedId('account', 3)));
      app.world.distance = 500;
    },
  });
  act(() => void NavigationService.navigate({ routeName: 'Help' }));
  await wait(5000);
  goBack();
  await wait(5000);
  expect(pagesOf(sent())).toEqual(['03 from 0']);
});

it("reads on through a colleague's items, and begins with the next person's own", async () => {
  const { run, sent, wait } = await openOf(3);
  const asked = () => pagesOf(sent());
  expect(asked()).toEqual(['03 from 0']);
  press('Tesks');
  await wait();
  const card = screen.getAllByText('Carla Conti').at(-1)!;
  for (let i = 0; i < 3; i++) {
    fireEvent(card, 'endReached');
    await wait();
  }
  expect(asked()).toEqual(['03 from 20']);
  await run(setAccountIdForProfile(seedId('account', 2)));
  expect(asked()).toEqual(['02 from 0']);
});
