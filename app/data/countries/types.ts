import type { Id } from 'app/utils/types';

export interface Country {
  _id: Id;
  code: string;
  name: string;
}
