/** What the queue promises did not hold. */
export class BrokenPromise extends Error {}
