import { cacheFolder, writeBytes } from './files';
import type * as Native from './localFile';
import { randomId } from './randomId';

/** In the browser pictures come as `data:` and `blob:` addresses, which a reload would lose. */
export const toLocalFile: typeof Native.toLocalFile = async (uri) => {
  const bytes = new Uint8Array(await (await fetch(uri)).arrayBuffer());
  const path = `${cacheFolder}${randomId()}.jpg`;
  await writeBytes(path, bytes);
  if (uri.startsWith('blob:')) URL.revokeObjectURL(uri);
  return path;
};
