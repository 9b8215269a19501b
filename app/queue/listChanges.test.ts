import { applyListChange, findListChange, joinListChanges } from './listChanges';

const change = (seen: string, left: string) => findListChange([...seen], [...left]);
const apply = (list: string, ...changes: ReturnType<typeof change>[]) =>
  applyListChange([...list], changes.reduce(joinListChanges)).join('');

test.each([
  ['a colleague’s addition stays', 'abc', [change('ab', 'abx')], 'abxc'],
  ['a colleague’s removal stays', 'b', [change('ab', 'abx')], 'bx'],
  ['only what she took away goes', 'abc', [change('ab', 'b')], 'bc'],
  ['a photo that takes the place of another keeps it', 'ab', [change('ab', 'xb')], 'xb'],
  ['added and taken away again', 'ab', [change('ab', 'abx'), change('abx', 'ab')], 'ab'],
  [
    'and so when the first is there already',
    'abx',
    [change('ab', 'abx'), change('abx', 'ab')],
    'ab',
  ],
  ['taken away and added again', 'ab', [change('ab', 'b'), change('b', 'ba')], 'ba'],
  [
    'what came between two edits can be removed',
    'abc',
    [change('ab', 'abx'), change('abxc', 'abx')],
    'abx',
  ],
])('%s', (_, list, changes, expected) => {
  expect(apply(list, ...changes)).toBe(expected);
});

test('without the list that was seen nothing counts as removed', () => {
  expect(applyListChange(['a', 'b'], findListChange(undefined, ['b', 'x']))).toEqual([
    'b',
    'x',
    'a',
  ]);
});
