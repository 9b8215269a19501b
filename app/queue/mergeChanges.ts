import type { TaskData } from './types';

/**
 * Two edits of one item as a single one: records join key by key at every depth, while a list, a
 * null or any other later value takes the place of the earlier one.
 */
export function mergeChanges(earlier: TaskData, later: TaskData): TaskData {
  const merged = { ...earlier };
  for (const [key, value] of Object.entries(later)) {
    const before = merged[key];
    if (value !== undefined) {
      merged[key] = isRecord(before) && isRecord(value) ? mergeChanges(before, value) : value;
    }
  }
  return merged;
}

function isRecord(value: unknown): value is TaskData {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
