import type { Id } from 'app/utils/types';
import type { Attribute } from 'app/data/attributes/types';
import type { Ref } from 'app/data/framework';

export interface SiteAttribute {
  // a tag
  _id: Id;
  name: string;
  type: 'area' | 'product' | 'other';
  parentAttribute?: Ref<Attribute> | Id; // an Attribute of the site's business unit
  site: Id;
  isDeleted: boolean;
  isEnabled: boolean;
}
