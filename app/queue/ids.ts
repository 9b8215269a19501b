import { isLocal } from 'app/data/framework';
import type { Id } from 'app/utils/types';

import { ENTITIES } from './constants';
import type { QueueJob, QueueState } from './types';

type IdMapping = QueueState['idMapping'];

const inverted = new WeakMap<IdMapping, Map<Id, Id>>();

/** The id under which the device made the item, or the id itself. */
export function localForm(idMapping: IdMapping, id: Id): Id {
  let locals = inverted.get(idMapping);
  if (!locals) {
    locals = new Map();
    for (const [local, remote] of Object.entries(idMapping)) {
      // An item that had to be created again is also known by its earlier id on the back end.
      const isEarlier = remote !== null && isLocal(remote);
      if (!locals.has(local)) locals.set(local, isEarlier ? remote : local);
      if (remote && !locals.has(remote)) locals.set(remote, local);
    }
    inverted.set(idMapping, locals);
  }
  return locals.get(id) ?? id;
}

/** The back end's id; until there is one, null or the id as given. */
export function remoteForm(idMapping: IdMapping, id: Id): Id | null {
  const remote = idMapping[id];
  if (remote === undefined) return id;
  return remote && isLocal(remote) ? remoteForm(idMapping, remote) : remote;
}

/** An item made here may have two jobs: one under each form of its id, the local one first. */
export function jobsOf({ jobs, idMapping }: QueueState, id: Id): QueueJob[] {
  const ids = new Set([localForm(idMapping, id), remoteForm(idMapping, id) ?? id]);
  return [...ids].flatMap((one) => jobs[one] ?? []);
}

/** The jobs of findings that were raised in this routine and wait by themselves. */
export function jobsWithin({ jobs, idMapping }: QueueState, id: Id): QueueJob[] {
  const routine = localForm(idMapping, id);
  return Object.values(jobs).filter(
    ({ entity, tasks }) =>
      entity === ENTITIES.FINDING &&
      tasks.some(({ data }) => localForm(idMapping, data.routine as Id) === routine),
  );
}
