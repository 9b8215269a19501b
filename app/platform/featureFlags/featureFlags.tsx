import {
  Children,
  createContext,
  isValidElement,
  ReactElement,
  ReactNode,
  useContext,
  useSyncExternalStore,
} from 'react';

import type { FlagClient, FlagUser } from './flagClient';

export { createFlagClient } from './flagClient';
export type { FlagClient, FlagClientSettings, FlagUser } from './flagClient';

const FlagContext = createContext<{ client: FlagClient; user: FlagUser } | null>(null);

type ProviderProps = { client: FlagClient; user: FlagUser; children: ReactNode };

/** Everything beneath it asks about this user. */
export function FlagProvider({ client, user, children }: ProviderProps) {
  return <FlagContext value={{ client, user }}>{children}</FlagContext>;
}

/** Whether a feature is on for the provider's user, as the first element. */
export function useFeature(feature: string): [isOn: boolean] {
  const isOn = useFlag((client, user) => client.isFeatureOn(feature, user)) ?? false;
  return [isOn];
}

/** Which variation of an experiment the provider's user sees; null when they aren't part of it. */
export function useExperiment(experiment: string): [variation: string | null] {
  const variation = useFlag((client, user) => client.variationOf(experiment, user)) ?? null;
  return [variation];
}

type FeatureProps = { feature: string; children: ReactNode | ((isOn: boolean) => ReactNode) };

/** Shows its content while the feature is on, or what its function makes of the answer. */
export function Feature({ feature, children }: FeatureProps) {
  const [isOn] = useFeature(feature);
  if (typeof children === 'function') return children(isOn);
  return isOn ? children : null;
}

type VariationProps = { variation?: string; default?: boolean; children: ReactNode };

/** Content for one variation, or for everybody else when it is the default. Only in `Experiment`. */
export function Variation({ children }: VariationProps) {
  return children;
}

/** Shows the one `Variation` in it that the user is to see. */
export function Experiment({ experiment, children }: { experiment: string; children: ReactNode }) {
  const [variation] = useExperiment(experiment);
  const options = Children.toArray(children).filter(
    (child): child is ReactElement<VariationProps> => isValidElement(child),
  );
  const chosen = options.find(({ props }) => variation !== null && props.variation === variation);
  return chosen ?? options.find(({ props }) => props.default) ?? null;
}

function useFlag<T>(read: (client: FlagClient, user: FlagUser) => T): T | undefined {
  const context = useContext(FlagContext);
  return useSyncExternalStore(context?.client.subscribe ?? never, () =>
    context ? read(context.client, context.user) : undefined,
  );
}

const never = () => () => undefined;
