import type { Id } from 'app/utils/types';
import type { Attribute } from 'app/data/attributes/types';
import type { Country } from 'app/data/countries/types';
import type { Ref } from 'app/data/framework';

export interface BusinessUnit {
  _id: Id;
  name: string;
  domains: string[];
  isDeleted: boolean;
  isEnabled: boolean;
  attributes?: Ref<Attribute>[]; // its areas, products and others
  countries?: Ref<Country>[]; // lists: only from the tree
}
