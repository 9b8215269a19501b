/**
 * Keeps the state on the device. What always holds:
 *
 * - What somebody did more than a second ago is saved, or they were told that it can't be saved.
 * - One store at a time writes, and never over a record that it couldn't read.
 * - Wherever the app ends, the next start finds the state of one moment: nothing gone comes back.
 * - What a newer version of the app has saved waits untouched until that version is back.
 *
 * "root" holds the whole state; it is large, and so written seldom and in the background. "recent" holds what
 * "root" lacks; it is written soon after each change, and at once when the app leaves the front. Once writing
 * "recent" has cost as much as a new "root", a new "root" is written.
 */
import type { Store } from 'redux';

import { lifecycleState, onLifecycleChange } from 'app/platform/lifecycle';
import { becomeOnlyTab } from 'app/platform/onlyTab';
import { onPageExit } from 'app/platform/pageExit';
import { storeDrafts } from 'app/state/drafts/draftAt';
import type { AppAction, Persistor, RootState } from 'app/state/store';
import { createTurns } from 'app/utils/createTurns';
import { Reporter } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

import { tellLoss, tellNoRoom } from './alerts';
import { PERSIST, PURGE, RECENT, RECENT_LIMIT, RECORD, REHYDRATE, UNSAVED } from './constants';
import { STEPS } from './forms';
import { persistStorage } from './persistStorage';
import { asciiJson, jsonPieces, parsePieces } from './json';
import { notePurge, watchForPurge } from './purges';
import { createRecent, parseRecent } from './recent';
import { reconcilePersistedState } from './reconcile';

const DELAY = 200; // milliseconds from the first change that the device lacks
const RETRY = 10_000;

let current: Persistor | undefined;

/** Nothing before `createPersistor` ran. */
export const getPersistor = () => current;

/**
 * Starts to bring the saved state back; once it is there, every change is saved. When the device is
 * full, `makeRoom` deletes what can be fetched again. `steps` bring a state that was saved in an older form
 * into that of today.
 */
export function createPersistor(
  store: Store<RootState, AppAction>,
  makeRoom: () => Promise<void> = async () => undefined,
  steps = STEPS,
): Persistor {
  const inTurn = createTurns();
  const inRootTurn = createTurns();
  const presentForm = steps.length;
  const recent = createRecent(presentForm);
  const initial = store.getState();
  let saved = initial; // what the device has
  let isRestored = false;
  let isOutdated = false;
  let isInOldForm = false; // what the device has
  let isFull = false;
  let isInFront = lifecycleState() === 'active';
  let timer: ReturnType<typeof setTimeout> | undefined;
  let rootSize = 0;
  let rewritten = 0; // characters of "recent" since "root" was written, which a new one would have saved
  let isRootUnderWay = false;
  let isRootNew = false; // "recent" still holds what is in "root" now

  /** Lays the state that the app goes on with over the saved one. */
  async function load(getStarting: () => RootState): Promise<void> {
    let hasLoss = false;
    const onLoss = () => (hasLoss = true);
    const newest = await persistStorage.getItem(
      RECENT,
      (pieces) => parseRecent(pieces, presentForm),
      onLoss,
    );
    if (newest && newest.form > presentForm) return waitForUpdate();
    // The app ended while it wiped the old state.
    if (newest?.isAlone) await leaveRoot(newest.rootOwner);
    const parseRoot = (pieces: string[], isSealed: boolean) => {
      rootSize = pieces.reduce((sum, { length }) => sum + length, 0);
      const record = parsePieces(pieces);
      if (isSealed) return record;
      rewritten = Infinity; // its tokens lie there for everybody to read
      return { ...record, form: 0 };
    };
    const root = await persistStorage.getItem(RECORD, parseRoot, onLoss);
    const { form: formOfRoot = presentForm, ...whole } = root ?? {};
    const form = newest?.form ?? Number(formOfRoot); // "recent" holds all that "root" has in an older one
    if (form > presentForm) return waitForUpdate();

    let found = recent.open(whole, newest);
    try {
      const isAny = Object.keys(found).length > 0; // else the app ended while it wiped the old state
      if (isAny && form < presentForm) {
        found = steps.slice(form).reduce((state, step) => step(state), copyOf(found));
      }
    } catch (error) {
      Reporter.error(error);
      return waitForUpdate();
    }
    const starting = getStarting();
    const state = reconcilePersistedState(found, starting);
    isInOldForm = form !== presentForm;
    if (!isChanged(initial, starting)) saved = state;
    isRestored = true;
    store.dispatch({ type: REHYDRATE, payload: state });
    if (hasLoss) tellLoss();
  }

  /** As nothing of the saved state is there, nothing of it is overwritten or sent. */
  function waitForUpdate(): void {
    [isRestored, isOutdated] = [false, true];
    store.dispatch({ type: PURGE });
  }

  async function leaveRoot(owner?: Id): Promise<void> {
    const isKept = owner && (await persistStorage.hasItem(RECORD));
    await (isKept
      ? persistStorage.moveItem(RECORD, asideFor(owner))
      : persistStorage.removeItem(RECORD));
  }

  function saveSoon(): void {
    if (isInFront) timer ??= setTimeout(save, DELAY);
    else void save(); // phones stop the timers of an app that nobody sees
  }

  const save = () => inTurn(writeRecent).catch(() => undefined); // the person was told

  async function writeRecent(): Promise<void> {
    if (current === persistor) storeDrafts();
    clearTimeout(timer);
    timer = undefined;
    const state = store.getState();
    if (current !== persistor || !state._persist) return;
    if (!isRootNew && !isInOldForm && !isChanged(saved, state)) return;
    isRootNew = false;
    const isPurged = watchForPurge();
    await withRoom(() => persistStorage.setItem(RECENT, recent.textOf(state)));
    if (isPurged()) return;
    saved = state;
    isInOldForm = false;
    rewritten += recent.size();
    const isRootDue = rewritten > Math.max(rootSize, RECENT_LIMIT);
    if (isRootDue && !isRootUnderWay) renewRoot().catch(() => undefined); // a later save tries again
  }

  async function withRoom(write: () => Promise<void>): Promise<void> {
    try {
      await write().catch(async () => {
        if (!isFull) await makeRoom();
        await write();
      });
      isFull = false;
    } catch (error) {
      if (!isFull) tellNoRoom();
      isFull = true;
      timer ??= setTimeout(save, RETRY);
      throw error;
    }
  }

  /** Follows directly on a write of "recent", which must never be older than "root". */
  function renewRoot(): Promise<void> {
    const state = saved;
    const isPurged = watchForPurge();
    const forgetSaved = recent.beginRoot();
    let size = 0;
    function* pieces() {
      yield asciiJson({ form: presentForm });
      for (const piece of jsonPieces(savedPart(state))) {
        if (current !== persistor || isPurged()) throw new Error('This state is gone');
        size += piece.length;
        yield piece;
      }
    }
    isRootUnderWay = true;
    return inRootTurn(async () => {
      await persistStorage.setItem(RECORD, pieces());
      if (isPurged()) return;
      forgetSaved();
      rootSize = size;
      isRootNew = true;
      saveSoon();
    }).finally(() => {
      isRootUnderWay = false;
      rewritten = 0;
    });
  }

  /** From the first write on nothing of the old state counts, wherever the app ends. */
  function wipe(keepFor?: Id): Promise<void> {
    notePurge();
    store.dispatch({ type: PURGE });
    saved = store.getState();
    [rootSize, rewritten] = [0, 0];
    return inTurn(async () => {
      const isNoted = persistStorage.setItem(RECENT, recent.empty(keepFor));
      await isNoted.catch(() => undefined); // a full device must not keep anybody signed in
      await leaveRoot(keepFor);
      await persistStorage.removeItem(RECENT);
    });
  }

  const persistor: Persistor = {
    persist() {
      if (isRestored) store.dispatch({ type: PERSIST }); // before that, a save would lose the old record
    },
    purge: () => wipe(),
    async keepOnly(part) {
      notePurge();
      store.dispatch({ type: PURGE, payload: part });
      persistor.persist();
      await persistor.saved();
    },
    async putAside(account) {
      let wiped: Promise<void> | undefined;
      await inTurn(async () => {
        do {
          await writeRecent();
          await withRoom(renewRoot);
        } while (isChanged(saved, store.getState()));
        wiped = wipe(account);
      });
      await wiped;
    },
    bringBack: (account) =>
      inTurn(async () => {
        if (!(await persistStorage.hasItem(asideFor(account)))) return false;
        await persistStorage.removeItem(RECENT);
        await persistStorage.moveItem(asideFor(account), RECORD);
        await load(() => ({ ...store.getState(), ...savedPart(initial) }));
        // Until the newer version is back, other people can use this one.
        if (isOutdated) await persistStorage.moveItem(RECORD, asideFor(account));
        return true;
      }),
    async saved() {
      await inTurn(writeRecent);
      if (!store.getState()._persist) throw new Error('Saving is off');
    },
    isRestored: () => isRestored,
    isOutdated: () => isOutdated,
  };
  current = persistor;

  void inTurn(async () => {
    await becomeOnlyTab();
    await load(store.getState);
  });
  store.subscribe(() => {
    const state = store.getState();
    if (state._persist && isChanged(saved, state)) saveSoon();
  });
  onPageExit(() => void save());
  onLifecycleChange((state) => {
    isInFront = state === 'active';
    if (!isInFront) void save();
  });
  return persistor;
}

/** The name of the record in which somebody's state waits, with their unsent work, while others use the app. */
const asideFor = (account: Id) => `${RECORD}.${encodeURIComponent(account).replaceAll('%', '_')}`;

const isSaved = (slice: string) => slice !== '_persist' && !UNSAVED.includes(slice);

/** What steps change in place would not be saved again. */
const copyOf = (state: object) => JSON.parse(JSON.stringify(state)) as Record<string, unknown>;

const savedPart = (state: RootState): Partial<RootState> =>
  Object.fromEntries(Object.entries(state).filter(([slice]) => isSaved(slice)));

function isChanged(before: Partial<RootState>, state: Partial<RootState>): boolean {
  const names = Object.keys(state) as (keyof RootState)[];
  return names.some((slice) => isSaved(slice) && before[slice] !== state[slice]);
}
