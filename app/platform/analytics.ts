import type { Mixpanel } from 'mixpanel-react-native';
import { Platform } from 'react-native';

export type AnalyticsProperties = Record<string, unknown>;

let client: Mixpanel | undefined;
/** Undefined until the first `identify`: an earlier run may have left its user behind. */
let identity: string | null | undefined;

/** Starts the service with the project's token. Without a token it stays off. */
export async function startAnalytics(token: string): Promise<void> {
  if (!token || client) return;
  const { Mixpanel } = await import('mixpanel-react-native');
  const started =
    Platform.OS === 'web' ? new Mixpanel(token, false, false) : new Mixpanel(token, false);
  await started.init();
  client = started;
}

/** Whose events the next ones are; null makes them anonymous. */
export async function identify(userId: string | null): Promise<void> {
  if (!client || userId === identity) return;
  if (userId === null) await forget(client);
  else await client.identify(userId);
  identity = userId;
}

/** Properties of every later event, in place of those set before. */
export async function setSuperProperties(properties: AnalyticsProperties): Promise<void> {
  client?.clearSuperProperties();
  client?.registerSuperProperties(properties);
}

export async function sendEvent(name: string, properties: AnalyticsProperties = {}): Promise<void> {
  client?.track(name, properties);
}

/** Forgets the user and the super properties. */
export async function resetAnalytics(): Promise<void> {
  if (client) await forget(client);
  identity = null;
}

/** The client's own `reset` doesn't say when it is done, and an event sent meanwhile names the old user. */
async function forget(mixpanel: Mixpanel): Promise<void> {
  const { mixpanelImpl, token } = mixpanel as any;
  await mixpanelImpl.reset(token);
}
