import { idOf } from 'app/data/framework';
import type { OrganizationClient } from 'app/data/organizations/organizationClient';
import type { QuickAction } from 'app/data/quickActions/types';
import type { StreamItem } from 'app/data/streamItems/types';
import type { ImprovementIdea } from 'app/data/tesks/types';
import type { HttpError } from 'app/state/network/types';
import type { Id } from 'app/utils/types';

import type { Finding } from './types';

/** Null while nobody knows whether the back end has made the item. */
type Unfinished<Item> = Map<string, Item | null>;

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
    (item) => item && idOf(item) === itemId,
  );

/** Somebody may have deleted the item meanwhile: the next try then needs a new one. */
export const forgetIfGone =
  (items: Unfinished<object>, key: string, refusals = [400, 404]) =>
  (error: HttpError): never => {
    if (refusals.includes(error.response?.status ?? 0)) items.delete(key);
    throw error;
  };

interface Creation {
  client: OrganizationClient;
  finding: Pick<Finding, 'createdAt'>;
  path: string;
  type: StreamItem['type'];
  body: { name: string } & Record<string, unknown>;
  me: Id;
}

/** Makes the item, unless an earlier try has: its answer may have been lost. */
export async function createOnce<Item extends object>(
  items: Unfinished<Item>,
  key: string,
  creation: Creation,
): Promise<Item> {
  const made = items.get(key) ?? (items.has(key) && (await findSent<Item>(creation)));
  if (!made) items.set(key, null);
  const item = made || (await creation.client.post<Item>(creation.path, creation.body));
  items.set(key, item);
  return item;
}

async function findSent<Item>({ client, finding, type, body, me }: Creation) {
  const own = await client.newestItems<Item>({ types: [type], owner: me });
  const sent = own.find(
    ({ name, createdAt }) => name === body.name && createdAt > (finding.createdAt ?? ''),
  );
  return sent?.metadata;
}
