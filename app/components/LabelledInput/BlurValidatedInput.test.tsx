import { fireEvent, render, screen } from '@testing-library/react-native';

import { BlurValidatedInput } from './BlurValidatedInput';

const field = (error: string, onBlur?: () => void) => (
  <BlurValidatedInput label="Email" value="x" error={error} onBlur={onBlur} />
);
const shown = (text: string) => screen.queryByText(text) !== null;

it('says what is wrong from the first blur on, also while the user types again', () => {
  const onBlur = jest.fn();
  render(field('Required', onBlur));
  expect(shown('Required')).toBe(false);

  fireEvent(screen.getByLabelText('Email'), 'blur');
  expect(onBlur.mock.calls).toEqual([[]]);
  expect(shown('Required')).toBe(true);

  screen.rerender(field(''));
  expect(shown('Required')).toBe(false);
  screen.rerender(field('Invalid'));
  expect(shown('Invalid')).toBe(true);
});
