import { fileExists, removeFile } from 'app/platform/files';

import { Reporter } from './reporter';

/** A file that stays behind costs space only, so a failure is logged and forgotten. */
async function deleteFile(path: string | null | undefined): Promise<void> {
  if (!path) return;
  try {
    if (!(await fileExists(path))) return;
    await removeFile(path);
    Reporter.debug(`Deleted file: ${path}`);
  } catch (error) {
    Reporter.warn((error as Error).message);
  }
}

export const FS = Object.freeze({ deleteFile });
