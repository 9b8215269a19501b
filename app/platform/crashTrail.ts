/**
 * What a crash reporter notes by itself and sends along. Its other notes hold what people write, search
 * for and press, and the console's whatever a library says there.
 */
export const crashTrail = ['state', 'error'] as const;
