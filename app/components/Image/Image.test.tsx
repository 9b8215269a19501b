/*
 * Tests where the image takes its picture from (a copy on the device, a download or a plain
 * address) and how it behaves while loading, after a failure and when its photo changes. `draw`
 * renders against a small store, and the mocked `fetchImage` notes its calls in `downloads`, where
 * each stays open until the test settles it. The picture itself comes from the store's cache, so a
 * test that wants to see a downloaded one must also call `setCache`, which exists only after
 * `draw`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import type { MediaObject } from 'app/data/photos/types';
import { UriImage } from 'app/components/UriImage/UriImage';
import { Media } from 'app/media';
import { retryNow } from 'app/state/network/retries';
import { setStore, type AppStore, type RootState } from 'app/state/store';
import { Reporter } from 'app/utils/reporter';

import { range } from '../../../backend/seed/ids';
import { Image } from './Image';

const photo = (id: string) =>
  ({ id, url: `https://files/${id}`, mimeType: 'image/jpeg', provider: 'AWS_S3' }) as MediaObject;

/** Each call of `fetchImage`, answered by the test. */
let downloads: {
  id: string;
  size?: string;
  /**
   * Without a path it resolves with null, which stands for being offline without a copy.
   */
  succeed: (path?: string) => Promise<void>;
  /**
   * The default error has no response status, unlike the 404 that marks a photo as gone.
   */
  fail: (error?: Error) => Promise<void>;
}[];
let setCache: (cache: Record<string, string>) => void;

/**
 * The store knows the photos `one` and `two`, and that `/documents/sent.jpg` was uploaded as
 * `one`. `redraw` keeps this store and the mounted component, so it shows how the image reacts to
 * new props.
 */
function draw(picture: React.ReactElement, cache = {}) {
  const state = (copies: object) =>
    ({
      data: { photos: { one: photo('one'), two: photo('two') } },
      media: { cache: copies },
      queue: { uploads: { '/documents/sent.jpg': 'one' } },
    }) as unknown as RootState;
  // An action without a cache leaves the state as it is. One with a cache replaces the old copies
  // as a whole and builds the photos anew, equal to the former ones but not identical.
  const reducer = (before: RootState = state(cache), action: { type: string; cache?: object }) =>
    action.cache ? state(action.cache) : before;
  const store = createStore(reducer);
  setStore(store as unknown as AppStore);
  // `act` makes sure that the components have redrawn before the test goes on.
  setCache = (copies) => act(() => void store.dispatch({ type: 'cache', cache: copies }));
  const within = (element: React.ReactElement) => <Provider store={store}>{element}</Provider>;
  const { rerender, unmount } = render(within(picture));
  return { redraw: (element: React.ReactElement) => rerender(within(element)), unmount };
}

/**
 * Throws when no picture is drawn, and is undefined when the picture has no source.
 */
const uri = () => screen.getByTestId('image__picture').props.source?.[0]?.uri;
const isLoading = () => screen.queryByTestId('image__loading') !== null;
const hasFailed = () => screen.queryByTestId('image__failed') !== null;

beforeEach(() => {
  downloads = [];
  jest.spyOn(Reporter, 'error').mockImplementation(() => {});
  // A promise's executor runs at once, so a call is listed as soon as it is made and `downloads`
  // keeps the order of calls.
  jest.spyOn(Media, 'fetchImage').mockImplementation(
    (image, { size } = {}) =>
      new Promise((resolve, reject) => {
        const { id } = image as MediaObject;
        downloads.push({
          id,
          size,
          succeed: (path) => act(async () => resolve(path ?? null)),
          fail: (error = new Error(`no ${id}`)) => act(async () => reject(error)),
        });
      }),
  );
});
afterEach(() => jest.restoreAllMocks());

test('a copy on the device is drawn at once', async () => {
  draw(<Image image="one" size="square" />, { 'https://files/one?size=square': '/cache/a.jpg' });
  // Gives pending promises a chance to run, so that a download begun late would still be noticed
  // below.
  await act(async () => {});
  expect(uri()).toBe('file:///cache/a.jpg');
  expect(downloads).toEqual([]);
});

test('a photo that lies here in full size only is drawn from that', async () => {
  draw(<Image image="one" size="card" />, { 'https://files/one': '/cache/own.jpg' });
  await act(async () => {});
  expect(screen.getByTestId('image__picture').props.source[0].uri).toBe('file:///cache/own.jpg');
  expect(downloads).toEqual([]);
});

test('a missing copy is fetched, and drawn when it is there', async () => {
  draw(<Image image={photo('one')} size="card" />);
  expect(isLoading()).toBe(true);
  expect(downloads).toMatchObject([{ id: 'one', size: 'card' }]);

  setCache({ 'https://files/one?size=card': '/cache/b.jpg' });
  await downloads[0]!.succeed('/cache/b.jpg');
  expect(uri()).toBe('file:///cache/b.jpg');
});

test('offline without a copy it is an empty box, not a failure', async () => {
  draw(<Image image="one" />);
  await downloads[0]!.succeed();
  expect([isLoading(), hasFailed()]).toEqual([false, false]);
});

test('a failure shows the fallback and is reported once', async () => {
  draw(<Image image="one" fallbackRender={<Text>Nobody</Text>} />);
  await downloads[0]!.fail();
  screen.getByText('Nobody');
  expect(Reporter.error).toHaveBeenCalledTimes(1);
});

test('what was missed is asked for again, a few at a time, and a photo that is gone once', async () => {
  jest.useFakeTimers();
  draw(
    <>
      {range(1, 6).map((i) => (
        <Image key={i} image="one" size="card" />
      ))}
      <Image image="two" fallbackRender={<Text>Nobody</Text>} />
    </>,
  );
  const gone = Object.assign(new Error('gone'), { response: { status: 404 } });
  // `splice(0)` empties the list, so that later checks see new downloads only. Reversing puts
  // `two`, drawn last, in front of the six others.
  const [two, ...ones] = downloads.splice(0).reverse();
  await two!.fail(gone);
  for (const one of ones) await one.succeed();
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  // Six photos are waiting, but four start at first. `two` isn't among them: after a 404 the
  // passing of time brings no new try.
  expect(downloads.map(({ id }) => id)).toEqual(Array(4).fill('one'));
  for (const one of downloads.splice(0)) await one.fail();
  // The failures have freed places for the remaining two of the six.
  expect(downloads).toHaveLength(2);
  for (const one of downloads.splice(0)) await one.fail();

  await act(async () => retryNow());
  // An explicit retry includes the photo that was gone, and again four start: `two` and three of
  // the others.
  expect(downloads.map(({ id }) => id)).toEqual(['two', 'one', 'one', 'one']);
  await downloads[0]!.succeed('/cache/two.jpg');
  setCache({ 'https://files/two': '/cache/two.jpg' });
  expect(screen.queryByText('Nobody')).toBeNull();
  jest.useRealTimers();
});

test('a picture from a plain address that a bad line has lost comes by itself; one that isn’t there ends the tries', async () => {
  jest.useFakeTimers();
  draw(<UriImage config={{ uri: 'https://files/a.jpg' }} fallback={<Text>Nothing</Text>} />);
  // The fallback is on screen only between a loss and the next try.
  const isTried = () => screen.queryByText('Nothing') === null;
  const lose = () =>
    fireEvent(screen.getByTestId('image__picture'), 'error', { nativeEvent: { error: 'lost' } });
  await act(async () => {});
  // Each pause is twice the one before, and by its end the picture is tried again.
  for (const pause of [10_000, 20_000, 40_000]) {
    lose();
    expect(isTried()).toBe(false);
    await act(() => jest.advanceTimersByTimeAsync(pause));
    expect(isTried()).toBe(true);
  }
  lose();
  // After the fourth loss not even an hour brings another try; it takes `retryNow`.
  await act(() => jest.advanceTimersByTimeAsync(3_600_000));
  expect(isTried()).toBe(false);

  await act(async () => retryNow());
  expect(isTried()).toBe(true);
  // Runs the timers that are still waiting before the real clock comes back.
  await act(() => jest.runOnlyPendingTimersAsync());
  jest.useRealTimers();
});

// The key is the same before and after, so React keeps the mounted image. The changed props have
// to clear the failure, not a new mount.
test.each([
  ['another photo', <Image key="" image="two" size="card" />],
  ['another size', <Image key="" image="one" size="wide" />],
])('after a failure %s gets its own chance', async (_, next) => {
  const { redraw } = draw(<Image key="" image="one" size="card" />);
  await downloads[0]!.fail();
  expect(hasFailed()).toBe(true);

  redraw(next);
  expect([hasFailed(), isLoading()]).toEqual([false, true]);
  expect(downloads).toHaveLength(2);
});

test('an outdated download leaves the present photo alone', async () => {
  const { redraw, unmount } = draw(<Image image="one" />);
  redraw(<Image image="two" />);
  // This failure belongs to `one`, which is no longer shown, so `two` must go on loading.
  await downloads[0]!.fail();
  expect(isLoading()).toBe(true);

  setCache({ 'https://files/two': '/cache/two.jpg' });
  expect([isLoading(), hasFailed()]).toEqual([false, false]);

  unmount();
  // A failure after unmounting counts as outdated, too; the check below covers both.
  await downloads[1]!.fail();
  expect(Reporter.error).not.toHaveBeenCalled();
});

test('a copy that the system has deleted is fetched again', async () => {
  draw(<Image image="one" />, { 'https://files/one': '/cache/gone.jpg' });
  await act(async () => {});
  // The cache still names the file, so only this error event reveals that it is gone.
  fireEvent(screen.getByTestId('image__picture'), 'error', { nativeEvent: { error: 'gone' } });
  expect(downloads).toHaveLength(1);

  setCache({ 'https://files/one': '/cache/new.jpg' });
  await act(async () => {});
  expect(uri()).toBe('file:///cache/new.jpg');
});

test('a photo whose file went after it was sent is drawn as the back end has it', async () => {
  draw(<Image image="/documents/sent.jpg" size="card" />);
  await act(async () => {});
  expect([uri(), downloads]).toEqual(['file:///documents/sent.jpg', []]);

  fireEvent(screen.getByTestId('image__picture'), 'error', { nativeEvent: { error: 'gone' } });
  // The store's record of uploads leads from the lost path to the photo `one`, which is then
  // fetched in the size asked for.
  expect(downloads).toMatchObject([{ id: 'one', size: 'card' }]);
  setCache({ 'https://files/one?size=card': '/cache/one.jpg' });
  await act(async () => {});
  expect(uri()).toBe('file:///cache/one.jpg');
});

test.each([
  ['a photo taken just now', '/documents/new.jpg', 'file:///documents/new.jpg'],
  ['an address', 'https://example.com/a.jpg', 'https://example.com/a.jpg'],
  ['an unknown id', 'unknown', undefined],
])('%s is no download', async (_, image, expected) => {
  draw(<Image image={image} />);
  await act(async () => {});
  expect(uri()).toBe(expected);
  expect(downloads).toEqual([]);
});
