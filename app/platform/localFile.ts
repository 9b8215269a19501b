import { File } from 'expo-file-system';

/** How every JPEG file ends. */
const END = [0xff, 0xd9];

/**
 * Makes sure that the picture which the device has written is whole, and a file that `files` can move.
 * On a full device Android keeps only the beginning, and the library takes that for a success.
 */
export async function toLocalFile(uri: string): Promise<string> {
  const picture = new File(uri).open();
  try {
    picture.offset = Math.max(0, (picture.size ?? 0) - END.length);
    const end = picture.readBytes(END.length);
    if (END.some((byte, i) => end[i] !== byte)) throw new Error('Only a part of it was written');
  } finally {
    picture.close();
  }
  return uri;
}
