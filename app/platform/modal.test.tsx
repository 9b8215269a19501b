import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';

import { Modal } from './modal';

jest.unmock('./modal');

const open = (...texts: string[]) => (
  <View>
    {texts.map((text) => (
      <Modal key={text}>
        <Text>{text}</Text>
      </Modal>
    ))}
  </View>
);

const shown = () => screen.queryAllByText(/./).map((text) => text.props.children);
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => pass(700)); // the last one leaves

it('an iPhone shows one after the other, each once the last has left the screen', () => {
  render(open('first', 'second', 'third'));
  fireEvent(screen.getByText('first'), 'show');
  pass(10_000);
  expect(shown()).toEqual(['first']);

  screen.rerender(open('second', 'third'));
  expect(shown()).toEqual([]);
  pass(700);
  expect(shown()).toEqual(['second']);

  // Who waits no longer keeps nobody else waiting.
  screen.rerender(open('second'));
  screen.rerender(open('fourth'));
  pass(700);
  expect(shown()).toEqual(['fourth']);
});

it('one that belongs to a covered screen holds up no other', () => {
  render(open('covered', 'on top'));
  expect(shown()).toEqual(['covered']);
  pass(1500);
  expect(shown()).toContain('on top');
});

it('one that shows late, as when its screen is uncovered, holds up those that open then', () => {
  render(open('late'));
  pass(1500);
  fireEvent(screen.getByText('late'), 'show');
  screen.rerender(open('late', 'next'));
  pass(10_000);
  expect(shown()).toEqual(['late']);
  screen.rerender(open('next'));
  pass(700);
  expect(shown()).toEqual(['next']);
});
