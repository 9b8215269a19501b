/*
 * Pins how a nested list query becomes flat request parameters, in the current form and in the
 * older one. Both get the same query and are held against the same flat result; separate cases
 * show where they part, as with skip and attributes.
 */
import { parseParams, serializeQueryParams } from './queryParams';

const query = {
  filters: { types: ['improvementIdea', 'quickAction'], site: 's1', owner: undefined, limit: 3 },
  sort: { by: 'createdAt', order: 'desc', limit: 20, from: 0 },
};
const flat = {
  'filters[types]': ['improvementIdea', 'quickAction'],
  'filters[site]': 's1',
  'filters[limit]': 3,
  'sort[by]': 'createdAt',
  'sort[order]': 'desc',
  limit: 20,
  from: 0,
};

// A text of blanks is truthy, so it is sent and trimmed to "", while an empty text is falsy and
// leaves no key at all.
test.each([
  ['an absent query', undefined, {}],
  ['groups', query, flat],
  ['a search text', { terms: ' Red LAMP ', ...query }, { terms: 'red lamp', ...flat }],
  ['a Turkish search text', { terms: 'İş Güvenliği' }, { terms: 'iş güvenliği' }],
  ['a search text of blanks', { terms: '  ' }, { terms: '' }],
  ['an empty search text', { terms: '' }, {}],
  [
    'values that only look absent',
    { filters: { a: 0, b: false, c: null, d: '' } },
    { 'filters[a]': 0, 'filters[b]': false, 'filters[c]': null, 'filters[d]': '' },
  ],
  ['skip', { sort: { skip: 40 } }, { skip: 40 }],
  [
    'relations',
    { relations: ['site', 'team'] },
    { 'relations[0]': 'site', 'relations[1]': 'team' },
  ],
])('serializeQueryParams: %s', (_, given, expected) => {
  const result = serializeQueryParams(given);
  expect(result).toEqual(expected);
  // toEqual overlooks undefined fields and the order of keys. This line notices an `owner` that is
  // passed on as undefined, or `terms` that no longer come first.
  expect(Object.keys(result)).toEqual(Object.keys(expected));
});

test('parseParams marks lists and leaves skip in its group', () => {
  expect(parseParams(query)).toEqual(flat);
  expect(parseParams({ filters: { attributes: ['a'] }, sort: { skip: 40 } })).toEqual({
    'filters[attributes][]': ['a'],
    'sort[skip]': 40,
  });
});
