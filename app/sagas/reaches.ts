import type { ListAnswer } from 'app/state/network/types';
import type { Time } from 'app/utils/types';

interface Dated {
  createdAt?: Time;
}

/** Whether an answer holds all that there is. */
export const isWhole = ({ results, totalRecordsInData }: ListAnswer): boolean =>
  results.length === totalRecordsInData;

/**
 * Whether a record would stand in this page of a list, the newest first, if it belonged to the list:
 * it is neither newer than the page nor older, unless nothing comes before or after that.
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
