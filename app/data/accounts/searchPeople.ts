import { searchIn } from 'app/utils/searchFuzzily';

import type { Account } from './types';

type Person = Pick<Account, 'displayname' | 'familyname' | 'email'>;

const joined = (...names: string[]) => names.filter(Boolean).join(' ');

/** The texts by which a person is found. The family name may come first. */
export const wordsFor = ({ displayname, familyname, email }: Person) => [
  joined(displayname, familyname),
  joined(familyname, displayname),
  displayname,
  familyname,
  email,
];

export const peopleSearch = searchIn(wordsFor);
