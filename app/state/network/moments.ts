import type { RootState } from 'app/state/store';

/** When something was asked of the back end: its answer may know nothing of what came after. */
export interface Moment {
  state: RootState; // only with what it says of records, so that no answer keeps older ones alive
  order: number; // counts up, no clock
  /** By the clock of the device. */
  at: number;
}

let last = 0;

/** Numbers what happens, in its order. */
export const nextNumber = () => (last += 1);

const moments = new WeakMap<object, Moment>();

/** To be called as the request goes out; the result is to be called with the answer. */
export function noteMoment({ data, queue }: RootState): (answer: unknown) => void {
  const state = { data, queue } as RootState;
  const moment: Moment = { state, order: nextNumber(), at: Date.now() };
  return (answer) => {
    if (typeof answer === 'object' && answer) moments.set(answer, moment);
  };
}

/** When this very answer was asked for. A copy of it, or a part, tells nothing. */
export function momentOf(answer: object): Moment {
  const moment = moments.get(answer);
  if (!moment) throw new Error('This is no answer of the back end.');
  return moment;
}
