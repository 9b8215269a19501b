import { observable } from './observable';
import type * as Native from './onlyTab';

const MOMENT = 500; // milliseconds that a page which loads anew may take to let go

export const isOpenElsewhere: typeof Native.isOpenElsewhere = observable(false);

export function becomeOnlyTab(): Promise<void> {
  const { locks } = navigator;
  if (!locks) return Promise.resolve(); // pages without encryption, and old browsers
  // A page that comes back from the browser's memory has lost its place meanwhile.
  window.addEventListener('pageshow', ({ persisted }) => persisted && window.location.reload());
  return new Promise((resolve) => {
    const timer = setTimeout(() => isOpenElsewhere.set(true), MOMENT);
    void locks.request('tovima', () => {
      clearTimeout(timer);
      isOpenElsewhere.set(false);
      resolve();
      return new Promise(() => undefined); // held until the page is gone
    });
  });
}
