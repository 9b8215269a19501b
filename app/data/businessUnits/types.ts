import type { Id } from 'app/utils/types';
import type { Attribute } from 'app/data/attributes/types';
import type { Country } from 'app/data/countries/types';

export interface BusinessUnit {
  _id: Id;
  name: string;
  domains: string[];
  isDeleted: boolean;
  isEnabled: boolean;
  attributes?: Attribute[]; // its areas, products and others
  countries?: Country[]; // lists: only from the tree
}
