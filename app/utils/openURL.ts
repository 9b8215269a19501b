import { isBrowserAvailable, openInBrowser, openWithSystem } from 'app/platform/browser';

const SCHEME = /^(?:https?|ftp):\/\//i;

/** People leave the scheme out; one that does more than show a page counts as a part of the name. */
export const webAddress = (text: string): string =>
  SCHEME.test(text.trim()) ? text.trim() : `http://${text.trim()}`;

/** Inside the app where the device can show pages there. */
export async function openURL(url: string): Promise<unknown> {
  const address = webAddress(url);
  return (await isBrowserAvailable()) ? openInBrowser(address) : openWithSystem(address);
}
