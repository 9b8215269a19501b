import type { Id } from 'app/utils/types';

/** Where a page begins, and whether it is fetched for new records at the top of the list. */
export interface Place {
  from: number;
  isOnTop: boolean;
}

/**
 * Keeps how far a list of the back end has been read since its first page. Meanwhile others add records at its top
 * and delete some anywhere; only the changed total tells. Then some pages are read twice, so that none is missed.
 */
export function createReading(pageSize: number) {
  const listed = new Set<Id>();
  let next = 0;
  /** Where the latest page begins. */
  let last = 0;
  let total = Infinity;
  /** Whether a page has brought nothing new, and the total promises no more. */
  let isOver = false;
  /** New records at the top that are still to be read. */
  let fresh = { from: 0, count: 0 };

  return {
    hasBegun: () => next > 0 || listed.size > 0,
    /** Whether this record has come. */
    has: (id: Id) => listed.has(id),
    hasAll: () => isOver || next >= total,

    /** Where the next page begins; nowhere once all has come, unless the total doesn't count (`isEndless`). */
    nextPlace(isEndless = false): Place | undefined {
      if (fresh.count > 0) return { from: fresh.from, isOnTop: true };
      if (isOver || (next >= total && !isEndless)) return undefined;
      return { from: next, isOnTop: false };
    },

    /** Goes on with the page that came last, as the back end has it by now. */
    stepBack(): void {
      next = last;
      isOver = false;
    },

    /** Takes in a page; tells whether more has to be read, as records may have been missed. */
    take({ from, isOnTop }: Place, ids: Id[], length: number): boolean {
      const change = length < Infinity && total < Infinity ? length - total : 0;
      const came = Math.max(0, change);
      const gone = Math.max(0, -change);
      fresh.count += came;
      if (isOnTop) {
        next = Math.max(0, next + change);
        const count = fresh.count - pageSize;
        fresh = count > 0 ? { from: from + pageSize, count } : { from: 0, count: 0 };
      } else {
        last = from;
        const isPastEnd = ids.length === 0 || length === Infinity || from >= length;
        isOver = change === 0 && isPastEnd && ids.every((id) => listed.has(id));
        // For each deleted record another one may have moved up into the earlier pages.
        next = gone ? Math.max(0, from - gone) : from + Math.max(pageSize, came);
      }
      for (const id of ids) listed.add(id);
      total = length;
      return gone > 0 || fresh.count > 0;
    },

    /** Notes that so many of the listed records were removed on this device: the back end lacks them too. */
    lose(count: number): void {
      const gone = Math.min(next, count);
      next -= gone;
      total -= gone;
    },
  };
}
