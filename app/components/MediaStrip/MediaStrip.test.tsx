import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';

import type { MediaObject } from 'app/data/photos/types';
import { showAlert } from 'app/platform/alert';
import { fileExists, readText, writeText } from 'app/platform/files';
import { pickImage } from 'app/platform/imageLibrary';
import { noteUpload } from 'app/queue/actions';
import type { ImageEntry, MediaRouteParams } from 'app/services/navigation/editorParams';
import { answerAlert } from '../../../tests/support/app';
import { openAlone } from '../../../tests/support/openAlone';

import { MediaStrip } from './MediaStrip';

jest.mock('app/platform/alert');
jest.mock('app/platform/imageLibrary');
jest.mock('app/platform/picture/Picture', () => ({ Picture: () => null }));
jest.mock('app/platform/files', () => jest.requireActual('../../../tests/support/memoryFiles'));

const reported = jest.fn();
let receive: (images: ImageEntry[]) => void;

function Strip({ start }: { start: ImageEntry[] }) {
  const [images, setImages] = useState(start);
  useEffect(() => {
    receive = setImages;
  }, []);
  return (
    <MediaStrip
      initialImages={images}
      cameraRouteName="QuickActionCamera"
      mediaRouteName="QuickActionMedia"
      readOnly={false}
      onChange={reported}
    />
  );
}

function open(...start: ImageEntry[]) {
  reported.mockClear();
  return openAlone(() => <Strip start={start} />);
}

const settle = () => act(async () => jest.advanceTimersByTimeAsync(200));
const removeButtons = () => screen.getAllByLabelText(/^Delete: Photo/);

it('takes the photo away that was meant, though it was sent and moved while it asked', () => {
  const { dispatch } = open('a/1.jpg', 'a/2.jpg');
  fireEvent.press(removeButtons()[0]!);
  dispatch(noteUpload('a/1.jpg', 'one'));
  act(() => receive(['a/0.jpg', { id: 'one' } as MediaObject, 'a/2.jpg']));
  answerAlert('Delete');
  expect(reported.mock.calls).toEqual([[['a/0.jpg', 'a/2.jpg']]]);
});

it('keeps a copy of what was picked, and shows it for review before it counts', async () => {
  const { navigation } = open('a/1.jpg');
  await writeText('gallery/holiday.jpg', 'the picture');
  jest
    .mocked(pickImage)
    .mockResolvedValue({ didCancel: false, assets: [{ path: 'gallery/holiday.jpg' }] });
  fireEvent.press(screen.getByTestId('media-strip__add'));
  fireEvent.press(screen.getByText('Select from gallery'));
  await settle();

  const [route, params] = navigation.navigate.mock.lastCall as [string, MediaRouteParams];
  const [, copy] = params.images as string[];
  expect([route, params.readOnly, params.forceDiscardConfirmation]).toEqual([
    'QuickActionMedia',
    false,
    true,
  ]);
  expect([await readText(copy!), await fileExists('gallery/holiday.jpg')]).toEqual([
    'the picture',
    true,
  ]);
  expect(reported).not.toHaveBeenCalled();
  // Replaced on that page: as many as before, but another list.
  act(() => params.onSave!([copy!]));
  expect(reported.mock.calls).toEqual([[[copy]]]);
});

const MB = 1024 * 1024;
it.each([
  ['too large', { path: 'x/y.jpg', fileSize: 5 * MB + 1 }, /bigger than 5MB.\nPlease/],
  ['unreadable', { errorMessage: 'No access' }, /Details: No access/],
  ['gone before it was copied', { path: 'x/gone.jpg', fileSize: 5 * MB }, /try again/],
])('a picked photo that is %s changes nothing and says why', async (_, asset, text) => {
  const { navigation } = open();
  jest.mocked(pickImage).mockResolvedValue({ didCancel: false, assets: [asset] });
  fireEvent.press(screen.getByTestId('media-strip__add'));
  fireEvent.press(screen.getByText('Select from gallery'));
  await settle();
  expect(jest.mocked(showAlert).mock.lastCall![1]).toMatch(text);
  expect(navigation.navigate).not.toHaveBeenCalled();
});
