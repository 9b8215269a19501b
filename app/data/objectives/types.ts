import type { Id, Time } from 'app/utils/types';

export interface Objective {
  _id: Id;
  name: string;
  createdAt: Time;
  updatedAt: Time;
}
