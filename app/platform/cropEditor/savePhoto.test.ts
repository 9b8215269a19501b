import { documentsFolder, fileExists, readText, writeText } from '../files';
import { transformImage } from '../imageManipulation';
import { UNEDITED } from './cropping';
import { savePhoto } from './savePhoto';

jest.mock('../imageManipulation', () => ({ transformImage: jest.fn() }));

const photo = `${documentsFolder}photo.jpg`;
/**
 * Twice the size that the page reports below, as if the device had needed a smaller canvas.
 */
const size = { width: 8000, height: 6000 };
const strokes = [{ colour: '#ffffff', path: 'M0 0L9 9' }];
const painted = { image: `data:image/jpeg;base64,${btoa('painted')}`, width: 4000, height: 3000 };

// Written anew before each test, so none depends on what another left behind.
beforeEach(() => writeText(photo, 'picture'));

it('writes what was drawn into a new photo', async () => {
  const ask = jest.fn(async () => JSON.stringify(painted));
  const edited = await savePhoto(photo, size, { edit: UNEDITED, strokes }, ask);
  expect([await readText(edited), await readText(photo)]).toEqual(['painted', 'picture']);
  // The script carries the photo's own bytes as base64, which shows that the page gets the
  // original to paint on.
  expect(ask).toHaveBeenCalledWith(expect.stringContaining(btoa('picture')));
});

it('crops the painted photo by its own size, which a device may have had to cut', async () => {
  let source = '';
  // Records which file was to be cropped, and names the same file as the result, so savePhoto
  // moves it away.
  jest.mocked(transformImage).mockImplementation(async (path) => {
    source = path;
    return { path, width: 2000, height: 3000 };
  });
  const edit = { ...UNEDITED, box: { x: 0.5, y: 0, width: 0.5, height: 1 } };
  await savePhoto(photo, size, { edit, strokes }, async () => JSON.stringify(painted));
  // Half of the painted width of 4000 is 2000. Counted by the original 8000 the crop would start
  // at 4000, outside of the painted picture.
  const crop = { originX: 2000, originY: 0, width: 2000, height: 3000 };
  expect(transformImage).toHaveBeenCalledWith(source, [{ crop }], expect.any(Number));
  expect([source === photo, await fileExists(source)]).toEqual([false, false]);
});

it('fails when the page can’t read the photo', async () => {
  // The page reports trouble as an ordinary message, so ask resolves and paintPhoto has to turn it
  // into an error.
  const ask = async () => JSON.stringify({ error: 'The photo can not be read.' });
  const saving = savePhoto(photo, size, { edit: UNEDITED, strokes }, ask);
  await expect(saving).rejects.toThrow('The photo can not be read.');
});
