// What of the people's work has reached the back end of a flow.
import assert from 'node:assert/strict';

import type { ImprovementIdea } from 'app/data/tesks/types';

import { ALDER } from '../../backend/seed/ids';
import { sessionToken, theBackend, thePage } from './phone';

interface Held {
  id: string;
  name: string;
  image: { originalFileName: string; url: string } | null;
  /** The whole item. */
  metadata: Pick<ImprovementIdea, 'categories'> &
    Partial<Pick<ImprovementIdea, 'cycle' | 'validations__financial__isValidated'>>;
}

/**
 * What the back end answers to whoever has the phone in hand. In the path `{o}` stands for the
 * organisation's own address, `{org}` for its id alone.
 */
export async function askBackend<Answer>(path: string): Promise<Answer> {
  const address = path.replace('{o}', '/organizations/{org}').replace('{org}', ALDER);
  return theBackend().get<Answer>(address, await sessionToken());
}

/** Looks again and again until the back end has what is looked for. */
export async function untilThere<Found>(
  what: string,
  look: () => Promise<Found | undefined>,
): Promise<Found> {
  for (let tries = 0; tries < 300; tries++) {
    const found = await look();
    if (found) return found;
    await thePage().waitForTimeout(100);
  }
  return assert.fail(`The back end never got ${what}.`);
}

/** Whether people have made the record since the flow began. */
export const isNew = (record: { id: string } | { _id: string }): boolean =>
  !('id' in record ? record.id : record._id).startsWith('5eed');

/** What the back end has by now of the wanted items. */
export async function held(wanted: string[]): Promise<Held[]> {
  const { results } = await askBackend<{ results: Held[] }>('/stream/{org}/tesks/?limit=50');
  return results.filter(({ name }) => wanted.includes(name));
}

/** Completes when each of the names is there, or so many of them, some perhaps twice. */
export const untilHeld = (wanted: string[], count = wanted.length): Promise<Held[]> =>
  untilThere(`${count} of ${wanted.join(', ')}`, async () => {
    const items = await held(wanted);
    return new Set(items.map(({ name }) => name)).size >= count ? items : undefined;
  });
