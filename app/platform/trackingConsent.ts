import {
  getTrackingPermissionsAsync,
  isAvailable,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';

import { askInTurn } from './lifecycle';

export type TrackingStatus =
  'authorized' | 'unavailable' | 'not-determined' | 'denied' | 'restricted';

/** What the user answered so far, without asking. "unavailable": this system has no such consent. */
export async function trackingStatus(): Promise<TrackingStatus> {
  return isAvailable() ? STATUSES[(await getTrackingPermissionsAsync()).status] : 'unavailable';
}

/** Asks the user; a system that already has an answer gives it without asking again. */
export async function requestTracking(): Promise<TrackingStatus> {
  if (!isAvailable()) return 'unavailable';
  return STATUSES[(await askInTurn(requestTrackingPermissionsAsync)).status];
}

const STATUSES = {
  granted: 'authorized',
  undetermined: 'not-determined',
  denied: 'denied',
} as const;
