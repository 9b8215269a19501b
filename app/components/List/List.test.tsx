import { render } from '@testing-library/react-native';

import { List } from './List';

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
  jest.requireActual('../../../tests/support/listMeasures'),
);

it('tells of the rows in sight by their own places', () => {
  const seen = new Map<string, number | null>();
  render(
    <List
      data={['a', 'b', 'c']}
      renderItem={() => null}
      onViewableItemsChanged={({ viewableItems }) =>
        viewableItems.forEach(({ item, index }) => seen.set(item, index))
      }
    />,
  );
  expect([...seen]).toEqual([
    ['a', 0],
    ['b', 1],
    ['c', 2],
  ]);
});
