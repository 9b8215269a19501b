import { fetchSingle } from 'app/data/tesks/actions';
import { improvementIdeaById } from 'app/data/tesks/selectors';
import { presentId } from 'app/queue/selectors';
import { isOffline } from 'app/state/network/selectors';
import { getStore } from 'app/state/store';

import type { Idea } from '../withIdea';

const LONGEST_WAIT = 3_000;

/** An idea with what colleagues have entered by now, as far as that is soon known; nothing if it is gone. */
export function newestIdea({ _id }: Idea): Promise<Idea | undefined> {
  const { dispatch, getState } = getStore();
  return new Promise((resolve) => {
    const end = () => resolve(improvementIdeaById(getState(), presentId(getState(), _id)));
    if (isOffline(getState())) {
      end();
      return;
    }
    setTimeout(end, LONGEST_WAIT);
    dispatch(fetchSingle(_id, end));
  });
}
