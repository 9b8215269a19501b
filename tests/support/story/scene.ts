// Where a story plays: the world, the phone with the app on it, and the person who holds it.
import { showAlert } from 'app/platform/alert';
import { fetchList as fetchDefinitions } from 'app/data/routineDefinitions/actions';
import type { QueueJob } from 'app/queue/types';
import { loginWithEmail } from 'app/state/session/actions';
import type { AppAction, RootState, Thunk } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { disk } from '../memoryFiles';
import { newPhone, startProcess } from '../process';
import { createWorld } from '../world';
import { BrokenPromise } from './BrokenPromise';
import type { Errand } from './desk';
import { idsOf, type Entered } from './entered';
import type { Screen } from './person';
import { typed } from './words';

/** People who share the phone. */
export const OWNERS = ['anna', 'carla'] as const;
export type Owner = (typeof OWNERS)[number];

export type Scene = ReturnType<typeof createScene>;

export function createScene(seed: number) {
  const world = createWorld();
  world.distance = 50;
  newPhone();
  Object.assign(disk, { writeTime: 20, isFull: false });
  const alerts = jest.mocked(showAlert).mock.calls;
  alerts.length = 0;
  let store = startProcess();
  let written = 0;

  const scene = {
    world,
    owner: 'anna' as Owner,
    onlyWalks: seed % 2 === 0,
    entered: [] as Entered[],
    errands: [] as Errand[],
    screen: null as Screen | null,
    /** When something was last done that must not get lost. */
    changedAt: 0,

    state: (): RootState => store.getState(),
    jobs: (): QueueJob[] => Object.values(store.getState().queue.jobs),
    mine: () => scene.entered.filter(({ owner }) => owner === scene.owner),

    /** The phone may forget them, once all is sent. */
    learnIds(): void {
      const { idMapping } = scene.state().queue;
      for (const item of scene.entered) item.serverId ??= idMapping[item.id] ?? null;
    },

    /** The id under which the app shows the item: after a wipe it has it from the back end. */
    idOf(item: Entered): Id {
      const { jobs, idMapping } = scene.state().queue;
      return (
        idMapping[item.id] ?? (jobs[item.id] ? item.id : (idsOf(world.db, item)[0] ?? item.id))
      );
    },

    /** Tells a text or a file from all others. */
    mark: () => `${seed}-${++written}`,
    words: () => typed(scene.mark()),

    /** What the person does in the app. */
    dispatch(action: AppAction): void {
      scene.changedAt = Date.now();
      store.dispatch(action);
    },

    run<Result>(thunk: Thunk<Result>): Result {
      scene.changes();
      return store.dispatch(thunk);
    },

    changes(): void {
      scene.changedAt = Date.now();
    },

    async untilRestored(): Promise<void> {
      while (!store.persistor.isRestored()) await world.pass(10);
    },

    /** The system ends the app, whatever it is doing, and the person opens it again. */
    async restart(changeDisk = async () => {}): Promise<void> {
      await world.end();
      scene.screen = null;
      for (const errand of scene.errands) errand.isOpen = false;
      alerts.length = 0;
      await changeDisk();
      store = startProcess();
      await scene.untilRestored();
    },

    /** The person reads what the app tells, and signs in when it asks for that. */
    async attend(): Promise<void> {
      scene.learnIds();
      for (const [title, message, buttons] of alerts.splice(0)) {
        if (title === 'Tesk deleted' && !scene.entered.some(({ isDeleted }) => isDeleted)) {
          throw new BrokenPromise(`"${message}", but nobody did`);
        }
        if (title === 'Saved data could not be read') throw new BrokenPromise(title);
        buttons?.at(-1)?.onPress?.();
      }
      if (scene.state().session.current || world.isOffline) return;
      scene.screen = null;
      store.dispatch(loginWithEmail(`${scene.owner}@example.com`, world.password));
      await world.pass(1_000);
      if (Object.keys(scene.state().data.routineDefinitions).length > 0) return;
      store.dispatch(fetchDefinitions());
      await world.pass(1_000);
    },

    /** The session ends, and somebody else takes the phone. */
    async handOver(owner: Owner): Promise<void> {
      if (owner === scene.owner) return;
      scene.owner = owner;
      world.db.sessions.clear();
      const token = scene.state().session.current;
      for (let tries = 0; ['', token].includes(scene.state().session.current); tries++) {
        if (tries > 300) throw new BrokenPromise('Nobody is told of the end of the session');
        store.dispatch(fetchDefinitions());
        await world.pass(1_000);
        await scene.attend();
      }
      // Nobody hears the answers to these any more: what they were about goes out again.
      world.underWay.clear();
    },

    told: (title: string) => alerts.some((alert) => alert[0] === title),
    isUploaded: (photo: string) =>
      world.db.media.all().some(({ originalFileName }) => originalFileName === photo),
  };
  return scene;
}
