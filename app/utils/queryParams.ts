/** What a list screen wants from a list endpoint; a list in place of a group numbers its entries. */
export interface ListQuery {
  terms?: string;
  filters?: Record<string, unknown>;
  sort?: {
    by?: string;
    order?: string;
    limit?: number;
    from?: number;
    skip?: number;
  };
  relations?: string[];
}

type ListParams = Record<string, unknown>;

/** A Turkish "İ" in small letters is an "i" and a loose dot. The dot goes, as no searched text has it. */
const searched = (terms: string) => terms.trim().toLowerCase().replaceAll('i\u0307', 'i');

/** { filters: { site: 'a' }, sort: { limit: 20 } } becomes { 'filters[site]': 'a', limit: 20 }. */
export function serializeQueryParams({ terms, ...groups }: ListQuery = {}): ListParams {
  return {
    ...(terms && { terms: searched(terms) }),
    ...flatten(groups, (group, key) =>
      group === 'sort' && ['limit', 'from', 'skip'].includes(key) ? key : `${group}[${key}]`,
    ),
  };
}

/** The older form: `skip` stays in its group, attributes and collaborators are marked as lists. */
export function parseParams(query: Omit<ListQuery, 'terms'>): ListParams {
  return flatten(query, (group, key) => {
    if (group === 'sort' && ['limit', 'from'].includes(key)) return key;
    return `${group}[${key}]${['attributes', 'collaborators'].includes(key) ? '[]' : ''}`;
  });
}

/** Only absent values are left out: 0, false, null and "" mean something to the back end. */
function flatten(query: object, nameOf: (group: string, key: string) => string): ListParams {
  const entries = Object.entries(query).flatMap(([group, values]) =>
    Object.entries(values ?? {})
      .filter(([, value]) => value !== undefined)
      .map(([key, value]) => [nameOf(group, key), value]),
  );
  return Object.fromEntries(entries);
}
