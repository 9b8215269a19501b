import { fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';

import { AlertModal } from './AlertModal';

test('only its buttons answer, and a disabled one does not', () => {
  const [onCancel, onConfirm] = [jest.fn(), jest.fn()];
  render(
    <AlertModal
      visible
      title="Delete?"
      buttons={[
        { text: 'Cancel', isCancel: true, onPress: onCancel },
        { text: 'Delete', disabled: true, onPress: onConfirm },
      ]}
    />,
  );
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  fireEvent.press(screen.getByText('Delete'));
  expect(onCancel).not.toHaveBeenCalled();
  expect(onConfirm).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Cancel'));
  expect(onCancel).toHaveBeenCalledTimes(1);
});

it.each([
  ['a text', 'Are you sure?'],
  [
    'the runs of a paragraph',
    <>
      Are you <Text>sure?</Text>
    </>,
  ],
  ['a view', <Text key="view">Are you sure?</Text>],
])('shows a message that is %s', (_, message) => {
  render(<AlertModal visible title="Delete" message={message} />, {
    unstable_validateStringsRenderedWithinText: true,
  });
  expect(screen.getByText('Are you sure?')).toBeVisible();
});
