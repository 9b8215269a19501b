import type { Id } from 'app/utils/types';

/** What somebody has begun, as plain data: it is saved on the device. */
export interface Draft<Value = unknown> {
  value: Value;
  /** What stood there when they began. */
  seen: Value;
}

export interface DraftPlace {
  writer: Id;
  /** What is written, a blank, and the id of the record that it is about. */
  key: string;
}

/** By the writer, then by what it is. */
export type DraftsState = Record<Id, Record<string, Draft>>;
