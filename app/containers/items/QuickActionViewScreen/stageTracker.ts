import { trackQuickActionUpdate, type TrackingData } from 'app/services/trackTeskUpdate';
import type { Id } from 'app/utils/types';

type Value = string | readonly unknown[] | null | undefined;

/**
 * Reports the changes of a tab, one operation for each of its fields. A report says what was empty
 * before: `fields` holds, beside the name of the change, the value that its editor opened with.
 */
export function stageTracker<Operation extends string>(
  teskId: Id,
  trackingData: TrackingData,
  fields: Record<Operation, [change: string, value: Value]>,
): Record<Operation, () => void> {
  const entries = Object.entries<[string, Value]>(fields);
  const isNewCycleStep = entries.every(([, [, value]]) => !value?.length);
  const operations = entries.map(([operation, [change, value]]) => [
    operation,
    () =>
      trackQuickActionUpdate(teskId, trackingData, {
        change,
        isFirstInput: !value?.length,
        isNewCycleStep,
      }),
  ]);
  return Object.fromEntries(operations);
}
