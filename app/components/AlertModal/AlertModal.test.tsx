import { fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';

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
