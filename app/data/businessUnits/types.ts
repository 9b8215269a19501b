import type { Id } from 'app/utils/types';

export interface BusinessUnit {
  _id: Id;
  name: string;
  domains: string[];
  isDeleted: boolean;
  isEnabled: boolean;
}
