import { fireEvent, screen } from '@testing-library/react-native';

import { fetchSingle, saveSingle } from 'app/data/teams/actions';

import { seedId, seedIds } from 'app/../backend/seed/ids';
import { alerts } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';

const own = seedId('team', 2); // Anna leads it

/** Three people belong to the team. */
const open = (id = own) =>
  openScreen(
    'TeamDetails',
    { team: { id } },
    {
      first: ({ run, world }) => {
        world.db.teams.get(id).members = seedIds('account', 2, 3, 11);
        return run(fetchSingle(id));
      },
    },
  );

/** On the page on top. */
const press = (text: string) => fireEvent.press(screen.getAllByText(text).at(-1)!);

it.each([
  ['its first leader', 2, true],
  ['a member', 1, false],
  ['its second leader', 3, false],
])('whether %s may change the members', async (_, number, may) => {
  await open(seedId('team', number));
  expect(screen.queryByText('Edit members') !== null).toBe(may);
});

it('keeps whom somebody else has added meanwhile', async () => {
  const { world, wait, shown, state } = await open();
  press('Edit members');
  await wait();
  press('Bernd Becker');
  world.db.teams.get(own).members.push(seedId('account', 14));
  press('Save');
  await wait();
  expect(shown().routeName).toBe('TeamDetails');
  expect(world.db.teams.get(own).members).toEqual(seedIds('account', 3, 11, 14));
  expect(state().data.teams[own]!.members).toEqual(seedIds('account', 3, 11, 14));
});

it('stays open after a refusal, with the same people chosen', async () => {
  const { world, wait, shown } = await open();
  press('Edit members');
  await wait();
  press('Bernd Becker');
  world.faults.push({ status: 500 });
  press('Save');
  screen.getByText('Saving your Team...');
  await wait(600);
  expect(alerts()).toEqual([expect.stringContaining('There was an error updating your team')]);
  expect(shown().routeName).toBe('EditTeamMembers');
  press('Save');
  await wait();
  expect(shown().routeName).toBe('TeamDetails');
  expect(world.db.teams.get(own).members).toEqual(seedIds('account', 3, 11));
});

it('takes back whom somebody has removed, though no answer has said so', async () => {
  const { world, wait, shown } = await open();
  press('Edit members');
  await wait();
  press('Bernd Becker');
  world.rule = ({ request }) => (request.startsWith('PATCH') ? 'brokenOff' : undefined);
  press('Save');
  await wait(600);
  expect(alerts()).toHaveLength(1);
  expect(world.db.teams.get(own).members).toEqual(seedIds('account', 3, 11));
  world.rule = () => undefined;
  press('Bernd Becker');
  press('Save');
  await wait();
  expect(shown().routeName).toBe('TeamDetails');
  expect([...world.db.teams.get(own).members].sort()).toEqual(seedIds('account', 2, 3, 11));
});

it('opens nobody who is known by the id only, and sends that one on', async () => {
  const { run, wait, shown, sent, world } = await open();
  const team = { id: own, leaders: seedIds('account', 1), members: ['stranger'] };
  world.rule = ({ request }) =>
    request.startsWith('GET {o}/teams/') ? { status: 200, body: team } : undefined;
  await run(saveSingle(team));
  press('–');
  expect(shown().routeName).toBe('TeamDetails');
  sent();
  press('Edit members');
  press('Save');
  await wait();
  expect(sent().at(-1)).toMatchObject({ body: { members: ['stranger'] } });
});
