import { FETCH_SINGLE } from 'app/data/routines/constants';
import { getRequestById } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';

/** Whether a routine is being fetched by itself. */
export const isLoading = (state: RootState) =>
  getRequestById(state, FETCH_SINGLE).isPending === true;
