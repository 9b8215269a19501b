import type { Id } from 'app/utils/types';

export interface SiteAttribute {
  // a tag
  _id: Id;
  name: string;
  type: 'area' | 'product' | 'other';
  parentAttribute: Id; // an Attribute of the site's business unit
  site: Id;
  isDeleted: boolean;
  isEnabled: boolean;
}
