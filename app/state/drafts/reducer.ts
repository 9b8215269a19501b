import type { Id } from 'app/utils/types';

import type { Draft, DraftPlace, DraftsState } from './types';

const PREFIX = 'app/state/drafts/';
const KEEP = `${PREFIX}KEEP` as const;
export const FORGET_DRAFTS = `${PREFIX}FORGET` as const;

/** Keeps drafts at their places; a place without a `draft` is emptied. */
export const keepDrafts = (drafts: { place: DraftPlace; draft?: Draft }[]) => ({
  type: KEEP,
  payload: drafts,
});

/** Whatever anybody has begun about this record, which may have had several ids. */
export const forgetDraftsOn = (ids: Id[]) => ({ type: FORGET_DRAFTS, payload: { ids } });

type DraftsAction = ReturnType<typeof keepDrafts | typeof forgetDraftsOn>;

const NONE: DraftsState = {};

export function draftsReducer(state = NONE, action: DraftsAction): DraftsState {
  switch (action.type) {
    case KEEP:
      return action.payload.reduce((drafts, { place: { writer, key }, draft }) => {
        const { [key]: _, ...others } = drafts[writer] ?? {};
        return { ...drafts, [writer]: draft ? { ...others, [key]: draft } : others };
      }, state);
    case FORGET_DRAFTS: {
      const { ids } = action.payload;
      const isOther = ([key]: [string, Draft]) => !ids.some((id) => key.endsWith(` ${id}`));
      if (Object.values(state).every((drafts) => Object.entries(drafts).every(isOther))) {
        return state;
      }
      return Object.fromEntries(
        Object.entries(state).map(([writer, drafts]) => [
          writer,
          Object.fromEntries(Object.entries(drafts).filter(isOther)),
        ]),
      );
    }
    default:
      return state;
  }
}

export const hasDrafts = ({ drafts }: { drafts?: DraftsState }): boolean =>
  Object.values(drafts ?? NONE).some((own) => Object.keys(own).length > 0);
