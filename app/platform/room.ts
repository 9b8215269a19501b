import type { FileError } from './fileError';

type MakeRoom = (inUse?: string) => Promise<void>;

let makeRoom: MakeRoom = async () => undefined;

/** Takes what deletes all that can be fetched again, but not the file that is in use. */
export const onFullDevice = (free: MakeRoom): void => {
  makeRoom = free;
};

/** Nobody can take the same photo again: where it finds no room, it is tried once more with some. */
export const withRoomWhen =
  (isFull: (error: FileError) => boolean) =>
  <Result>(keep: () => Promise<Result>, inUse?: string): Promise<Result> =>
    keep().catch(async (error: FileError) => {
      if (!isFull(error)) throw error;
      await makeRoom(inUse);
      return keep().catch((cause: FileError) => {
        if (!isFull(cause)) throw cause;
        throw new Error('No space is left on this device.', { cause });
      });
    });
