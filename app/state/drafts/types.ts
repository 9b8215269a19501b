import type { Id } from 'app/utils/types';

/** What somebody has begun, as plain data: it is saved on the device. */
export interface Draft<Value = unknown> {
  value: Value;
  /** The value from before the person began. */
  seen: Value;
}

export interface DraftPlace {
  writer: Id;
  /** The kind of draft, a blank, and the id of the record that the draft is about. */
  key: string;
}

/** By the writer's id, then by `DraftPlace['key']`. */
export type DraftsState = Record<Id, Record<string, Draft>>;
