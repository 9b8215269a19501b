import type * as Native from './cachedPictures';

const MOST = 50;
const pictures = new Map<string, Promise<string>>();

/**
 * Gives a picture from the network an address in this page. The browser's own cache would keep it in
 * clear after a sign-out, along with its address, which may hold a token.
 */
export function pictureFrom(address: string): Promise<string> {
  const known = pictures.get(address);
  if (known) return known;
  const picture = load(address);
  pictures.set(address, picture);
  const [oldest] = pictures.keys();
  if (pictures.size > MOST) forget(oldest!);
  return picture;
}

async function load(address: string): Promise<string> {
  const reply = await fetch(address, { cache: 'no-store' }).catch(() => undefined);
  if (reply?.ok) return URL.createObjectURL(await reply.blob());
  pictures.delete(address); // there may be a connection the next time
  // Some hosts let a page show their pictures, but not read them. Others have none, which shows too.
  return address;
}

function forget(address: string): void {
  void pictures.get(address)?.then(URL.revokeObjectURL);
  pictures.delete(address);
}

export const forgetPictures: typeof Native.forgetPictures = async () => {
  for (const address of pictures.keys()) forget(address);
};
