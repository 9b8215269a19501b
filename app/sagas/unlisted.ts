import type { ListAnswer } from 'app/state/network/types';
import type { ListQuery } from 'app/utils/queryParams';
import type { Id } from 'app/utils/types';

/**
 * What a list shows although the answer, which holds all that there is, lacks it. Colleagues have
 * finished, taken over or deleted it, and no list will say so: it is to be asked for by itself.
 */
export function unlisted(
  { results, totalRecordsInData }: ListAnswer<{ id: Id }>,
  { sort }: ListQuery,
  shown: Id[],
): Id[] {
  const isWhole = !sort?.skip && results.length === totalRecordsInData;
  const listed = new Set(results.map(({ id }) => id));
  return isWhole ? shown.filter((id) => !listed.has(id)) : [];
}
