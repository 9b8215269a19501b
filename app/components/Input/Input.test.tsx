import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { Input } from './Input';

const most = () => screen.getByTestId('input').props.maxLength;

it('takes as much as its limit says, and never less than it was given', () => {
  const holding = (value: string) => <Input testID="input" maxLength={3} value={value} />;
  render(holding('ab'));
  expect(most()).toBe(3);
  screen.rerender(holding('abcde'));
  expect(most()).toBe(5);
  screen.rerender(holding('')); // to write it anew
  expect(most()).toBe(5);
});

it('takes any length without a limit', () => {
  render(<Input testID="input" maxLength={null} value="abc" />);
  expect(most()).toBeUndefined();
});

it('keeps its limit while a longer word is composed', () => {
  function Title() {
    const [value, setValue] = useState('ab');
    return <Input testID="input" maxLength={3} value={value} onChangeText={setValue} />;
  }
  render(<Title />);
  fireEvent.changeText(screen.getByTestId('input'), 'abcde');
  expect(most()).toBe(3);
});
