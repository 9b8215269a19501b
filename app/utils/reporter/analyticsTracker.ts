import {
  identify,
  resetAnalytics,
  sendEvent,
  setSuperProperties,
  startAnalytics,
} from 'app/platform/analytics';

import { AppConfig, FeatureToggles } from '../config';
import { createTurns } from '../createTurns';

import type * as events from './events';

type EventName = (typeof events)[keyof typeof events];

type EventProperties = Record<string, unknown>;

/** What goes along with every event, the identity included. */
interface SuperProperties extends EventProperties {
  userId?: string;
}

let started: Promise<void> | undefined;
let isEnabled = false;
let superProperties: SuperProperties | null = null;
const inTurn = createTurns();

/** Sends events once somebody has agreed to it; what is tracked before or after is dropped. */
export const analyticsTracker = {
  async track(name: EventName, properties: EventProperties = {}): Promise<void> {
    if (!FeatureToggles.mixpanel || !isEnabled) return;
    const identity = superProperties; // the end of a session is still an event of its user
    await inTurn(async () => {
      await start();
      // An opt-out made meanwhile counts.
      if (!isEnabled) return;
      await identify(identity?.userId ?? null);
      await setSuperProperties(identity ?? {});
      await sendEvent(name, properties);
    });
  },

  async enable(properties: SuperProperties): Promise<void> {
    isEnabled = true;
    superProperties = properties;
    await start();
  },

  disable(): void {
    isEnabled = false;
  },

  /** The next events are anonymous. */
  async reset(): Promise<void> {
    superProperties = null;
    await inTurn(async () => {
      if (started) await resetAnalytics();
    });
  },
};

function start(): Promise<void> {
  started ??= Promise.resolve(startAnalytics(AppConfig.mixpanelToken)).catch((error) => {
    started = undefined;
    throw error;
  });
  return started;
}
