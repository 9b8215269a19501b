import { lazy, type ComponentType } from 'react';

import { lateScript } from 'app/platform/lateScript.web';

import type { containersIndex as screensOfPhones } from '.';
import { firstScreens } from './firstScreens';
import type { laterScreens } from './laterScreens';

const later = lateScript(async () => (await import('./laterScreens')).laterScreens);

/** Once there are tabs: whoever loses the network right after the start still wants to go on. */
export const fetchLaterScreens = () => void later.load();

/** Has the names that phones have. Only whoever is quicker than the second script waits for it. */
export const containersIndex = new Proxy(firstScreens as typeof screensOfPhones, {
  get: (first, name: keyof typeof laterScreens) => first[name] ?? (() => laterScreen(name)),
});

const laterScreen = (name: keyof typeof laterScreens) =>
  later.get()?.[name]() ??
  lazy(async () => ({ default: (await later.load())[name]() as ComponentType }));
