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
import { isAhead } from 'app/state/network/serverClock';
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

/** Something that is to be made once, and all by which it can be known again. */
export interface Capture {
  /** Tells it from all others. */
  id: string;
  /** Nothing that was there by then can have come from it. */
  since: Time;
  /** Nor anything that was made later. */
  until?: Time;
  /** What the device knew already: none of it can have come from this. */
  known?: Id[];
  /** Every text that it has had. */
  texts: (string | undefined)[];
  /** The paths of all photos that it has had. */
  photos?: string[];
  /** At least one of them has gone along, if it was sent. */
  hasPhotos?: boolean;
  /** The device's own time, if that was sent: a back end may keep it or replace it. */
  createdAt?: Time;
}

/** A thing on the back end, with the marks that the captures of its kind bear. */
export interface Sighting<Thing> {
  thing: Thing;
  text: string | undefined;
  createdAt: Time | undefined;
  photos?: MediaObject[];
  /** What else has been written there. */
  notes?: string[];
  /** How much of that waits to be written there by this capture. */
  ownParts?: number;
  /** It holds what waits for another one. */
  isAnothers?: boolean;
}

/** Gives what there is, as the back end had it at this moment of the device's clock or later. */
type Look<Thing> = (notBefore: number) => SagaIterator<Sighting<Thing>[]>;

/** Lists may lag that far behind, in milliseconds. */
const LAG = 8_000;

/** Later than any time. */
const LAST: Time = '~';

/** What the earlier tries were, as far as this run of the app has seen them. */
interface Doubt extends Partial<Pick<Capture, 'since' | 'known' | 'texts' | 'hasPhotos'>> {
  /** When it can have gone out for the last time. */
  at: number;
}

/** What the back end may have, by the ids of the captures. */
const doubts = new Map<string, Doubt>();

/** What has come from the captures of this device. */
const arrived = new Set<Id>();

/** Creations on their way, with the ids of their captures. */
const underWay = new Map<Promise<void>, string[]>();

export const isInDoubt = (id: string) =>
  doubts.has(id) || [...underWay.values()].some((ids) => ids.includes(id));

export const isCreationUnderWay = () => underWay.size > 0;

/** Begins afresh with what the device has kept: the captures that wait, and what has come from others. */
export function doubtAll(waiting: Id[], made: Id[]): void {
  arrived.clear();
  for (const id of made) arrived.add(id);
  for (const id of waiting) doubt({ id });
}

/** An earlier run of the app may have sent it. Where that is so of several alike, the first one counts. */
export function doubt({ id, since, known }: Pick<Capture, 'id'> & Partial<Capture>): void {
  doubts.set(id, { since, known, ...doubts.get(id), at: Date.now() });
}

/**
 * Sends what makes these captures. They are in doubt until the back end accepts or refuses them: a
 * gateway's word is none of its own, nor is a strange page.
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
 * What an earlier try has made. Nobody is asked where there was none. It counts as found once `finish` is done
 * with it, which gives it as it is after that: where this fails, the next try has to find it again.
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

/** Makes a thing for which somebody waits: a lost answer is looked for at once. */
export function* sendNow<Thing extends object>(
  capture: Capture,
  create: () => SagaIterator<Thing>,
  look: Look<Thing>,
): SagaIterator<Thing> {
  try {
    return yield* send(capture, create);
  } catch (error) {
    const doubt = doubts.get(capture.id);
    const made = doubt && (yield* lookOnce(capture, look, doubt.at));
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
  yield* untilAnswered(); // it may be among them
  const sightings = yield* look(notBefore);
  yield* untilAnswered(); // what came up meanwhile may have come from another one
  return recognise(capture, sightings);
}

function* untilAnswered(): SagaIterator<void> {
  while (underWay.size > 0) yield call(() => Promise.all(underWay.keys()));
}

/** Finds what has come from this capture. */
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
  const literal = possible.filter(({ text }) => words.includes(text));
  const best = literal.length > 0 ? literal : possible;
  return (ofThatMoment ?? best.reduce(likelier, best[0]))?.thing;
}

/** This thing has come from this capture: from now on it can't be taken for another one's. */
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
