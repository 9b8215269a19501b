import { fireEvent, render, screen } from '@testing-library/react-native';
import { Switch } from 'react-native';

import { StageItemList } from './StageItemList';

const radioGroup = [
  { key: 'yes', title: 'Yes' },
  { key: 'no', title: 'No' },
];

it('takes only the answers of a question as answers', () => {
  const onPress = jest.fn();
  const question = { key: '1', title: 'Did it work?', radioGroup, checkValue: 'yes', onPress };
  render(<StageItemList items={[question]} />);
  fireEvent.press(screen.getByText('Did it work?'));
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('No'));
  expect(onPress.mock.calls).toEqual([['no']]);

  screen.rerender(<StageItemList items={[{ ...question, disabled: true }]} />);
  fireEvent.press(screen.getByText('No'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('opens a row where it is pressed, unless it is disabled', () => {
  const onPress = jest.fn();
  const row = { key: '1', title: 'Cause', text: 'Worn belt', onPress };
  render(<StageItemList items={[row]} />);
  fireEvent.press(screen.getByText('Worn belt'));
  screen.rerender(<StageItemList items={[{ ...row, disabled: true }]} />);
  fireEvent.press(screen.getByText('Worn belt'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

it.each([{ disabled: true, onPress: jest.fn() }, {}])(
  'leaves the control in a row that opens nothing alone: %j',
  (row) => {
    const control = <Switch accessibilityLabel="Highlight" />;
    render(
      <StageItemList items={[{ key: '1', title: 'Highlight', titleLeft: control, ...row }]} />,
    );
    expect(screen.getByRole('switch', { name: 'Highlight' })).toBeEnabled();
  },
);
