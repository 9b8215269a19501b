export const PERSIST = 'persist/PERSIST' as const;
export const REHYDRATE = 'persist/REHYDRATE' as const;
export const PURGE = 'persist/PURGE' as const;

/** The name of the saved record. */
export const RECORD = 'root';
/** The name of the small one beside it, with all that it lacks. */
export const RECENT = 'recent';
/** As long as no more characters than that were written to it, a new "root" isn't worth its while. */
export const RECENT_LIMIT = 1_000_000;

/** Slices that start afresh each time. */
export const UNSAVED = ['containers', 'network'];
