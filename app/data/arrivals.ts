/**
 * Makes things on the back end once, although answers get lost. What always holds:
 *
 * - What may be on the back end is looked for before it is sent again.
 * - What has come from one capture is never taken for another's.
 * - Nothing older than a capture has come from it.
 * - A capture with photos is known by them alone.
 * - The device may not have stored all in time: after a start all that waits is in doubt.
 *
 * Captures without photos and with the same words are interchangeable: each takes the match that holds
 * most of it and nothing of another, the oldest first, so that none is left over and none is made twice.
 */
import type { SagaIterator } from 'redux-saga';
import { call, delay } from 'redux-saga/effects';

import { isRefused } from 'app/state/network/failures';
import { isOffline } from 'app/state/network/selectors';
import { isAhead } from 'app/state/network/serverClock';
import { getStore } from 'app/state/store';
import { readsAs } from 'app/utils/readsAs';
import type { Id, Time } from 'app/utils/types';

import { idOf } from './framework';
import type { MediaObject } from './photos/types';

/** The ids of the things of that name, or with that text, that the device knows. */
export const idsNamed = (
  name = '',
  table: Record<Id, { name?: string; situation?: string }>,
): Id[] =>
  Object.keys(table).filter((id) => readsAs(table[id]!.name ?? table[id]!.situation ?? '', name));

/** Something that is to be made once, with all by which to recognise the thing that came from it. */
export interface Capture {
  id: string;
  /** A thing made before this time can't have come from the capture. */
  since: Time;
  /** Nor can a thing made after this time. */
  until?: Time;
  /** Things that the device knew already: none of them has come from this capture. */
  known?: Id[];
  /** Every text that the capture has had. */
  texts: (string | undefined)[];
  /** The paths of all photos that the capture has had. */
  photos?: string[];
  /** Whether at least one of the photos goes along when the capture is sent. */
  hasPhotos?: boolean;
  /** The device's own time, if that was sent: a back end may keep or replace this time. */
  createdAt?: Time;
}

/** A thing on the back end, with the marks that the captures of its kind bear. */
export interface Sighting<Thing> {
  thing: Thing;
  text: string | undefined;
  createdAt: Time | undefined;
  photos?: MediaObject[];
  /** What else has been written in the thing. */
  notes?: string[];
  /** How many of the `notes` are among the changes of this capture that wait to be sent. */
  ownParts?: number;
  /** This very text waits to be sent for some capture. */
  isAwaited?: boolean;
  /** The thing holds something that waits to be sent for another capture. */
  isAnothers?: boolean;
}

/** Gives the things on the back end, as they were at this moment of the device's clock or later. */
type Look<Thing> = (notBefore: number) => SagaIterator<Sighting<Thing>[]>;

/** How far a list may lag behind what was made, in milliseconds. */
const LAG = 8_000;

/** Later than any time. */
const LAST: Time = '~';

/** What the earlier tries sent, as far as this run of the app has seen them. */
interface Doubt extends Partial<Pick<Capture, 'since' | 'known' | 'texts' | 'hasPhotos'>> {
  /** When the capture can have gone out for the last time. */
  at: number;
}

/** By the ids of the captures that the back end may have. */
const doubts = new Map<string, Doubt>();

/** The ids of the things that have come from captures of this device. */
const arrived = new Set<Id>();

/** Creations on their way, with the ids of their captures. */
const underWay = new Map<Promise<void>, string[]>();

export const isInDoubt = (id: string) =>
  doubts.has(id) || [...underWay.values()].some((ids) => ids.includes(id));

export const isCreationUnderWay = () => underWay.size > 0;

/** Begins afresh with the ids that the device has kept: of waiting captures, and of things already made. */
export function doubtAll(waiting: Id[], made: Id[]): void {
  arrived.clear();
  for (const id of made) arrived.add(id);
  for (const id of waiting) doubt({ id });
}

/** Notes that an earlier run of the app may have sent the capture. `since` and `known` of the first call count. */
export function doubt({ id, since, known }: Pick<Capture, 'id'> & Partial<Capture>): void {
  doubts.set(id, { since, known, ...doubts.get(id), at: Date.now() });
}

/**
 * Sends what makes these captures. They are in doubt until the back end accepts or refuses them: an answer
 * from a gateway, or a strange page, says nothing of the back end.
 */
export function* sendAll<Answer>(
  captures: Capture[],
  send: () => SagaIterator<Answer>,
): SagaIterator<Answer> {
  const before = captures.map(({ id }) => doubts.get(id));
  let end!: () => void;
  const sending = new Promise<void>((resolve) => (end = resolve));
  underWay.set(
    sending,
    captures.map(({ id }) => id),
  );
  let isDecided = false;
  try {
    const answer = yield* send();
    isDecided = true;
    return answer;
  } catch (error) {
    isDecided = isRefused(error);
    throw error;
  } finally {
    captures.forEach(({ id, ...capture }, i) => {
      const earlier = doubts.get(id);
      // The same comment may be on its way twice.
      if (isDecided && earlier === before[i]) doubts.delete(id);
      if (isDecided) return;
      const { since = capture.since, known = capture.known } = earlier ?? {};
      const { texts = [], hasPhotos = true } = earlier ?? {};
      doubts.set(id, {
        since,
        known,
        texts: [...texts, ...capture.texts],
        hasPhotos: hasPhotos && capture.hasPhotos,
        at: Date.now(),
      });
    });
    underWay.delete(sending);
    end();
  }
}

/** Makes one thing. */
export function* send<Thing extends object>(
  capture: Capture,
  create: () => SagaIterator<Thing>,
): SagaIterator<Thing> {
  return yield* sendAll([capture], function* () {
    const thing = yield* create();
    if (arrived.has(idOf(thing)!)) throw new Error('This is the answer to another creation');
    arrived.add(idOf(thing)!);
    return thing;
  });
}

/**
 * Finds the thing that an earlier try has made; without such a try the back end isn't asked. `finish` does what
 * is still to be done with the thing: if that fails, the next try has to find the thing again.
 */
export function* findSent<Thing extends object>(
  capture: Capture,
  look: Look<Thing>,
  finish?: (thing: Thing) => SagaIterator<Thing>,
): SagaIterator<Thing | undefined> {
  const doubt = doubts.get(capture.id);
  if (!doubt) return undefined;
  const caughtUp = doubt.at + LAG;
  let found = yield* lookOnce(capture, look, doubt.at);
  if (!found) {
    const rest = caughtUp - Date.now();
    if (rest > 0) yield delay(Math.min(rest, LAG)); // the clock may have been set meanwhile
    found = yield* lookOnce(capture, look, caughtUp);
  }
  if (found && finish) found = yield* finish(found);
  if (found) claim(capture, found);
  return found;
}

/** Makes a thing for which somebody waits: if the answer is lost, the thing is looked for at once. */
export function* sendNow<Thing extends object>(
  capture: Capture,
  create: () => SagaIterator<Thing>,
  look: Look<Thing>,
): SagaIterator<Thing> {
  try {
    return yield* send(capture, create);
  } catch (error) {
    const doubt = doubts.get(capture.id);
    // A phone that knows that it is offline keeps nobody waiting: the next try looks for the thing.
    const canLook = doubt && !isOffline(getStore().getState());
    const made = canLook && (yield* lookOnce(capture, look, doubt.at));
    if (!made) throw error;
    claim(capture, made);
    return made;
  }
}

function* lookOnce<Thing extends object>(
  capture: Capture,
  look: Look<Thing>,
  notBefore: number,
): SagaIterator<Thing | undefined> {
  yield* untilAnswered(); // one of these creations may be that of this capture
  const sightings = yield* look(notBefore);
  yield* untilAnswered(); // what was seen may have come from a creation that began meanwhile
  return recognise(capture, sightings);
}

function* untilAnswered(): SagaIterator<void> {
  while (underWay.size > 0) yield call(() => Promise.all(underWay.keys()));
}

/** Finds the thing that has come from this capture. */
export function recognise<Thing extends object>(
  { id, photos = [], createdAt, ...capture }: Capture,
  sightings: Sighting<Thing>[],
): Thing | undefined {
  const doubt: Partial<Doubt> = doubts.get(id) ?? {};
  const { since = capture.since, known = capture.known ?? [], texts = [] } = doubt;
  const { hasPhotos = capture.hasPhotos } = doubt;
  const isTaken = (thingId: Id) => arrived.has(thingId) || known.includes(thingId);
  const free = sightings.filter(({ thing }) => !isTaken(idOf(thing)!));
  const own = free.find((one) => one.photos?.some((photo) => fileOf(photo, photos)));
  if (own || hasPhotos) return own?.thing;
  const words = [...capture.texts, ...texts];
  const alike = free.filter(({ text }) =>
    words.some((own) => own === text || (own && text && readsAs(text, own))),
  );
  const ofThatMoment = createdAt ? alike.find((one) => one.createdAt === createdAt) : undefined;
  const { until = LAST } = capture;
  const isNew = ({ createdAt: time = '' }: Sighting<Thing>) =>
    time > since && time < until && !isAhead(time);
  const possible = alike.filter((one) => !one.isAnothers && isNew(one));
  const literal = possible.filter(({ text }) => words.some((own) => own?.trim() === text?.trim()));
  // A thing called "Leak!" reads like "Leak?", but has come from the capture that is called "Leak!".
  const best = literal.length > 0 ? literal : possible.filter((one) => !one.isAwaited);
  return (ofThatMoment ?? best.reduce(likelier, best[0]))?.thing;
}

/** Notes that this thing has come from this capture, so that no other capture takes it for its own. */
export function claim({ id }: Capture, thing: object): void {
  doubts.delete(id);
  arrived.add(idOf(thing)!);
}

/**
 * The thing with most of the capture's notes comes first, then one without photos, as this capture has none,
 * then the oldest.
 */
function likelier<Thing>(a: Sighting<Thing> | undefined, b: Sighting<Thing>): Sighting<Thing> {
  const [partsOfA, partsOfB] = [a?.ownParts ?? 0, b.ownParts ?? 0];
  const isFirst = partsOfA === partsOfB ? a && rank(a) < rank(b) : partsOfA > partsOfB;
  return a && isFirst ? a : b;
}

const rank = ({ photos = [], createdAt }: Sighting<unknown>) =>
  `${photos.length > 0 ? 1 : 0} ${createdAt}`;

/** The file on this device from which the back end has its photo; files have names of their own. */
export const fileOf = ({ originalFileName }: MediaObject, paths: string[]) =>
  paths.find((path) => path.endsWith(`/${originalFileName}`));
