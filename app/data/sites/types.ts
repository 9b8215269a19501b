import type { Id } from 'app/utils/types';
import type { Ref } from 'app/data/framework';
import type { Objective } from 'app/data/objectives/types';
import type { SiteAttribute } from 'app/data/siteAttributes/types';

export interface Site {
  _id: Id;
  name: string;
  currency: string;
  language: string;
  timezone: string;
  objectives: Ref<Objective>[];
  isDeleted: boolean;
  isEnabled: boolean;
  siteAttributes?: Ref<SiteAttribute>[]; // only from the tree
}
