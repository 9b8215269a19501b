/*
 * Checks how far `rightPressDisabled` reaches and when the title bears the heading role. The
 * headers are rendered in English, because an icon is found by its translated label.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { inEnglish } from '../../../tests/support/inEnglish';
import { Header } from './Header';

it('disables the text action only', () => {
  const onRightPress = jest.fn();
  render(
    inEnglish(
      <Header
        rightPressDisabled
        mainActionText="Save"
        rightIconName="tune"
        onRightPress={onRightPress}
      />,
    ),
  );
  // Both controls share one handler and one testID, so text and label tell them apart.
  fireEvent.press(screen.getByText('Save'));
  expect(onRightPress).not.toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText('Filters'));
  expect(onRightPress).toHaveBeenCalledTimes(1);
});

it('is a heading to screen readers when it has a title', () => {
  render(inEnglish(<Header title="Notes" />));
  expect(screen.getByRole('header')).toHaveTextContent('Notes');
  screen.rerender(inEnglish(<Header />));
  expect(screen.queryByRole('header')).toBeNull();
});
