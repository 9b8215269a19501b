import { idOf } from 'app/data/framework';
import type { OrganizationClient } from 'app/data/organizations/organizationClient';
import type { QuickAction } from 'app/data/quickActions/types';
import type { StreamItem } from 'app/data/streamItems/types';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { isAnswered } from 'app/state/network/isMissing';
import { earliestArrival } from 'app/state/network/serverClock';
import type { HttpError } from 'app/state/network/types';
import type { Id, Time } from 'app/utils/types';

/** Without an item nobody knows whether the back end has made one. */
type Unfinished<Item> = Map<string, { since: Time; item?: Item }>;

/**
 * Items whose finding is not fully addressed yet, by person and finding. When the creation or a step
 * after it fails, the next try goes on with the same item instead of making another.
 */
export const unfinished = {
  quickActions: new Map() as Unfinished<QuickAction>,
  improvementIdeas: new Map() as Unfinished<ImprovementIdea>,
};

/** Whether the next try goes on with this item. */
export const isUnfinished = (itemId: Id) =>
  [...unfinished.quickActions.values(), ...unfinished.improvementIdeas.values()].some(
    ({ item }) => item && idOf(item) === itemId,
  );

/** Somebody may have deleted the item meanwhile: the next try then needs a new one. */
export const forgetIfGone =
  (items: Map<string, unknown>, key: string, refusals = [400, 404]) =>
  (error: HttpError): never => {
    if (refusals.includes(error.response?.status ?? 0)) items.delete(key);
    throw error;
  };

interface Creation {
  client: OrganizationClient;
  me: Id;
  /** Items that other findings have become. */
  taken: Set<Id>;
  type: StreamItem['type'];
  path: string;
  body: { name: string } & Record<string, unknown>;
}

/** Makes the item, unless an earlier try has: its answer may have been lost. */
export async function createOnce<Item extends object>(
  items: Unfinished<Item>,
  key: string,
  creation: Creation,
): Promise<Item> {
  const earlier = items.get(key);
  const since = earlier?.since ?? earliestArrival();
  const made = earlier && (earlier.item ?? (await findSent<Item>(creation, since)));
  items.set(key, { since, item: made });
  const item = made ?? (await send<Item>(creation, since));
  items.set(key, { since, item });
  return item;
}

async function send<Item>(creation: Creation, since: Time): Promise<Item> {
  const { client, path, body } = creation;
  try {
    return await client.post<Item>(path, body);
  } catch (error) {
    const sent = isAnswered(error) ? undefined : await findSent<Item>(creation, since);
    if (!sent) throw error;
    return sent;
  }
}

async function findSent<Item>({ client, taken, type, body, me }: Creation, since: Time) {
  const own = await client.newestItems<Item>({ types: [type], owner: me });
  const sent = own.find(
    ({ id, name, createdAt }) => name === body.name && createdAt >= since && !taken.has(id),
  );
  return sent?.metadata;
}
