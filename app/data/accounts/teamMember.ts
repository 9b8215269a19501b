import { idOf, recordOf, type Related } from 'app/data/framework';
import { getUserFullName } from 'app/utils/getUserFullName';

import type { Account } from './types';

/**
 * What an item shows of somebody who works on it. Nobody is null or ""; somebody whose account isn't
 * stored here has no name.
 */
export const teamMember = (person: Related<Account> | null | undefined) =>
  person
    ? { id: idOf(person), name: getUserFullName(person), photo: recordOf(person)?.photo }
    : null;
