import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { MediaStrip } from 'app/components/MediaStrip/MediaStrip';
import { fileExists, writeText } from 'app/platform/files';
import type { CameraParams, MediaRouteParams } from 'app/services/navigation/editorParams';
import { answerAlert } from '../../../tests/support/app';
import { openAlone } from '../../../tests/support/openAlone';

import { withImagesManagement } from './withImagesManagement';

jest.mock('app/platform/alert');

const ROUTES = { cameraRouteName: 'RoutineCamera', mediaRouteName: 'RoutineMedia' } as const;

/** Its first photo comes by a button of its own, the others by the strip. */
const Composer = withImagesManagement(({ images, setImages, addImage }) => {
  if (images.length === 0) return <Text onPress={addImage}>Add</Text>;
  return <MediaStrip {...ROUTES} initialImages={images} readOnly={false} onChange={setImages} />;
}, ROUTES);

it('gathers photos for something new, each after a review', async () => {
  const { navigation } = openAlone(Composer);
  const settle = () => act(async () => jest.advanceTimersByTimeAsync(200));
  const lastParams = () => navigation.navigate.mock.lastCall![1];

  async function shoot(): Promise<MediaRouteParams> {
    fireEvent.press(screen.getByText('Take photo'));
    await settle();
    expect(navigation.navigate.mock.lastCall![0]).toBe('RoutineCamera');
    await writeText('cache/new.jpg', 'a photo');
    await act(async () => (lastParams() as CameraParams).onSuccess!('cache/new.jpg'));
    await settle();
    expect(navigation.navigate.mock.lastCall![0]).toBe('RoutineMedia');
    return lastParams();
  }

  fireEvent.press(screen.getByText('Add'));
  const first = await shoot();
  expect([await fileExists(first.images![0] as string), await fileExists('cache/new.jpg')]).toEqual(
    [true, false],
  );
  act(() => first.onSave!(first.images!));
  fireEvent.press(screen.getByTestId('media-strip__add'));
  const second = await shoot();
  act(() => second.onSave!(second.images!));
  expect(screen.getAllByTestId('media-strip__photo')).toHaveLength(2);

  second.images!.forEach(() => {
    fireEvent.press(screen.getAllByLabelText(/^Delete: Photo/)[0]!);
    answerAlert('Delete');
  });
  screen.getByText('Add');
});
