import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';

import { cacheFolder, documentsFolder, readText, writeText } from './files';
import { transformImage } from './imageManipulation';
import { openPhotoEditor, PhotoEditorError, PhotoEditorHost } from './photoEditor';

jest.mock('./imageManipulation', () => ({
  transformImage: jest.fn(async () => ({ path: '/edited.jpg', width: 1, height: 1 })),
}));
jest.mock('react-native-photoeditorsdk', () => ({ PESDK: {} }));

const photo = `${documentsFolder}photo.jpg`;
const labels = {
  cancel: 'Cancel',
  done: 'Done',
  freeShape: 'Free',
  mirror: 'Mirror',
  reset: 'Reset',
  turn: 'Turn',
};

beforeEach(async () => {
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation(((_uri: string, done: (width: number, height: number) => void) =>
      done(400, 300)) as typeof Image.getSize);
  await writeText(photo, 'picture');
  render(<PhotoEditorHost labels={labels} />);
});

async function open() {
  let result!: Promise<unknown>;
  await act(async () => {
    result = openPhotoEditor(photo);
  });
  return { result };
}

it('saves what the user sees: turned, mirrored and cropped', async () => {
  const { result } = await open();
  fireEvent.press(await screen.findByLabelText('Turn'));
  fireEvent.press(screen.getByLabelText('Mirror'));
  fireEvent.press(screen.getByText('1:1'));
  await act(async () => fireEvent.press(screen.getByLabelText('Done')));
  expect(await result).toEqual({ image: '/edited.jpg' });
  expect(transformImage).toHaveBeenCalledWith(
    photo,
    [
      { rotate: 270 },
      { flip: 'horizontal' },
      { crop: { originX: 0, originY: 50, width: 300, height: 300 } },
    ],
    expect.any(Number),
  );
  expect(screen.queryByLabelText('Done')).toBeNull();
});

it('hands back a file of its own when nothing was changed, for callers delete theirs', async () => {
  const { result } = await open();
  await act(async () => fireEvent.press(await screen.findByLabelText('Done')));
  const { image } = (await result) as { image: string };
  expect(image.startsWith(cacheFolder)).toBe(true);
  expect(await readText(image)).toBe('picture');
});

it('gives nothing when the user leaves', async () => {
  const { result } = await open();
  fireEvent.press(await screen.findByLabelText('Cancel'));
  expect(await result).toBeNull();
});

it('fails when the photo can’t be read or written', async () => {
  jest.mocked(transformImage).mockRejectedValueOnce(new Error('disk full'));
  const { result } = await open();
  const failure = expect(result).rejects.toThrow(PhotoEditorError);
  fireEvent.press(await screen.findByLabelText('Mirror'));
  await act(async () => fireEvent.press(screen.getByLabelText('Done')));
  await failure;
  expect(screen.queryByLabelText('Done')).toBeNull();
});
