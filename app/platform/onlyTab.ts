import { observable } from './observable';

/** Whether another tab of the browser has the app, so that this one has to wait. */
export const isOpenElsewhere = observable(false);

/** Completes as soon as no other tab has the app; a phone opens it only once. */
export async function becomeOnlyTab(): Promise<void> {}
