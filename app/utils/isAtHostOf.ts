/**
 * Whether an address out of a record leads to the host of `home`, whose secrets may go there. It
 * compares texts, so that no trick of writing an address gets past it.
 */
export function isAtHostOf(home: string | undefined, address: string): boolean {
  const host = /^https?:\/\/[^/]+/.exec(home ?? '')?.[0];
  return host !== undefined && address.startsWith(`${host}/`);
}
