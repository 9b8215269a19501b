import { FETCH_SINGLE } from 'app/data/routines/constants';
import { isAwaiting } from 'app/state/network/selectors';

/** Whether a routine is being fetched by itself. */
export const isLoading = isAwaiting(FETCH_SINGLE);
