export const PERSIST = 'persist/PERSIST' as const;
export const REHYDRATE = 'persist/REHYDRATE' as const;
export const PURGE = 'persist/PURGE' as const;

/** The name of the saved record. */
export const RECORD = 'root';
/** The name of the small record beside "root", with all that "root" lacks. */
export const RECENT = 'recent';
/** A new "root" is only worth writing once more characters than these were written to "recent". */
export const RECENT_LIMIT = 1_000_000;

/** Slices that start afresh each time. */
export const UNSAVED = ['containers', 'network'];
