export const CREATE_TASK = 'app/queue/CREATE_TASK' as const;
export const SET_CURRENT_JOB = 'app/queue/SET_CURRENT_JOB' as const;
export const RE_ENQUEUE_JOB = 'app/queue/RE_ENQUEUE_JOB' as const;
export const COMPLETE_TASK = 'app/queue/COMPLETE_TASK' as const;
export const COMPLETE_JOB = 'app/queue/COMPLETE_JOB' as const;
export const SET_JOB_ERROR = 'app/queue/SET_JOB_ERROR' as const;
export const SET_ID_MAP_VALUE = 'app/queue/SET_ID_MAP_VALUE' as const;
export const NOTE_UPLOAD = 'app/queue/NOTE_UPLOAD' as const;
export const FORGET_UPLOADS = 'app/queue/FORGET_UPLOADS' as const;
export const POSTPONE_JOB = 'app/queue/POSTPONE_JOB' as const;
export const CHANGE_CREATION = 'app/queue/CHANGE_CREATION' as const;
export const DROP_JOB = 'app/queue/DROP_JOB' as const;
export const DROP_ITEM = 'app/queue/DROP_ITEM' as const;
export const TAKE_BACK = 'app/queue/TAKE_BACK' as const;
export const GIVE_UP = 'app/queue/GIVE_UP' as const;
export const NOTE_TIME = 'app/queue/NOTE_TIME' as const;
export const NOTE_SENT = 'app/queue/NOTE_SENT' as const;
export const NOTE_STOOD = 'app/queue/NOTE_STOOD' as const;
export const FORGET_SENT = 'app/queue/FORGET_SENT' as const;
export const MAKE_NEW_AGAIN = 'app/queue/MAKE_NEW_AGAIN' as const;
export const SET_TASKS_UNDER_WAY = 'app/queue/SET_TASKS_UNDER_WAY' as const;

export const ENTITIES = {
  QUICK_ACTION: 'quickAction',
  IMPROVEMENT_IDEA: 'improvementIdea',
  ROUTINE: 'routine',
  FINDING: 'finding',
} as const;

export const OPERATIONS = { CREATE: 'create', UPDATE: 'update' } as const;

/** How an item stands with the back end; worked out from the queue, stored nowhere. */
export const SYNC_STATUS = {
  PENDING: 'pending',
  SYNCING: 'syncing',
  SYNCED: 'synced',
  ERROR: 'error',
} as const;
