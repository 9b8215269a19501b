/*
 * Ends the app after every possible number of changes to an in-memory disk, starts it again and
 * checks what it finds there. `atEachEnd` repeats a story with one more change allowed each time,
 * `startApp` builds a new store and persistor over the same files, and `pass` gives waiting work
 * its turns. The rounds share `disk` and the variables outside a story, so each story resets its
 * own variables first. The stories cover plain saving, purging, states put aside and records of
 * another version.
 */
import { combineReducers, legacy_createStore as createStore, type UnknownAction } from 'redux';

import type { RootState } from 'app/state/store';

import { disk } from '../../../tests/support/memoryFiles';

import { STEPS, type Step } from './forms';
import { getPersistedReducer } from './persistedReducer';
import { createPersistor } from './persistor';

jest.mock('app/platform/alert');
// Each piece takes its time: a new "root" is written in many, and much happens meanwhile.
jest.mock('app/platform/cipher', () => {
  const plain = jest.requireActual('../../../tests/support/plainCipher');
  // Taken before the tests install fake timers, which would hold back a faked `setImmediate`. The
  // mock is hoisted above the rest of the file, so it can't use `turn` from below.
  const later = setImmediate;
  const sealText = (text: string) =>
    new Promise((resolve) => later(() => resolve(plain.sealText(text))));
  return { ...plain, sealText };
});

interface Saved {
  data: { tesks: Record<string, string> };
  session: { current: string };
}

const initial: Saved = { data: { tesks: {} }, session: { current: '' } };
/**
 * A reducer whose action type is the name of the slice and whose payload replaces the slice whole:
 * `{ type: 'session', payload: { current: 'anna' } }` signs in anna and leaves `data` alone.
 */
const slice =
  <Name extends keyof Saved>(name: Name) =>
  (state = initial[name], { type, payload }: UnknownAction) =>
    type === name ? (payload as Saved[Name]) : state;

/**
 * The real function, kept before `beforeEach` installs fake timers; `pass` would hang on the faked
 * one.
 */
const turn = setImmediate;

/** Lets time pass for what is under way; without a number, until all of it is done. */
async function pass(turns = 30) {
  for (let i = 0; i < turns; i++) await new Promise((resolve) => turn(resolve));
}

async function startApp(steps?: Step[]) {
  const reducer = combineReducers({ data: slice('data'), session: slice('session') });
  const store = createStore(getPersistedReducer(reducer as never));
  const persistor = createPersistor(store, undefined, steps);
  // Gives the persistor time to read the files, so callers get an app that has finished its start.
  await pass();
  // Picks the two slices, so that anything else in the persisted state doesn't disturb
  // comparisons.
  const state = (): Saved => {
    const { data, session } = store.getState() as RootState & Saved;
    return { data, session };
  };
  return {
    ...persistor,
    state,
    // Dispatches once per slice, so there is a state in between in which `data` is new and
    // `session` still old.
    do: (changes: Partial<Saved>) => {
      for (const [type, payload] of Object.entries(changes)) store.dispatch({ type, payload });
    },
  };
}

type App = Awaited<ReturnType<typeof startApp>>;

/**
 * The first letter makes the id: 'a2' replaces 'a1' under "id of a", and a letter missing from the
 * next call is a removed record.
 */
const tesks = (...texts: string[]) => ({
  tesks: Object.fromEntries(texts.map((text) => [`id of ${text[0]}`, text])),
});
const long = (letter: string) => letter.repeat(600_000); // two of them make a new "root" due

beforeEach(() => {
  jest.useFakeTimers();
  disk.files.clear();
  disk.changesLeft = Infinity;
});

/** Lives through the story again and again, and ends the app one change of the device later each time. */
async function atEachEnd(
  story: (app: App) => Promise<void>,
  check: (app: App) => Promise<void> | void,
  steps?: Step[],
) {
  // The number of changes the device still takes in this round: 0 ends the app at its first write.
  let ends = 0;
  for (let isOver = false; !isOver; ends++) {
    disk.files.clear();
    // Starts before the limit is set, so the story alone uses up the allowed changes.
    const app = await startApp();
    disk.changesLeft = ends;
    // The story is over once it runs through without meeting the end. Any other error, such as a
    // failed expectation inside the story, fails the test here.
    await story(app).then(
      () => (isOver = true),
      (error: Error) => expect(error.message).toBe('The app has ended'),
    );
    // Nothing of the old app may reach the device from here on, even if the story finished with
    // changes to spare. Its timers and promises run out against the closed disk before the limit
    // is lifted; otherwise a late write could mix with those of the next app.
    disk.changesLeft = 0;
    jest.advanceTimersByTime(1000);
    await pass();
    jest.clearAllTimers();
    disk.changesLeft = Infinity;
    await check(await startApp(steps));
  }
  return ends;
}

/** What there is, and how long the app rests then: a new "root" takes more than 3 turns. */
const days: [string[], number][] = [
  [['a1'], 0],
  [['a2', 'b1'], 3],
  [['b1', long('c'), long('d')], 3],
  [['b2', long('d'), 'e'], 30],
  [[long('c'), 'a3'], 0],
  [['a3', 'f', long('c'), long('g')], 3],
  [['a4', long('g')], 30],
  [['a4', 'e'], 0],
];

test('what was saved is back, and nothing that was removed, wherever the app ends', async () => {
  // Each state the app has been in, in order; a restored state has to be one of them.
  const moments = [initial];
  let savedAt = 0;
  const ends = await atEachEnd(
    async (app) => {
      // Keeps just the initial state, as every round lives the story from its beginning.
      [moments.length, savedAt] = [1, 0];
      for (const [texts, rest] of days) {
        for (const current of ['', 'token']) {
          app.do({ data: tesks(...texts) });
          // Noted after each dispatch, since a write may catch the state between the two changes.
          moments.push(app.state());
          app.do({ session: { current: current + texts[0]![0] } });
          moments.push(app.state());
          await app.saved();
          // From here on, finding an earlier moment means a loss. In the first pass two moments
          // follow the initial one, so this becomes 2.
          savedAt = moments.length - 1;
        }
        // With a rest of 0 the next day's changes arrive while a new "root" may still be in the
        // making; 30 turns let it finish.
        await pass(rest);
      }
    },
    async (app) => {
      // The last match counts, as equal states recur: the second pass of a day sets the same
      // `data` again. A state that never was gives -1 and fails below.
      const found = moments.findLastIndex((moment) => isSame(moment, app.state()));
      // Later than `savedAt` is fine: a write can be complete though the app ended before `saved`
      // could tell.
      expect(found).toBeGreaterThanOrEqual(savedAt);
      // The next day begins where this one ended.
      app.do({ data: { tesks: { ...app.state().data.tesks, next: 'day' } } });
      await app.saved();
      // What an interrupted write leaves behind must not get in the way of later saves, so a
      // further start has to find the addition too.
      expect((await startApp()).state()).toEqual(app.state());
    },
  );
  expect(ends).toBeGreaterThan(12); // there were writes of both records
  expect(disk.files.has('/documents/root')).toBe(true);
});

/** The order of records means nothing. */
const isSame = (a: Saved, b: Saved) => textOf(a) === textOf(b);
const textOf = ({ data, session }: Saved) =>
  JSON.stringify([session, Object.entries(data.tesks).sort()]);

test.each([
  ['under way', true],
  ['due', false],
])('after a purge nothing comes back, though a new "root" was %s', async (_, isBegun) => {
  const anna = ['a', long('c'), long('d')];
  // True once the purge has resolved. If the app ends during the purge, anna's state may be there
  // or not, but not in part.
  let isPurged = false;
  await atEachEnd(
    async (app) => {
      isPurged = false;
      for (const current of ['anna', 'anna 2']) {
        app.do({ data: tesks(...anna), session: { current } });
        await app.saved();
        await pass();
      }
      app.do({ data: tesks(...anna, long('e'), long('f')) });
      const isSaved = app.saved();
      // When the test doesn't wait for this save, its failure would otherwise be an unhandled
      // rejection.
      isSaved.catch(() => undefined);
      await (isBegun ? isSaved : pass(1)); // its write has begun
      await app.purge();
      isPurged = true;
      app.persist();
      for (const current of ['ben', 'ben 2']) {
        app.do({ data: tesks('b'), session: { current } });
        await app.saved();
        await pass();
      }
    },
    ({ state }) => {
      const { session, data } = state();
      // Cuts 'anna 2' down to 'anna'; a state without a session gives ''.
      const [whose = ''] = session.current.split(' ');
      expect(['', 'ben', ...(isPurged ? [] : ['anna'])]).toContain(whose);
      const names = Object.keys(data.tesks).map((id) => id.at(-1));
      // Anna's last change adds e and f, so 'acdef' is cut to 'acd' before comparing. With nobody
      // in the session there must be no records at all.
      expect(names.slice(0, 3).join('')).toBe({ anna: 'acd', ben: 'b' }[whose] ?? '');
    },
  );
});

describe('what another version of the app has saved', () => {
  /** The next version holds the texts in a table of another name, with a mark. */
  const steps: Step[] = [
    ...STEPS,
    ({ data, ...others }) => {
      // Turns `{ tesks: { 'id of a': 'a' } }` into `{ ideas: { 'id of a': 'new a' } }`. The mark
      // shows how often the step has run.
      const texts = Object.entries((data as Saved['data']).tesks);
      return {
        ...others,
        data: { ideas: Object.fromEntries(texts.map(([id, t]) => [id, `new ${t}`])) },
      };
    },
  ];
  const ideasIn = (app: App) =>
    (app.state().data as { ideas?: Record<string, string> }).ideas ?? {};

  test.each([
    ['something changes', (app: App) => app.saved()],
    ['it is put aside', (app: App) => app.putAside('anna')],
  ])('is brought up to date once, wherever the app ends while %s', async (_, leave) => {
    // How many texts are surely saved: 2 after the first list, 3 after the second. The later
    // additions don't raise it.
    let count = 0;
    await atEachEnd(
      async (app) => {
        count = 0;
        for (const texts of [
          [long('a'), long('b')],
          ['c', long('b'), long('d')],
        ]) {
          app.do({ data: tesks(...texts) });
          await app.saved();
          count = texts.length;
          await pass();
        }
        // The next version starts on the files of the earlier one within the same round, so the
        // end can also fall into the update itself.
        const next = await startApp(steps);
        await leave(next);
        next.persist();
        await next.bringBack('anna');
        // Two long texts make a new "root" due, so the updated state goes through a full rewrite
        // as well.
        for (const letter of ['e', 'f']) {
          next.do({
            data: { ideas: { ...ideasIn(next), [letter]: `new ${long(letter)}` } } as never,
          });
          await next.saved();
          await pass();
        }
      },
      async (app) => {
        // If the app ended while the state lay aside, it is fetched first, so the checks below
        // hold for both cases.
        if (disk.files.has('/documents/root.anna')) await app.bringBack('anna');
        const ideas = Object.values(ideasIn(app));
        expect(ideas.length).toBeGreaterThanOrEqual(count);
        // A text that missed the step would begin with its bare letter, and one that took it twice
        // with 'new n', which the pattern refuses.
        for (const text of ideas) expect(text.slice(0, 5)).toMatch(/^new [a-f]$/);
        expect(app.state().data.tesks).toEqual({});
      },
      steps,
    );
  });

  test('is brought up to date also where there is nothing in it, wherever a purge ends', async () => {
    await atEachEnd(
      async (app) => {
        // Only the session changes, so the step meets a table without any texts.
        app.do({ session: { current: 'anna' } });
        await app.saved();
        await app.purge();
      },
      (app) => expect(app.isRestored()).toBe(true),
      steps,
    );
  });

  test('is saved as a step has left it, though that has put nothing new in its place', async () => {
    const app = await startApp();
    app.do({ data: tesks('a', long('b'), long('c')) });
    await app.saved();
    await pass();
    expect(disk.files.has('/documents/root')).toBe(true);
    // Changes the table in place and returns the same object, so comparing references can't show
    // that anything is new.
    const mark: Step = (state) => {
      const { tesks: table } = state.data as Saved['data'];
      for (const id in table) table[id] = `new ${table[id]}`;
      return state;
    };
    const next = await startApp([...STEPS, mark]);
    // Touches the session alone. The marked texts must be saved along with it, though no action
    // has changed `data`.
    next.do({ session: { current: 'anna' } });
    await next.saved();
    // Runs the same steps again: 'new a' proves that the marked text was saved together with its
    // version, as a second run would give 'new n'.
    const again = await startApp([...STEPS, mark]);
    const texts = Object.values(again.state().data.tesks).map((text) => text.slice(0, 5));
    expect(texts.sort()).toEqual(['new a', 'new b', 'new c']);
  });

  test('waits untouched for that version when it is the newer one', async () => {
    const newer = await startApp(steps);
    newer.do({ data: { ideas: { a: 'new a' } } as never, session: { current: 'anna' } });
    await newer.saved();
    // A copy, as `disk.files` itself would change along with any write.
    const left = new Map(disk.files);

    const older = await startApp();
    expect([older.isRestored(), older.isOutdated()]).toEqual([false, true]);
    older.persist();
    older.do({ session: { current: 'ben' } });
    // The older version must refuse to save rather than overwrite a record it can't read. The
    // minute that follows gives delayed writes their chance to show up.
    await expect(older.saved()).rejects.toThrow();
    jest.advanceTimersByTime(60_000);
    await pass();
    expect(disk.files).toEqual(left);

    const again = await startApp(steps);
    expect([again.isOutdated(), again.state().session.current]).toEqual([false, 'anna']);
    expect(ideasIn(again)).toEqual({ a: 'new a' });
    await again.putAside('anna');

    const shared = await startApp();
    shared.do({ session: { current: 'ben' } });
    await shared.bringBack('anna');
    // Bringing back a state of the newer version makes the older app outdated and empties it,
    // ben's session included.
    expect([shared.isOutdated(), shared.state()]).toEqual([true, initial]);
    // The refused state still lies aside, so it doesn't block the next start of the older version,
    // and the newer one can fetch it below.
    expect((await startApp()).isRestored()).toBe(true);
    const last = await startApp(steps);
    await last.bringBack('anna');
    expect(ideasIn(last)).toEqual({ a: 'new a' });
  });
});

test("what was put aside for somebody is in one place, theirs or the app's, wherever that ends", async () => {
  const anna = { data: tesks('a', long('c')), session: { current: 'anna' } };
  // Whose state the app was last known to hold; '' before the first save and while anna's lies
  // aside with nobody in the app.
  let whose = '';
  await atEachEnd(
    async (app) => {
      whose = '';
      app.do(anna);
      await app.saved();
      whose = 'anna';
      await app.putAside('anna');
      app.persist();
      app.do({ data: tesks('b'), session: { current: 'ben' } });
      await app.saved();
      whose = 'ben';
      await app.purge();
      app.persist();
      whose = '';
      // Ben's state was purged, not put aside, so there is nothing to bring back for him.
      expect(await app.bringBack('ben')).toBe(false);
      expect(await app.bringBack('anna')).toBe(true);
      expect(app.state()).toEqual(anna);
      whose = 'anna';
      app.do({ data: tesks('a2') });
      await app.saved();
    },
    async (app) => {
      const { current } = app.state().session;
      // The end may fall before or after ben's purge, so both are right, but anna's state must not
      // turn up in the app by itself.
      if (whose === 'ben') expect(['ben', '']).toContain(current);
      if (!whose && !disk.files.has('/documents/root.anna')) return; // nothing was saved yet
      if (current !== 'anna') {
        // Clears whatever the app holds now; anna's state must survive that, as it lies in its own
        // place.
        await app.purge();
        app.persist();
        expect(await app.bringBack('anna')).toBe(true);
      }
      expect(app.state().session.current).toBe('anna');
      expect(Object.keys(app.state().data.tesks)).toContain('id of a');
      // Once her state is in the app, nothing may be left aside, or a later `bringBack` would
      // replace newer work with an old copy.
      expect(await app.bringBack('anna')).toBe(false);
    },
  );
});
