import type { SagaIterator } from 'redux-saga';

import { tableOf, type Given, type Stored } from 'app/data/framework';
import { normalizedStreamItems } from 'app/data/streamItems/selectors';
import type { StreamItem } from 'app/data/streamItems/types';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { isUnchangedSince, queueSelector } from 'app/queue/selectors';
import { now, read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

/** When a copy was asked for. */
export interface Moment {
  state: RootState;
  /** How many answers had brought entries of the feed, or ended a judgement or a like, by then. */
  answers: number;
}

let answers = 0;
/** With which answer each entry came last. */
const lastCame = new Map<Id, number>();

export function* presentMoment(): SagaIterator<Moment> {
  return { state: yield* read(now), answers };
}

/** What people say on items shows at once: copies that are on their way by then may lack it. */
function wordsOnItems() {
  const underWay = new Map<Id, number>();
  const lastAnswered = new Map<Id, number>();
  const isUnderWay = (id: Id) => Boolean(underWay.get(id));
  return {
    /** To be called as it is sent; gives what is to be called once it is answered. */
    note(id: Id): () => void {
      underWay.set(id, (underWay.get(id) ?? 0) + 1);
      return () => {
        answers += 1;
        lastAnswered.set(id, answers);
        underWay.set(id, underWay.get(id)! - 1);
      };
    },
    isUnderWay,
    /** Whether a copy that was asked for then may lack some of it. */
    isNewerThan: (asked: Moment, id: Id) =>
      isUnderWay(id) || (lastAnswered.get(id) ?? 0) > asked.answers,
  };
}

export const judgements = wordsOnItems();
export const likes = wordsOnItems();

type Likeable = Partial<Pick<ImprovementIdea, 'likedByMe' | 'totalLikes'>>;

/** A copy of an item, with the like of the person if the copy may lack it. */
export function withOwnLike<Item extends Likeable>(
  state: RootState,
  asked: Moment,
  id: Id,
  copy: Item,
): Item {
  const here: Likeable | undefined = ideas(state)[id] ?? quickActions(state)[id];
  if (!here || !likes.isNewerThan(asked, id)) return copy;
  return { ...copy, likedByMe: here.likedByMe, totalLikes: here.totalLikes };
}

/**
 * Feed entries as they may be stored, of a page that was asked for then. Each brings its whole item
 * along. Of one that was changed or judged here since only what was not yet known is new: the server's
 * copy lacks the change. One that was deleted here since doesn't come back.
 */
export function* withCurrentItems(
  entries: StreamItem[],
  asked: Moment,
): SagaIterator<Given<StreamItem>[]> {
  answers += 1;
  for (const { id } of entries) lastCame.set(id, answers);
  const then = asked.state;
  return yield* read((state) =>
    entries.flatMap((entry) => {
      if (isHere(then, entry.id) && !isHere(state, entry.id)) return [];
      const isUnchanged = isUnchangedSince(state, queueSelector(then), entry.id);
      if (isUnchanged && !judgements.isNewerThan(asked, entry.id)) {
        const { id, metadata } = entry;
        return { ...entry, metadata: metadata && withOwnLike(state, asked, id, metadata) };
      }
      return { ...entry, ...normalizedStreamItems(state)[entry.id], metadata: undefined };
    }),
  );
}

/**
 * The stored entries that an answer would hold if the back end still had them so. Not those that came
 * or changed since it was asked for, nor those with changes that the back end lacks.
 */
export function* outdatedEntries(
  wouldHold: (entry: Stored<StreamItem>) => boolean,
  asked: Moment,
): SagaIterator<Stored<StreamItem>[]> {
  const before = normalizedStreamItems(asked.state);
  return yield* read((state) =>
    Object.entries(normalizedStreamItems(state)).flatMap(([id, entry]) =>
      entry === before[id] &&
      (lastCame.get(id) ?? 0) <= asked.answers &&
      wouldHold(entry) &&
      isUnchangedSince(state, queueSelector(asked.state), id)
        ? entry
        : [],
    ),
  );
}

const [ideas, quickActions] = [tableOf('tesks'), tableOf('quickActions')];

const isHere = (state: RootState, id: Id) => id in ideas(state) || id in quickActions(state);
