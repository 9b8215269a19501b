import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { showAlert } from 'app/platform/alert';
import { fileExists, writeText } from 'app/platform/files';
import { pickImage, type PickedImage } from 'app/platform/imageLibrary';
import { openPhotoEditor } from 'app/platform/photoEditor';
import { answerAlert } from '../../../tests/support/app';
import { openAlone } from '../../../tests/support/openAlone';

import { withImagePicking } from './withImagePicking';

jest.mock('app/platform/alert');
jest.mock('app/platform/imageLibrary');
jest.mock('app/platform/photoEditor');

const Screen = withImagePicking(({ imagePath, isLoadingImage, ...actions }) => (
  <>
    <Text testID="photo">{isLoadingImage ? 'loading' : imagePath}</Text>
    <Text onPress={actions.pickImageFromGallery}>Pick</Text>
    <Text onPress={actions.removeImage}>Remove</Text>
  </>
));
const photo = () => screen.getByTestId('photo').props.children;

/** Picks this from the library; the editor then saves `result`, or is left without one. */
async function pick(asset: PickedImage, result: string | null = null) {
  jest.mocked(pickImage).mockResolvedValue({ didCancel: false, assets: [asset] });
  jest.mocked(openPhotoEditor).mockResolvedValue(result === null ? null : { image: result });
  fireEvent.press(screen.getByText('Pick'));
  expect(photo()).toBe('loading');
  await act(async () => jest.advanceTimersByTimeAsync(10));
}

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'debug').mockImplementation();
  jest.mocked(showAlert).mockClear();
  for (const path of ['gallery/a.jpg', 'edited.jpg']) await writeText(path, 'a picture');
});

it('hands over what the editor has saved, and keeps no copy of its own', async () => {
  openAlone(Screen);
  await pick({ path: 'gallery/a.jpg' }, 'edited.jpg');
  const [copy] = jest.mocked(openPhotoEditor).mock.lastCall!;
  expect([photo(), await fileExists(copy), await fileExists('gallery/a.jpg')]).toEqual([
    'edited.jpg',
    false,
    true,
  ]);
  await pick({ path: 'gallery/a.jpg' });
  expect(photo()).toBe('edited.jpg');
  fireEvent.press(screen.getByText('Remove'));
  answerAlert('Delete');
  await act(async () => jest.advanceTimersByTimeAsync(10));
  expect([photo(), await fileExists('edited.jpg')]).toEqual([null, false]);
});

it.each([
  ['could not be read', { errorMessage: 'No access' }, 'Message: No access'],
  ['is gone before it is copied', { path: 'gallery/gone.jpg' }, 'Please try again.'],
])('says why when the photo %s, and waits no longer', async (_, asset, text) => {
  openAlone(Screen);
  await pick(asset);
  expect(photo()).toBeNull();
  expect(jest.mocked(showAlert).mock.calls.map(([, message]) => message)).toEqual([text]);
});
