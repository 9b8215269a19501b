// Ideas and quick actions seen as one thing: feed, points, coach load and teams ask the same of both.
import type { Id } from 'app/utils/types';
import type { Database, Item } from './database';
import { refuse } from './errors';

export function itemsOf(db: Database, organization: Id): Item[] {
  return [...db.ideas.of(organization), ...db.quickActions.of(organization)];
}

export function findItem(db: Database, id: Id, organization: Id): Item {
  // An id that is not among the ideas is looked for among the quick actions. Both `has` calls ask
  // by id alone; the organization comes in only with `find`.
  const table = db.ideas.has(id) ? db.ideas : db.quickActions;
  if (!table.has(id)) refuse(404, `There is no item ${id}`);
  return table.find(id, organization);
}

export const isItem = (db: Database, id: Id): boolean =>
  db.ideas.has(id) || db.quickActions.has(id);

export function teamOf(item: Item) {
  const { owner, coach, collaborators } = item.type === 'quickAction' ? item.team : item;
  return { owner, coach, collaborators };
}

/**
 * Owner first, without an empty coach, and each person once: owner 1, no coach and collaborators 2
 * and 1 give 1, 2.
 */
export function peopleOf(item: Item): Id[] {
  const { owner, coach, collaborators } = teamOf(item);
  return [...new Set([owner, ...(coach ? [coach] : []), ...collaborators])];
}

export function placeOf(item: Item) {
  if (item.type === 'quickAction') {
    // `tags` is renamed so that both kinds offer `siteAttributes`; the rest of the location is
    // passed on as it is.
    const { tags, ...place } = item.location;
    return { ...place, siteAttributes: tags };
  }
  const { businessUnit, country, site, siteAttributes } = item;
  return { businessUnit, country, site, siteAttributes };
}

export const statusOf = (item: Item): string =>
  item.type === 'quickAction' ? item.status : item.teskCondition;

/**
 * Ideas that ended as `failed` or `notImplemented` are neither completed nor in progress.
 */
export const isCompleted = (item: Item): boolean =>
  statusOf(item) === 'completed' || statusOf(item) === 'implemented';

export const isInProgress = (item: Item): boolean => statusOf(item) === 'inProgress';

export const completedAtOf = (item: Item) =>
  item.type === 'quickAction' ? item.completedAt : item.implementedAt;

export function photosOf(item: Item): Id[] {
  return item.type === 'quickAction'
    ? [...item.beforePhase.media, ...item.afterPhase.media]
    : [
        ...item.cycle.relatePhotos,
        ...(item.cycle.experimentPhotos ?? []),
        ...(item.cycle.expandPhotos ?? []),
      ];
}

/** 10 for each finished stage, 1 for each like. */
export function pointsOf(item: Item): number {
  // An idea with `experimentDone` filled, `verify` false and two likes has 10 * 2 + 2 = 22 points.
  return 10 * finishedStages(item).filter(Boolean).length + item.likedBy.length;
}

/**
 * Gives one raw value per stage, and the caller counts the truthy ones.
 */
function finishedStages(item: Item): unknown[] {
  if (item.type === 'quickAction') {
    const { beforePhase, afterPhase, reviewPhase } = item;
    return [beforePhase.situation, afterPhase.solution, reviewPhase.estimationExplanation];
  }
  const { cycle } = item;
  // The first stage needs all three texts. `verify` is compared with undefined because false is an
  // answer too and finishes its stage.
  return [
    cycle.relateProblem && cycle.relateIdea && cycle.relateResult,
    cycle.experimentDone,
    cycle.verify !== undefined,
    cycle.expandSustain,
    cycle.reviewComments,
  ];
}
