import type { TeskType } from 'app/data/teskKinds';
import { askToDelete } from 'app/services/askFirst';
import { Reporter, TESK_DELETE } from 'app/utils/reporter';

/** Analytics gets to know how people decide, and of the item what `event` holds. */
export function askToDeleteTesk(teskType: TeskType, event: object, onDelete: () => void): void {
  const report = (process: 'start' | 'confirm' | 'cancel') =>
    Reporter.track(TESK_DELETE, { process, status: 'success', teskType, ...event });
  void report('start');
  askToDelete(
    teskType,
    () => {
      void report('confirm');
      onDelete();
    },
    () => void report('cancel'),
  );
}
