import type { Id } from 'app/utils/types';

export interface Attribute {
  _id: Id;
  name: string;
} // area, product or other of a business unit
