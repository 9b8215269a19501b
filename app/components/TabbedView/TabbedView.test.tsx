import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { TabbedView } from './TabbedView';

jest.unmock('react-native/Libraries/Components/ScrollView/ScrollView');

const routes = ['Before', 'After', 'Review'].map((title) => ({ key: title, title }));

const tabs = (index: number, props: Partial<React.ComponentProps<typeof TabbedView>> = {}) => (
  <TabbedView
    navigationState={{ index, routes }}
    onIndexChange={jest.fn()}
    renderScene={({ route }) => <Text>{`${route.key} page`}</Text>}
    {...props}
  />
);
const selected = () => screen.getByRole('tab', { selected: true });
const pages = () =>
  screen
    .queryAllByText(/page$/, { includeHiddenElements: true })
    .map((page) => page.props.children);

/** Lets the app do what can wait. */
const rest = () => act(() => void jest.advanceTimersByTime(10));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('leaves the selection to its owner', () => {
  const onIndexChange = jest.fn();
  render(tabs(0, { onIndexChange }));
  fireEvent.press(screen.getByRole('tab', { name: 'Review' }));
  expect(onIndexChange.mock.calls).toEqual([[2]]);
  expect(selected()).toHaveTextContent('Before');
  screen.rerender(tabs(2));
  expect(selected()).toHaveTextContent('Review');
  expect(screen.getByText('Review page')).toBeVisible();
  expect(screen.queryByText('Before page')).toBeNull();
});

it('builds the pages beside the first right after it, or each one at its first visit, and keeps them', () => {
  render(tabs(0));
  expect(pages()).toEqual(['Before page']);
  screen.rerender(tabs(2));
  expect(pages()).toEqual(['Before page', 'Review page']);
  rest();
  expect(pages()).toHaveLength(3);
  screen.unmount();
  render(tabs(0, { lazy: true }));
  rest();
  expect(pages()).toEqual(['Before page']);
  screen.rerender(tabs(2, { lazy: true }));
  expect(pages()).toEqual(['Before page', 'Review page']);
});

it('is as high as the selected page where the screen scrolls', () => {
  const scrolling = (index: number) => <ScrollView>{tabs(index)}</ScrollView>;
  render(scrolling(0));
  rest();
  const pager = () => screen.UNSAFE_getByType('RNCViewPager' as never);
  for (const [i, page] of screen.getAllByText(/page$/, { includeHiddenElements: true }).entries()) {
    fireEvent(page, 'layout', { nativeEvent: { layout: { height: 100 + i } } });
  }
  for (const index of [0, 2]) {
    screen.rerender(scrolling(index));
    expect(StyleSheet.flatten(pager().props.style)).toMatchObject({ height: 100 + index });
  }
});
