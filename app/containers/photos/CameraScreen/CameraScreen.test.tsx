import { act, fireEvent, screen } from '@testing-library/react-native';
import type { CameraPreviewProps, CameraStatus } from 'app/platform/camera';
import { fileExists, writeText } from 'app/platform/files';
import { alerts } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';

const mockTakePicture = jest.fn();
let mockStatus: CameraStatus;
jest.mock('app/platform/camera', () => {
  const { useEffect, useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  return {
    CameraPreview({ ref, onStatusChange }: CameraPreviewProps) {
      const refreshAuthorization = async () => {};
      useImperativeHandle(ref, () => ({ takePicture: mockTakePicture, refreshAuthorization }));
      useEffect(() => onStatusChange?.(mockStatus), [onStatusChange]);
      return null;
    },
  };
});

const shoot = () => fireEvent.press(screen.getByTestId('camera__shutter'));
const goBack = () => fireEvent.press(screen.getByLabelText('Back'));

beforeEach(() => {
  mockTakePicture.mockReset().mockResolvedValue({ uri: 'photo.jpg' });
  mockStatus = 'ready';
});

it('closes only when whoever gets the photo is done with it', async () => {
  let finish = () => {};
  const onSuccess = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  const { shown, wait } = await openScreen('QuickActionCamera', { onSuccess });
  shoot();
  await wait();
  expect(onSuccess).toHaveBeenCalledWith('photo.jpg');
  expect(shown().routeName).toBe('QuickActionCamera');
  expect(screen.queryByTestId('camera__shutter')).toBeNull();
  await act(async () => finish());
  expect(shown().routeName).toBe('Main');
});

it('drops the photo of somebody who has left, and closes nothing else', async () => {
  let develop = (_: { uri: string }) => {};
  mockTakePicture.mockReturnValue(new Promise((resolve) => (develop = resolve)));
  const onSuccess = jest.fn();
  const { shown, wait } = await openScreen('QuickActionCamera', { onSuccess });
  shoot();
  goBack();
  const { NavigationService } = jest.requireActual('app/services/navigation/navigationService');
  act(() => NavigationService.navigate({ routeName: 'Help' }));
  await writeText('late.jpg', 'a photo');
  await act(async () => develop({ uri: 'late.jpg' }));
  await wait();
  expect([shown().routeName, onSuccess.mock.calls]).toEqual(['Help', []]);
  expect(await fileExists('late.jpg')).toBe(false);
});

it.each([
  ['the camera', () => mockTakePicture.mockRejectedValueOnce(new Error('Broken'))],
  ['the receiver', (receiver: jest.Mock) => receiver.mockRejectedValueOnce(new Error('Full'))],
])('lets one try again when %s fails', async (_, fail) => {
  const onSuccess = jest.fn();
  fail(onSuccess);
  const { shown, wait } = await openScreen('QuickActionCamera', { onSuccess });
  shoot();
  await wait();
  expect(alerts()).toEqual(['Error taking your photo: Please try again.']);
  shoot();
  await wait();
  expect(shown().routeName).toBe('Main');
});

it('can be left by somebody who does not let the app use the camera', async () => {
  mockStatus = 'refused';
  const { shown } = await openScreen('QuickActionCamera');
  screen.getByText('We need your permission to take and save photos');
  expect(screen.queryByTestId('camera__shutter')).toBeNull();
  goBack();
  expect(shown().routeName).toBe('Main');
});
