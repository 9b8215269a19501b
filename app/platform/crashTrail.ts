/**
 * What a crash reporter notes by itself and sends along. Not the requests: their addresses hold what
 * somebody searched for.
 */
export const crashTrail = ['navigation', 'log', 'user', 'state', 'error', 'manual'] as const;
