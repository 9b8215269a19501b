import type { Tesk } from 'app/data/teskKinds';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { idOf, tableOf, type Given } from '../framework';
import type { QuickAction } from '../quickActions/types';
import type { ImprovementIdea } from '../tesks/types';

/**
 * Under this id the queue keeps which item a finding becomes, so that the next start knows: null from the moment
 * the item goes out until there is an answer.
 */
export const itemIdOf = (findingId: Id) => `item of ${findingId}`;

export const itemOfFinding = (state: RootState, findingId: Id): Id | null | undefined =>
  state.queue?.idMapping[itemIdOf(findingId)];

/** Whether an item made here still lacks the solution of its finding: the next try goes on with it. */
export const isUnfinished = (state: RootState, findingId: Id, itemId: Id): boolean =>
  itemOfFinding(state, findingId) === itemId &&
  !tableOf('tesks')(state)[itemId] &&
  !tableOf('quickActions')(state)[itemId]?.afterPhase.solution;

/**
 * Gives the function that tells whether an item was made of a finding. Such an item has the finding's text both as
 * its name and as its problem. `isWriter`: the user has written in the item, so the same text proves nothing.
 */
export function itemsOfFindings(state: RootState): (item: Tesk, isWriter?: boolean) => boolean {
  const findings = Object.values(tableOf('findings')(state));
  const items = new Set(findings.map(({ teskId }) => teskId));
  const isTwice = (item: Tesk) => item.name !== '' && situationOf(item)?.startsWith(item.name);
  return (item, isWriter) => items.has(idOf(item)) || (!isWriter && Boolean(isTwice(item)));
}

export function situationOf(item: Tesk): string | undefined {
  const { beforePhase, cycle } = item as Given<QuickAction & ImprovementIdea>;
  return beforePhase?.situation ?? cycle?.relateProblem;
}
