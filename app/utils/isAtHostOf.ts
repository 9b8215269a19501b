/**
 * Whether an address out of a record leads to the host of one of these, whose secrets may go there. It
 * compares texts, so that no trick of writing an address gets past it.
 */
export const isAtHostOf = (homes: (string | undefined)[], address: string): boolean =>
  homes.some((home) => {
    const host = /^https?:\/\/[^/]+/.exec(home ?? '')?.[0];
    return host !== undefined && address.startsWith(`${host}/`);
  });
