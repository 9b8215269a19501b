// What of a phone's work has reached the back end of a flow.
import assert from 'node:assert/strict';

import type { ImprovementIdea } from 'app/data/tesks/types';
import { theBackend, thePage } from './phone';

interface Held {
  id: string;
  name: string;
  image: { originalFileName: string } | null;
  /** The whole item. */
  metadata: Pick<ImprovementIdea, 'categories'> & Partial<Pick<ImprovementIdea, 'cycle'>>;
}

/** What the back end has by now of the wanted items. */
export async function held(session: string, wanted: string[]): Promise<Held[]> {
  const path = '/stream/5eed02000000000000000001/tesks/?limit=50';
  const { results } = await theBackend().get<{ results: Held[] }>(path, session);
  return results.filter(({ name }) => wanted.includes(name));
}

/** Completes when each of so many names is there, some of them perhaps twice. */
export async function untilHeld(session: string, wanted: string[], count: number): Promise<Held[]> {
  for (let tries = 0; tries < 300; tries++) {
    const items = await held(session, wanted);
    if (new Set(items.map(({ name }) => name)).size >= count) return items;
    await thePage().waitForTimeout(100);
  }
  return assert.fail(`The back end never got ${count} of what was created offline.`);
}
