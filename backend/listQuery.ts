// The query language of all list endpoints, and the answer that they share.
import type { Context } from 'hono';
import { refuse } from './errors';

/**
 * The values of one filter are alternatives, while different filters must all hold. `skip` is
 * already worked out from whichever way of paging the caller used.
 */
export interface ListQuery {
  filters: Record<string, string[]>;
  terms: string;
  by: string;
  order: 'asc' | 'desc';
  limit: number;
  skip: number;
}

export interface ListAnswer<T> {
  results: T[];
  totalResults: number;
  totalRecordsInData: number;
}

type Value = string | number | boolean | null | undefined;

/** How a kind of record can be filtered, sorted and searched. */
export interface ListRules<Kept> {
  /**
   * A field that gives a list matches if one of its values does; sorting uses its first value.
   */
  fields: Record<string, (record: Kept) => Value | Value[]>;
  text?: (record: Kept) => (string | null | undefined)[];
}

/** All values of a key, in each of its spellings: `key`, `key[]` and `key[0]`. */
export function listParameter(c: Context, name: string): string[] {
  // Only one index at the end is cut off, so `sites[0]` and `sites[]` both become `sites`.
  return [...new URL(c.req.url).searchParams]
    .filter(([key]) => key.replace(/\[\d*\]$/, '') === name)
    .map(([, value]) => value);
}

export function readListQuery(c: Context): ListQuery {
  const filters: ListQuery['filters'] = {};
  const others: Record<string, string> = {};
  for (const [key, value] of new URL(c.req.url).searchParams) {
    const field = /^filters\[([^\]]+)\](\[\d*\])?$/.exec(key)?.[1];
    // Repeated filters are collected, but of other parameters the last one wins. `sort[skip]`
    // loses its wrapping and is then the same as a plain `skip`.
    if (field) (filters[field] ??= []).push(value);
    else others[key.replace(/^sort\[(\w+)\]$/, '$1')] = value;
  }
  const limit = wholeNumber(others, 'limit') ?? 20;
  const page = wholeNumber(others, 'page') ?? 1;
  // `from` goes before `skip`, and `skip` before `page`. Page 3 with a limit of 20 skips 40; page
  // 0 is treated like page 1.
  return {
    filters,
    terms: (others.terms ?? '').trim().toLowerCase(),
    by: others.by || 'createdAt',
    order: others.order === 'asc' ? 'asc' : 'desc',
    limit,
    skip:
      wholeNumber(others, 'from') ?? wholeNumber(others, 'skip') ?? Math.max(page - 1, 0) * limit,
  };
}

function wholeNumber(query: Record<string, string>, key: string): number | undefined {
  const value = query[key];
  if (value === undefined) return undefined;
  // An empty value, a sign or more than nine digits is refused as well. Zero is accepted, so a
  // limit of 0 gives no results but still the total.
  if (!/^\d{1,9}$/.test(value)) refuse(400, `${key}: Expected a whole number, got "${value}"`);
  return Number(value);
}

export function answerList<Kept, Sent>(
  query: ListQuery,
  records: Kept[],
  rules: ListRules<Kept>,
  embed: (record: Kept) => Sent,
): ListAnswer<Sent> {
  const matches = sort(
    records.filter(
      (record) => passesFilters(record, query, rules) && isFound(record, query, rules),
    ),
    query,
    rules,
  );
  // `embed` runs last, and only for the records of the page. A skip past the end gives an empty
  // page with the full total.
  const results = matches.slice(query.skip, query.skip + query.limit).map(embed);
  return { results, totalResults: results.length, totalRecordsInData: matches.length };
}

function passesFilters<Kept>(record: Kept, { filters }: ListQuery, { fields }: ListRules<Kept>) {
  return Object.entries(filters).every(([name, wanted]) => {
    // A filter without a rule lets the record pass. `hasOwn` keeps names such as `constructor`
    // from reaching inherited members.
    if (!Object.hasOwn(fields, name)) return true;
    // Single values and lists are brought to one form, without the missing ones. An empty list
    // therefore also matches `null`.
    const values = [fields[name]?.(record)].flat().filter((value) => value != null);
    return wanted.some((value) =>
      value === 'null' ? values.length === 0 : values.some((own) => String(own) === value),
    );
  });
}

function isFound<Kept>(record: Kept, { terms }: ListQuery, { text }: ListRules<Kept>) {
  // The terms are searched as one phrase, not word by word. Since the texts are joined with
  // spaces, a phrase can run from one text into the next.
  return !terms || !text || text(record).filter(Boolean).join(' ').toLowerCase().includes(terms);
}

/** Records of equal rank come latest first, those without a value last. */
function sort<Kept>(records: Kept[], { by, order }: ListQuery, { fields }: ListRules<Kept>) {
  const sortBy = (sorted: Kept[], field: string, direction: number) => {
    if (!Object.hasOwn(fields, field)) return sorted;
    return sorted
      .map((record) => ({ record, value: [fields[field]?.(record)].flat()[0] }))
      .sort(({ value: a }, { value: b }) => {
        // `direction` is left out here, so missing values stay last in both orders.
        if (a == null || b == null) return Number(a == null) - Number(b == null);
        return a < b ? -direction : a > b ? direction : 0;
      })
      .map(({ record }) => record);
  };
  // Reversing first puts later records ahead where `createdAt` is equal. The second sort is stable
  // and keeps this order among equal ranks.
  const latestFirst = sortBy([...records].reverse(), 'createdAt', -1);
  return sortBy(latestFirst, by, order === 'asc' ? 1 : -1);
}
