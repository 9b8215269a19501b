import type { ReactSDKClient } from '@optimizely/react-sdk';

import { openTestDoor } from '../testDoor';
import { configurationOptions, loadFlagService } from './flagService';

/** When the first configuration is asked for anew, if the line has lost it; each later try comes twice as late. */
const FIRST_WAIT = 5000;
/** The longest wait between two tries: the service itself asks as often. */
const LONGEST_WAIT = 5 * 60_000;

export type FlagUser = { id?: string; attributes: Record<string, unknown> };

export type FlagClientSettings = {
  sdkKey: string;
  eventBatchSize: number;
  /** Milliseconds. */
  eventFlushInterval: number;
  /** What is on for everybody when there is no key. */
  features?: string[];
};

export type FlagClient = {
  isFeatureOn: (feature: string, user: FlagUser) => boolean;
  variationOf: (experiment: string, user: FlagUser) => string | null;
  /** Hears that answers may have changed. */
  subscribe: (listener: () => void) => () => void;
};

/** Until the service's configuration has loaded, and for a user without an id, everything is off. */
export function createFlagClient(settings: FlagClientSettings): FlagClient {
  return settings.sdkKey ? remoteClient(settings) : fixedClient(settings.features ?? []);
}

function fixedClient(features: string[]): FlagClient {
  const { subscribe, changed } = notifier();
  openTestDoor('setFeatures', (next: string[]) => {
    features = next;
    changed();
  });
  return {
    isFeatureOn: (feature) => features.includes(feature),
    variationOf: () => null,
    subscribe,
  };
}

function remoteClient(settings: FlagClientSettings): FlagClient {
  const { subscribe, changed } = notifier();
  let service: ReactSDKClient | undefined;
  // The service counts each question as an event, and screens ask at every render.
  let answers = new WeakMap<FlagUser, Record<string, unknown>>();

  function ask<T>(question: string, user: FlagUser, answer: (id: string, facts: Facts) => T) {
    if (!service || !user.id) return undefined;
    const given = answers.get(user) ?? {};
    answers.set(user, given);
    if (!(question in given)) given[question] = answer(user.id, factsOf(user));
    return given[question] as T;
  }

  void startService(settings, (ready) => {
    service = ready;
    answers = new WeakMap();
    changed();
  });

  return {
    isFeatureOn: (feature, user) =>
      ask(`feature ${feature}`, user, (id, facts) =>
        service?.isFeatureEnabled(feature, id, facts),
      ) ?? false,
    variationOf: (experiment, user) =>
      ask(`experiment ${experiment}`, user, (id, facts) =>
        service?.activate(experiment, id, facts),
      ) ?? null,
    subscribe,
  };
}

/**
 * `onConfiguration` is called for the first configuration and for each newer one. The service asks only every five
 * minutes. So if the first answer was lost, we ask again much earlier.
 */
async function startService(
  { sdkKey, eventBatchSize, eventFlushInterval }: FlagClientSettings,
  onConfiguration: (service: ReactSDKClient) => void,
): Promise<void> {
  const { createInstance, enums, setLogger } = await loadFlagService();
  setLogger(null);

  function start(wait: number) {
    const service = createInstance({
      sdkKey,
      datafileOptions: { autoUpdate: true, ...configurationOptions },
      eventBatchSize,
      eventFlushInterval,
      logLevel: 'error',
    });
    const tries = setInterval(() => {
      if (isAsking(service)) return; // a slow line: whoever begins anew gets the answer later still
      clearInterval(tries);
      void service.close();
      start(Math.min(2 * wait, LONGEST_WAIT));
    }, wait);
    service.notificationCenter.addNotificationListener(
      enums.NOTIFICATION_TYPES.OPTIMIZELY_CONFIG_UPDATE,
      () => {
        clearInterval(tries);
        onConfiguration(service);
      },
    );
  }
  start(FIRST_WAIT);
}

/** Whether a request is under way. The service doesn't offer this, and gives a request up after a minute. */
const isAsking = ({ client }: ReactSDKClient) =>
  Boolean((client as any)?.projectConfigManager?.datafileManager?.currentRequest);

type Facts = Record<string, string | number | boolean>;

/** The service refuses to answer when an attribute is a record, a list or undefined. */
function factsOf({ attributes }: FlagUser): Facts {
  const plain = Object.entries(attributes).filter(([, value]) =>
    ['string', 'number', 'boolean'].includes(typeof value),
  );
  return Object.fromEntries(plain) as Facts;
}

function notifier() {
  const listeners = new Set<() => void>();
  return {
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    changed: () => listeners.forEach((listener) => listener()),
  };
}
