import type { Id } from 'app/utils/types';
import type { Ref } from 'app/data/framework';
import type { Site } from 'app/data/sites/types';

export interface Country {
  _id: Id;
  code: string;
  name: string;
  sites?: Ref<Site>[]; // only from the tree
}
