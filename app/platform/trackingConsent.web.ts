import { openTestDoor } from './testDoor';
import type * as Native from './trackingConsent';

let status: Native.TrackingStatus = 'unavailable';
let answer: Native.TrackingStatus = 'unavailable';

/** Browsers have no such consent; a flow can pretend one, with the answer that the user will give. */
openTestDoor('trackingConsent', {
  set(now: Native.TrackingStatus, whenAsked: Native.TrackingStatus = now) {
    status = now;
    answer = whenAsked;
  },
});

export const trackingStatus: typeof Native.trackingStatus = async () => status;

export const requestTracking: typeof Native.requestTracking = async () => {
  if (status === 'not-determined') status = answer;
  return status;
};
