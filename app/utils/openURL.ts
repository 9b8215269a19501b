import { isBrowserAvailable, openInBrowser, openWithSystem } from 'app/platform/browser';

/** Inside the app where the device can show pages there. */
export async function openURL(url: string): Promise<unknown> {
  return (await isBrowserAvailable()) ? openInBrowser(url) : openWithSystem(url);
}
