import { fireEvent, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';

import * as accounts from 'app/data/accounts/actions';
import { accountById } from 'app/data/accounts/selectors';
import type { Account } from 'app/data/accounts/types';
import { idsOf, type Given } from 'app/data/framework';
import { saveSingle as saveTeam } from 'app/data/teams/actions';

import { openElement } from '../../../../tests/support/openScreen';
import { AccountSelector, type AccountSelection } from './AccountSelector';
import { Mode } from './mode';

jest.mock('app/platform/files', () => jest.requireActual('../../../../tests/support/memoryFiles'));

const SITE = 'hall';
const NAMES = ['Ada', 'Ben', 'Cleo', 'Dan', 'Eve', 'Finn'];
const people: Given<Account>[] = NAMES.map((displayname) => ({
  _id: displayname,
  displayname,
  familyname: 'Zz',
  email: `${displayname}@zz.example`,
  status: displayname === 'Ben' ? 'pending' : 'joined',
  isDeleted: displayname === 'Finn',
  site: displayname === 'Eve' ? 'elsewhere' : SITE,
}));

type Props = Partial<React.ComponentProps<typeof AccountSelector>>;

/** Who is chosen, in order, as the screen around the selector knows it. */
const chosen: AccountSelection = [];

function Screen(props: Props) {
  const [selected, select] = useState<AccountSelection>(props.selectedAccounts ?? []);
  useEffect(() => void chosen.splice(0, chosen.length, ...selected), [selected]);
  return <AccountSelector {...props} selectedAccounts={selected} setSelectedAccounts={select} />;
}

const open = (props: Props = {}) =>
  openElement(<Screen {...props} />, {
    first: async ({ run }) => {
      await run(accounts.save({ results: people }));
      await run(
        saveTeam({ id: 'crew', name: 'Crew', leaders: ['Eve'], members: ['Dan', 'Finn', '?'] }),
      );
    },
  });

const row = (name: string) => screen.queryAllByText(`${name} Zz`).at(-1) ?? null;
const press = (...names: string[]) => names.forEach((name) => fireEvent.press(row(name)!));
const shown = () => NAMES.filter((name) => row(name));
const ids = () => idsOf(chosen);

const searches = (sent: { request: string }[]) =>
  sent.flatMap(({ request }) => (request.includes('/accounts/') ? request : []));

async function search(term: string, wait: (ms: number) => Promise<void>) {
  fireEvent.changeText(screen.getByLabelText('Search'), term);
  await wait(500);
}

it('offers the team first, and whoever is searched for at the site', async () => {
  const { wait, sent, setOffline } = await open({ teamId: 'crew', siteId: SITE });
  expect(shown()).toEqual(['Dan', 'Eve']);
  screen.getByText(/^Showing members from the "Crew" team/);

  await search('zz', wait);
  expect(shown()).toEqual(['Ada', 'Ben', 'Cleo', 'Dan']);
  expect(screen.queryByText(/^Showing members/)).toBeNull();
  expect(searches(sent())).toEqual([expect.stringContaining(`terms=zz&filters[site]=${SITE}`)]);
  await search('cleo zz', wait);
  expect(shown()).toEqual(['Cleo']);
  await search('nobody at all', wait);
  screen.getByText('No user found');

  await search('', wait);
  screen.getByText(/^Showing members/);
  fireEvent.press(screen.getByText('Close'));
  await search('ada', wait);
  await search('', wait);
  expect(screen.queryByText(/^Showing members/)).toBeNull();

  await setOffline(true);
  sent();
  await search('ada', wait);
  expect(shown()).toContain('Ada');
  expect(searches(sent())).toEqual([]);
});

it('never offers those on the black list, whose records may be bare ids', async () => {
  await open({ siteId: SITE, blackListAccounts: ['Ada', { _id: 'Cleo' } as never] });
  expect(shown()).toEqual(['Ben', 'Dan', 'Eve']);
});

it('warns until two seconds after the last refusal', async () => {
  const limit = { maxSelectedAccounts: 2, limitReachedMessage: 'Enough' };
  const { wait } = await open(limit);
  press('Dan', 'Ada', 'Eve');
  expect(ids()).toEqual(['Dan', 'Ada']);
  await wait(1500);
  press('Eve');
  await wait(1500);
  screen.getByText('Enough');
  await wait(500);
  expect(screen.queryByText('Enough')).toBeNull();
  press('Dan', 'Eve');
  expect(ids()).toEqual(['Ada', 'Eve']);
});

it('keeps one person where one is wanted', async () => {
  await open({ mode: Mode.SINGLE_ACCOUNT_SELECTOR, maxSelectedAccounts: 0 });
  press('Ada', 'Dan');
  expect(ids()).toEqual(['Dan']);
  press('Dan');
  expect(ids()).toEqual([]);
});

it('keeps whom it does not know, and takes away by the chip who is no longer offered', async () => {
  const { state } = await open({ selectedAccounts: ['unknown', people[5] as never] });
  expect(accountById(state(), 'unknown')).toBeUndefined();
  fireEvent.press(screen.getByLabelText('Remove Finn Zz'));
  press('Ada');
  expect(ids()).toEqual(['unknown', 'Ada']);
});

it('tells once of people who have not joined', async () => {
  await open();
  press('Ben');
  screen.getByText(/^Inactive Users: /);
  fireEvent.press(screen.getByText('Close'));
  press('Ben', 'Ben');
  expect(screen.queryByText(/^Inactive Users: /)).toBeNull();
  expect(ids()).toEqual(['Ben']);
});
