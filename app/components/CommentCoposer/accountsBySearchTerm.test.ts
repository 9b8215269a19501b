/*
 * Checks whom the selector suggests for a site and a keyword, using a small hand-made state in
 * which "Me" is signed in.
 */
import type { RootState } from 'app/state/store';

import { accountsBySearchTerm } from './accountsBySearchTerm';

const person = (_id: string, fields: object = {}) => ({
  _id,
  displayname: _id,
  email: `${_id.toLowerCase()}@example.com`,
  status: 'joined',
  isDeleted: false,
  site: 'Hamburg',
  teams: [],
  ...fields,
});

/**
 * Left and Invited must never be found. Mate works elsewhere but shares the team "safety" with Me;
 * Far shares none. For Hamburg that makes Me, Mate and four more: six, just as many as the limit
 * allows.
 */
const people = [
  person('Me', { teams: ['safety'] }),
  person('Left', { isDeleted: true }),
  person('Invited', { status: 'pending' }),
  person('Mate', { site: 'Lviv', teams: ['quality', 'safety'] }),
  person('Far', { site: 'Lviv' }),
  ...['Ada', 'Ben', 'Cleo', 'Dora'].map((name) => person(name)),
  person('Jürgen', { site: 'Köln', familyname: 'Müller' }),
];

/**
 * The accounts keep the order of `people`, and the expected names without a keyword depend on it.
 */
const state = {
  session: { current: 'token' },
  data: {
    sessions: { token: { account: 'Me' } },
    accounts: Object.fromEntries(people.map((one) => [one._id, one])),
  },
} as unknown as RootState;

it.each([
  [undefined, ' ', 'Me Mate Ada Ben Cleo Dora'],
  ['', 'dora', 'Dora'],
  ['Hamburg', 'DORA@example', 'Dora'],
  ['Lviv', undefined, 'Me Mate Far'],
  ['Leipzig', 'left', ''],
  ['Köln', 'muller jur', 'Jürgen'],
  ['Köln', 'Müller, Jürgen', 'Jürgen'],
])('at site %p the keyword %p finds %p', (site, terms, names) => {
  const found = accountsBySearchTerm(state, site, terms).map(({ _id }) => _id);
  // A keyword also finds what is only like it, further down.
  expect(terms?.trim() ? found.slice(0, 1).join() : found.join(' ')).toBe(names);
});
