import type { Id } from 'app/utils/types';

/** Whether only this device has the routine, finding or checklist response of this id. */
export const isLocal = (id: Id): boolean => id.startsWith('local');
