import type { Id } from 'app/utils/types';
import type { Account } from 'app/data/accounts/types';
import type { Ref } from 'app/data/framework';
import type { Organization } from 'app/data/organizations/types';
import type { Site } from 'app/data/sites/types';

export interface Team {
  id: Id;
  name: string;
  organization: Ref<Organization> | Id;
  site: Id | null; // null: offered at every site
  sites: Ref<Site>[];
  leaders: Ref<Account>[]; // the first is the leader shown; only that one may edit members
  members: Ref<Account>[]; // without the leaders
  isLeader: boolean; // the caller leads it
}
