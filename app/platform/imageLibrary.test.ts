import { launchImageLibraryAsync } from 'expo-image-picker';

import { hasLostPick, pickImage } from './imageLibrary';

jest.mock('expo-image-picker', () => ({
  ...jest.requireActual('expo-image-picker'),
  launchImageLibraryAsync: jest.fn(),
}));

const launch = jest.mocked(launchImageLibraryAsync);
const pick = () => pickImage({ quality: 0.5 });

it('knows at the next start that the app ended while a photo was being picked, and says so once', async () => {
  const isOpen = new Promise<void>((resolve) => {
    launch.mockImplementationOnce(() => new Promise(() => resolve()));
  });
  void pick();
  await isOpen;
  expect([await hasLostPick(), await hasLostPick()]).toEqual([true, false]);
});

it.each([
  ['not chosen', async () => ({ canceled: true as const, assets: null })],
  ['refused', () => Promise.reject(new Error('No library'))],
])('has nothing to say of a photo that was %s', async (_, answer) => {
  launch.mockImplementationOnce(answer);
  await pick();
  expect(await hasLostPick()).toBe(false);
});
