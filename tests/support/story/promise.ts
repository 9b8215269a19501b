// What the queue promises: whatever a person captured is on the back end once, whole, in order and with
// its photos, or it visibly waits.
import { findingsByRoutineId } from 'app/data/findings/selectors';
import type { Finding } from 'app/data/findings/types';
import { idsOf as namesOf, recordsOf, type Read } from 'app/data/framework';
import { routineById } from 'app/data/routines/selectors';
import { entitySyncStatus, hasPendingJobs } from 'app/queue/selectors';

import type { FindingRecord } from '../../../backend/database';
import { disk } from '../memoryFiles';
import { BrokenPromise } from './BrokenPromise';
import { findSlip } from './desk';
import { findDifference, idsOf, isTooOften } from './entered';
import { pathOf } from './photos';
import type { Scene } from './scene';

/** What must hold at any moment. */
export function checkNow(scene: Scene): void {
  const { db } = scene.world;
  // Deliberately coarse: one waiting job of any routine or finding excuses all routines from the
  // comparison below.
  const isRoutineWaiting = scene
    .jobs()
    .some(({ entity, tasks }) => ['routine', 'finding'].includes(entity) && tasks.length > 0);

  // Comes first, because the checks below rely on the server ids.
  scene.learnIds();
  const slip = findSlip(scene);
  if (slip) throw new BrokenPromise(slip);
  for (const item of scene.entered) {
    if (item.isDeleted) continue;
    if (isTooOften(db, item)) throw new BrokenPromise(`"${item.name}" was made twice`);
    // Two twins that are both unsent have equal, empty server ids, which is why the next line also
    // asks for a server id.
    const isOne = item.twins.some((twin) => twin !== item && twin.serverId === item.serverId);
    if (isOne && item.serverId) throw new BrokenPromise(`Two of "${item.name}" became one`);
    const photos = [...item.photos, ...item.findings.flatMap((finding) => finding.photos)];
    // A photo may leave the phone only after it has been uploaded; one of the two places must have
    // it.
    const lost = photos.find((name) => !disk.files.has(pathOf(name)) && !scene.isUploaded(name));
    if (lost) throw new BrokenPromise(`${lost} is lost`);

    // Only an item that claims to be synced is held against the back end. One that visibly waits
    // may still differ.
    const isWaiting =
      item.owner !== scene.owner || // it is put aside
      entitySyncStatus(scene.state(), scene.idOf(item)) !== 'synced' ||
      (item.kind === 'routine' && isRoutineWaiting);
    const difference = !isWaiting && findDifference(db, item);
    if (difference) throw new BrokenPromise(`Shown as synced: ${difference}`);
  }
}

/** What must hold once all that the person with the phone did could be sent. */
export function checkEnd(scene: Scene): void {
  // Stricter than checkNow: nothing may wait, so each item is compared without excuse, and it must
  // show as synced under its first id as well as under every id the back end has for it.
  const { db } = scene.world;
  if (hasPendingJobs(scene.state())) throw new BrokenPromise('Something waits again');
  checkNow(scene);
  for (const item of scene.mine()) {
    const difference = findDifference(db, item);
    if (difference) throw new BrokenPromise(`In the end ${difference}`);
    for (const id of [item.id, ...idsOf(db, item)]) {
      const status = entitySyncStatus(scene.state(), id);
      if (status !== 'synced') {
        throw new BrokenPromise(`In the end "${item.name}" shows "${status}"`);
      }
    }
  }
  const left = photosForNothing(scene)[0];
  if (left) throw new BrokenPromise(`${left} stays on the phone for nothing`);
}

/** The person's photos that the back end has, and that no record names which anybody could open. */
function photosForNothing(scene: Scene): string[] {
  const { data, queue } = scene.state();
  const records = Object.values(data).flatMap((table) => Object.entries(table));
  // A record filed under an id that the queue has mapped to another is left out, so a photo named
  // only there counts as left over.
  const read = records.filter(([id]) => !queue.idMapping[id]);
  // A photo is still needed if its name occurs anywhere in this text, be it in a record, a waiting
  // job or something sent.
  const named = JSON.stringify([read, queue.jobs, queue.sent]);
  return [...disk.files.keys()]
    .map((path) => path.replace(pathOf(''), ''))
    .filter((name) => name.startsWith(`photo-${scene.owner}`))
    .filter((name) => scene.isUploaded(name) && !named.includes(name));
}

/** What the phone shows of the findings is what the back end has. */
export function checkShown(scene: Scene): void {
  const { db } = scene.world;
  for (const item of scene.mine()) {
    // Items that are no routines, or that the phone does not have, find nothing here and are
    // skipped.
    const routine = routineById(scene.state(), scene.idOf(item));
    if (!routine) continue;
    const held = db.findings.all().filter((one) => one.routine === routine.id);
    // Sorted on both sides, so the order of the findings does not count.
    const wanted = held.map(inShort).sort().join();
    // The phone lists findings in two ways, inside the routine and through the selector, and both
    // must agree with the back end.
    for (const shown of [
      recordsOf(routine.findings),
      findingsByRoutineId(scene.state(), routine.id),
    ]) {
      const found = shown.map(inShort).sort().join();
      if (found !== wanted) throw new BrokenPromise(`"${item.name}" shows ${found}, not ${wanted}`);
    }
  }
}

/**
 * Brings the app's form and the back end's record to one comparable line. Since join writes null
 * and undefined alike as nothing, a missing due date equals one that is null. The order of photos
 * and assignees does count.
 */
const inShort = ({ id, situation, media, assignees, ...own }: Read<Finding> | FindingRecord) =>
  [
    id,
    situation,
    ...namesOf(media),
    ...namesOf(assignees),
    own.dueDate,
    own.teskType,
    own.teskId,
  ].join(' ');
