let purges = 0;

export const notePurge = () => {
  purges += 1;
};

/**
 * Remembers the present moment; the result tells whether the state was purged since. What somebody
 * asked for before a purge must not be stored after it: it may belong to another user.
 */
export function watchForPurge(): () => boolean {
  const before = purges;
  return () => purges !== before;
}
