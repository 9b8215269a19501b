import { Image } from 'expo-image';

/** The image view keeps by itself what comes from an address. At a sign-out all of it goes. */
export async function forgetPictures(): Promise<void> {
  await Promise.all([Image.clearDiskCache(), Image.clearMemoryCache()]);
}
