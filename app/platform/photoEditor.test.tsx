import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { PESDK } from 'react-native-photoeditorsdk';

import { cacheFolder, documentsFolder, fileExists, readText, writeText } from './files';
import { transformImage } from './imageManipulation';
import { openPhotoEditor, PhotoEditorError, PhotoEditorHost } from './photoEditor';
import { serviceKeys } from './serviceKeys';

jest.mock('./imageManipulation', () => ({ transformImage: jest.fn() }));
jest.mock('react-native-photoeditorsdk', () => ({
  PESDK: { unlockWithLicense: jest.fn(), openEditor: jest.fn() },
}));

const photo = `${documentsFolder}photo.jpg`;
const draft = `${cacheFolder}draft.jpg`;
const labels = {
  cancel: 'Cancel',
  done: 'Done',
  freeShape: 'Free',
  mirror: 'Mirror',
  reset: 'Reset',
  turn: 'Turn',
  draw: 'Draw',
  undo: 'Undo',
  red: 'Red',
  yellow: 'Yellow',
  blue: 'Blue',
  white: 'White',
  black: 'Black',
};

beforeEach(async () => {
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation(((_uri: string, done: (width: number, height: number) => void) =>
      done(400, 300)) as typeof Image.getSize);
  await writeText(photo, 'picture');
  jest.mocked(transformImage).mockImplementation(async () => {
    await writeText(draft, 'edited');
    return { path: draft, width: 1, height: 1 };
  });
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
  const { image } = (await result) as { image: string };
  expect([await readText(image), await fileExists(draft)]).toEqual(['edited', false]);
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

it('hands back a lasting file of its own when nothing was changed, for callers delete theirs', async () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 9, 30, 59, 7), doNotFake: ['setImmediate'] });
  const images: string[] = []; // both of the same moment
  while (images.length < 2) {
    const { result } = await open();
    await act(async () => fireEvent.press(await screen.findByLabelText('Done')));
    const { image } = (await result) as { image: string };
    expect(image.startsWith(`${documentsFolder}050324_0930007_`)).toBe(true);
    expect(await readText(image)).toBe('picture');
    images.push(image);
  }
  expect(images[0]).not.toBe(images[1]);
  jest.useRealTimers();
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

it('keeps what the licensed editor leaves in a folder that the system empties', async () => {
  jest.replaceProperty(serviceKeys, 'photoEditorLicence', '{"owner":"Ann"}');
  await writeText(draft, 'edited');
  jest.mocked(PESDK.openEditor).mockResolvedValueOnce({ image: `file://${draft}` } as never);
  const { image } = (await openPhotoEditor(photo))!;
  expect(image.startsWith(documentsFolder)).toBe(true);
  expect(await readText(image)).toBe('edited');
  // The package itself makes a text of it.
  expect(PESDK.unlockWithLicense).toHaveBeenCalledWith({ owner: 'Ann' });
  jest.restoreAllMocks();
});
