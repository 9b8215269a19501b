import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { startTransition, Suspense, use, useState } from 'react';
import { Text } from 'react-native';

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

describe('while a shorter one is being drawn', () => {
  const letters = [...'abcdefghijklmnopqrst'];
  const never = new Promise<never>(() => {});

  function Unfinished({ isIt }: { isIt: boolean }) {
    if (isIt) use(never);
    return null;
  }

  let setRows: (rows: string[]) => void;

  function Letters() {
    const [rows, set] = useState(letters);
    setRows = (next) => startTransition(() => set(next));
    return (
      <Suspense>
        <List
          testID="letters"
          data={rows}
          keyExtractor={(row) => row}
          getItemType={(row) => row.toUpperCase()}
          renderItem={({ item }) => <Text>{item}</Text>}
          onViewableItemsChanged={() => {}}
        />
        <Unfinished isIt={rows !== letters} />
      </Suspense>
    );
  }

  const scrollTo = (y: number) =>
    act(async () =>
      fireEvent.scroll(screen.getByTestId('letters'), {
        nativeEvent: {
          contentOffset: { x: 0, y },
          contentSize: { width: 400, height: 4000 },
          layoutMeasurement: { width: 400, height: 800 },
        },
      }),
    );

  it.each([[[]], [['b']]])('its rows can be measured and scrolled: %j', async (next) => {
    render(<Letters />);
    await act(async () => setRows(next));
    const layout = { width: 400, height: 150 };
    await act(async () => fireEvent(screen.getByText('c'), 'layout', { nativeEvent: { layout } }));
    await scrollTo(1400);
    screen.getByText('h');
  });

  it.each([[[]], [['b']]])('and then given up, its rows go on: %j', async (next) => {
    render(<Letters />);
    await act(async () => setRows(next));
    await act(async () => setRows(letters));
    await scrollTo(1400);
    screen.getByText('h');
  });
});
