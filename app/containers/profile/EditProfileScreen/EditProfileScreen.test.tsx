import { fireEvent, screen } from '@testing-library/react-native';

import { saveSingle } from 'app/data/accounts/actions';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf, recordsOf } from 'app/data/framework';
import { fetchOrganizationTree } from 'app/state/appState/actions';
import { seedId } from 'app/../backend/seed/ids';
import { alerts } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';

const press = (text: string) => fireEvent.press(screen.getAllByText(text).at(-1)!);
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text);

async function open(email?: string) {
  const app = await openScreen('EditProfileScreen', undefined, {
    async first({ run, state }) {
      await run(fetchOrganizationTree());
      const { _id } = currentAccountSelector(state());
      if (email) await run(saveSingle({ payload: { _id, email } }));
    },
  });
  const own = () => {
    const { displayname, nickname, site, siteAttributes } = currentAccountSelector(app.state());
    const tags = recordsOf(siteAttributes).map(({ name }) => name);
    return { displayname, nickname, site: idOf(site), tags };
  };
  return { ...app, own };
}

it('shows the changes at once, and all as it was when the back end refuses them', async () => {
  const { own, sent, wait, world } = await open();
  const before = own();
  type('First Name', '');
  press('Save');
  screen.getByText('This field is required.');
  expect(sent()).toEqual([]);

  type('First Name', 'Zoe');
  press('Tags');
  for (const tag of before.tags) fireEvent.press(screen.getByLabelText(`Remove ${tag}`));
  press('Apply');
  world.rule = ({ request }) => (request.startsWith('PUT') ? { status: 400 } : undefined);
  press('Save');
  expect(own()).toEqual({ ...before, displayname: 'Zoe', tags: [] });
  await wait();
  expect(sent().at(-1)).toMatchObject({ body: { displayname: 'Zoe', siteAttributes: null } });
  expect(own()).toEqual(before);
  expect(alerts()).toEqual(['Error: Something went wrong, please try again.']);
});

it('who removes one tag keeps the others, also before the places of the organisation are there', async () => {
  await openScreen('EditProfileScreen');
  press('Tags');
  fireEvent.press(screen.getByLabelText('Remove Gearbox G4'));
  press('Apply');
  screen.getByText('Assembly line 1');
  expect(screen.queryByText('Gearbox G4')).toBeNull();
});

it('another site takes the tags along, and who leaves then is asked', async () => {
  const { own, wait, goBack } = await open();
  press('Location');
  press('Site');
  press('Leipzig');
  press('Apply');
  screen.getByText('Leipzig');
  expect(screen.queryByText('Assembly line 1')).toBeNull();
  goBack();
  await wait(500);
  press('Save and close');
  await wait(500);
  expect(own()).toMatchObject({ site: seedId('site', 2), tags: [] });
});

it('what an administrator changes meanwhile stays, the tags of a site with the site', async () => {
  const { wait, world, state } = await open();
  const { _id } = currentAccountSelector(state());
  const there = world.db.accounts.get(_id!);
  const moved = { position: 'Team leader', site: seedId('site', 2), siteAttributes: [] };
  Object.assign(there, moved);
  type('Nickname', 'Zoe');
  press('Tags');
  fireEvent.press(screen.getByLabelText('Remove Gearbox G4'));
  press('Apply');
  press('Save');
  await wait();
  expect(there).toMatchObject({ ...moved, nickname: 'Zoe', displayname: 'Anna' });
  expect(currentAccountSelector(state()).position).toBe('Team leader');
});

it('a character that nobody can remove keeps nobody from saving, any other does', async () => {
  const { own, wait } = await open('an<na@example.com');
  type('Nickname', 'Z>e');
  screen.getByText("Remove the '>' character to continue");
  press('Save');
  type('Nickname', 'Zoe');
  press('Save');
  await wait();
  expect(own().nickname).toBe('Zoe');
});

it.each([
  ['winter', 'Winter'],
  ['da Silva', 'da Silva'],
  ['van der Berg', 'van der Berg'],
])('the family name %s is saved as %s', async (familyname, saved) => {
  const { sent, state, wait, world } = await open();
  Object.assign(world.db.accounts.get(currentAccountSelector(state())._id!), { familyname });
  type('Nickname', 'Zoe');
  press('Save');
  await wait();
  expect(sent().at(-1)).toMatchObject({ body: { familyname: saved } });
});
