import { getUserFullName } from 'app/utils/getUserFullName';
import { searchFuzzily } from 'app/utils/searchFuzzily';

import type { Account } from './types';

type Person = Pick<Account, 'displayname' | 'familyname' | 'email'>;

/** Those whose name or address is like the term, the best match first. */
export const searchPeople = <One extends Person>(people: One[], term: string): One[] =>
  searchFuzzily(people, term, (person) => [
    getUserFullName(person),
    person.displayname,
    person.familyname,
    person.email,
  ]);
