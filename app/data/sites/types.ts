import type { Id } from 'app/utils/types';
import type { Objective } from 'app/data/objectives/types';
import type { SiteAttribute } from 'app/data/siteAttributes/types';

export interface Site {
  _id: Id;
  name: string;
  currency: string;
  language: string;
  timezone: string;
  objectives: Objective[];
  isDeleted: boolean;
  isEnabled: boolean;
  siteAttributes?: SiteAttribute[]; // only from the tree
}
