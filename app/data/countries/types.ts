import type { Id } from 'app/utils/types';
import type { Site } from 'app/data/sites/types';

export interface Country {
  _id: Id;
  code: string;
  name: string;
  sites?: Site[]; // only from the tree
}
