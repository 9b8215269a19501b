import type { AccountRecord, Database } from './database';

/** Who asks, and through which address: both show in the answers. */
export interface View {
  db: Database;
  caller: AccountRecord;
  host: string; // "http://127.0.0.1:4100"
}
