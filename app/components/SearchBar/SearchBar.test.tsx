import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { inEnglish } from '../../../tests/support/inEnglish';
import { SearchBar } from './SearchBar';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Search'), text);
const bar = (report: (term: string) => void, searchTerm?: string) =>
  inEnglish(<SearchBar searchTerm={searchTerm} onChangeSearchTerm={report} />);

it('reports once, 500 ms after the last key', () => {
  const report = jest.fn();
  render(bar(report));
  for (const text of ['a', 'ab', 'abc']) {
    type(text);
    wait(499);
  }
  expect(report).not.toHaveBeenCalled();
  wait(1);
  expect(report.mock.calls).toEqual([['abc']]);
});

it('reports to the owner’s newest function without waiting anew', () => {
  const [early, late] = [jest.fn(), jest.fn()];
  render(bar(early));
  type('abc');
  wait(400);
  screen.rerender(bar(late));
  wait(100);
  expect(early).not.toHaveBeenCalled();
  expect(late.mock.calls).toEqual([['abc']]);
});

it('clears at once and forgets what was typed before', () => {
  const report = jest.fn();
  render(bar(report, 'ab'));
  type('abc');
  fireEvent.press(screen.getByLabelText('Clear search'));
  expect(screen.getByLabelText('Search').props.value).toBe('');
  expect(report).not.toHaveBeenCalled();
  wait(0);
  wait(1000);
  expect(report.mock.calls).toEqual([['']]);
});

it('shows the clear button only for a term that its owner holds', () => {
  render(bar(jest.fn()));
  type('abc');
  expect(screen.queryByLabelText('Clear search')).toBeNull();
});

it('reports nothing once it is gone', () => {
  const report = jest.fn();
  render(bar(report));
  type('abc');
  screen.unmount();
  wait(1000);
  expect(report).not.toHaveBeenCalled();
});
