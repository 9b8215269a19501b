import type { ListAnswer } from 'app/state/network/types';
import type { Time } from 'app/utils/types';

interface Dated {
  createdAt?: Time;
}

/** Whether an answer holds all that there is. */
export const isWhole = ({ results, totalRecordsInData }: ListAnswer): boolean =>
  results.length === totalRecordsInData;

/**
 * Gives the function that tells whether a record, if it belonged to this list, would stand in this page. The
 * newest come first; the first page also takes everything newer, the last one everything older.
 */
export function reaches(
  { results, totalRecordsInData: total = Infinity }: ListAnswer<Dated>,
  from: number,
): (record: Dated) => boolean {
  const isFirst = from === 0;
  const isLast = from + results.length >= total;
  const newest = results[0]?.createdAt;
  const oldest = results.at(-1)?.createdAt;
  return ({ createdAt }) =>
    createdAt !== undefined &&
    (isFirst || (newest !== undefined && createdAt < newest)) &&
    (isLast || (oldest !== undefined && createdAt > oldest));
}
