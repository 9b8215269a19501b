import { fireEvent, screen, within } from '@testing-library/react-native';

import { photosSelector } from 'app/data/photos/selectors';
import type { MediaObject } from 'app/data/photos/types';
import { fileExists, readText, writeText } from 'app/platform/files';
import { openPhotoEditor } from 'app/platform/photoEditor';
import type { MediaRouteParams } from 'app/services/navigation/editorParams';
import { alerts, answerAlert } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';

jest.mock('app/platform/photoEditor');

const press = (name: string) => fireEvent.press(screen.getByLabelText(name));
const selected = () => screen.getByRole('button', { selected: true }).props.accessibilityLabel;
const onSave = jest.fn();
beforeEach(() => onSave.mockReset());

/** Opens three photos that the back end has. `trouble` says what becomes of requests for each. */
async function open(given: MediaRouteParams, trouble: (object | undefined)[] = []) {
  const params: MediaRouteParams = { onSave, ...given };
  let photos: MediaObject[] = [];
  const opened = await openScreen('QuickActionMedia', params, {
    async first(app) {
      await app.loadItems();
      photos = Object.values(photosSelector(app.state())).slice(0, 3);
      params.images ??= photos;
      app.world.rule = ({ request }) =>
        trouble[photos.findIndex(({ id }) => request.endsWith(`/${id}`))] as never;
    },
  });
  const size = { width: 390, height: 800 };
  fireEvent(screen.getByTestId('image-pager'), 'layout', { nativeEvent: { layout: size } });
  return { ...opened, photos };
}

it('shows each photo by itself, and leads nobody away from the one in sight', async () => {
  const trouble = [{ slow: 3000 }, { status: 404 }];
  const { wait } = await open({ selectedImageIndex: 0 }, trouble);
  const pager = within(screen.getByTestId('image-pager'));
  const shown = (testID: string) =>
    pager.queryAllByTestId(testID, { includeHiddenElements: true }).length;
  expect([shown('image__picture'), shown('image-pager__missing')]).toEqual([1, 1]);
  await wait(5000);
  expect([shown('image__picture'), shown('image-pager__missing')]).toEqual([2, 1]);
  expect(selected()).toBe('Photo 1');
  press('Delete');
  trouble.length = 0;
  answerAlert('Delete');
  expect(selected()).toBe('Photo 2');
  // What could not be had before is tried again.
  await wait();
  expect([shown('image__picture'), shown('image-pager__missing')]).toEqual([2, 0]);
});

it('edits a stored photo in its copy on the device, or says that it can’t', async () => {
  const { wait, photos, shown } = await open({ selectedImageIndex: 0 }, [
    undefined,
    { status: 404 },
  ]);
  jest.mocked(openPhotoEditor).mockImplementation(async (path) => {
    expect(await fileExists(path)).toBe(true);
    await writeText('editor/result.jpg', 'edited');
    return { image: 'editor/result.jpg' };
  });
  press('Edit');
  await wait();
  press('Photo 2');
  press('Edit');
  await wait();
  expect(alerts()).toEqual(['Error generating your photo: Please try again.']);
  fireEvent.press(screen.getByText('Save'));
  const [edited, ...others] = onSave.mock.lastCall[0];
  expect([await readText(edited), others]).toEqual(['edited', photos.slice(1)]);
  expect(shown().routeName).toBe('Main');
});

it('asks before a new photo is dropped, and only then', async () => {
  const { shown, wait } = await open({ images: ['a.jpg'], forceDiscardConfirmation: true });
  press('Back');
  expect(shown().routeName).toBe('QuickActionMedia');
  fireEvent.press(screen.getByText('Save and close'));
  await wait();
  expect([shown().routeName, onSave.mock.calls]).toEqual(['Main', [[['a.jpg']]]]);

  const again = await open({ readOnly: true });
  for (const name of ['Delete', 'Edit', 'Add photo']) {
    expect(screen.queryByLabelText(name)).toBeNull();
  }
  press('Back');
  expect(again.shown().routeName).toBe('Main');
});
