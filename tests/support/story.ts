// A person at work with a phone and a bad line: random captures, edits, photos and retries, told by
// a seed, and what the back end has to hold at the end.
import type { RoutineChecklist } from 'app/data/checklists/types';
import { save as saveSession } from 'app/data/sessions/actions';
import type { Given } from 'app/data/framework';
import { create as createFinding } from 'app/data/findings/actions';
import type { Finding } from 'app/data/findings/types';
import * as quickActions from 'app/data/quickActions/actions';
import { quickActionById } from 'app/data/quickActions/selectors';
import { saveList as saveDefinitions } from 'app/data/routineDefinitions/actions';
import * as routines from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import * as ideas from 'app/data/tesks/actions';
import { improvementIdeaById } from 'app/data/tesks/selectors';
import { documentsFolder, removeFile, writeText } from 'app/platform/files';
import { reenqueueJob } from 'app/queue/actions';
import { entityRemoteId, entitySyncStatus, hasPendingJobs } from 'app/queue/selectors';
import type { SyncStatus } from 'app/queue/types';
import {
  fetchTeskStream,
  setActiveImprovementIdea,
  setActiveQuickAction,
  setActiveRoutine,
} from 'app/state/appState/actions';
import { setCurrent } from 'app/state/session/actions';
import type { AppAction } from 'app/state/store';
import { configureStore } from 'app/store';
import { AppConfig } from 'app/utils/config';
import type { Id } from 'app/utils/types';

import { createWorld, type Fault, type World } from './world';

type Kind = 'quickAction' | 'improvementIdea' | 'routine';

/** What the person entered, in their own words. */
interface Entered {
  kind: Kind;
  id: Id; // as the device first knew it
  name: string;
  text: string;
  photos: string[]; // file names, in their order
  findings: { text: string; photos: string[] }[];
  isCompleted: boolean;
  challenge: Id | null;
  answer: string | null; // to the one question of a routine's checklist that takes a text
}

export interface Story {
  world: World;
  entered: Entered[];
  /** One thing that happens, whatever the dice say. */
  step(): Promise<void>;
  /** How everything that was entered stands, as found by either of its ids. */
  statuses(): SyncStatus[];
  /** The line is good again and the person presses Retry until nothing waits. */
  finish(): Promise<void>;
}

export function dice(seed: number) {
  let state = seed;
  const roll = () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  const below = (n: number) => Math.floor(roll() * n);
  const pick = <T>(list: readonly T[]): T => list[below(list.length)]!;
  return { below, pick, happens: (chance: number) => roll() < chance };
}

const DEFINITION = '5eed14000000000000000001';
const CHALLENGES = ['5eed12000000000000000002', '5eed12000000000000000003', null];

/** The routine's answers with this one, as the checklist's screen hands them over. */
function answered(
  { checklist, checklistResponse }: Given<Routine>,
  answer: string,
): Given<RoutineChecklist> {
  const { id = `local-${answer}`, items } = (checklistResponse ?? {}) as Given<RoutineChecklist>;
  const questions = items ?? (checklist as RoutineChecklist).items;
  return {
    id,
    items: questions.map((item) => (item.type === 'text' ? { ...item, response: answer } : item)),
  };
}

export async function tellStory(seed: number, faults: readonly Fault[]): Promise<Story> {
  const { below, pick, happens } = dice(seed);
  const world = createWorld();
  const entered: Entered[] = [];
  await removeFile(`${documentsFolder}root`); // a new phone
  let { store } = configureStore();
  let written = 0;
  await world.pass(1000);
  await signIn();

  const dispatch = (action: AppAction) => store.dispatch(action);
  const state = () => store.getState();
  const now = (id: Id): Id => entityRemoteId(state(), id) ?? id;

  async function signIn() {
    const ask = async <Body>(path: string, init: RequestInit): Promise<Body> =>
      (await fetch(`${AppConfig.apiURL}${path}`, init)).json();
    const session = await ask<Parameters<typeof saveSession>[0]>('/login', {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ email: 'anna@example.com', password: world.password }),
    });
    store.dispatch(saveSession(session));
    store.dispatch(setCurrent(session._id));
    const organization = session.account.organization as { _id: Id };
    const path = `/organizations/${organization._id}/routine-definitions`;
    const headers = { Authorization: session._id };
    const { results } = await ask<{ results: [] }>(path, { headers });
    store.dispatch(saveDefinitions(results));
  }

  async function takePhotos(atMost: number): Promise<string[]> {
    const names = Array.from({ length: below(atMost + 1) }, () => `photo-${seed}-${++written}.jpg`);
    for (const name of names) await writeText(documentsFolder + name, name);
    return names;
  }

  const paths = (names: string[]) => names.map((name) => documentsFolder + name);
  const words = () => `text ${seed}-${++written}`;

  async function create(): Promise<void> {
    const kind = pick(['quickAction', 'improvementIdea', 'routine'] as const);
    const name = `${kind} ${seed}-${++written}`;
    const item: Entered = {
      kind,
      id: '',
      name,
      text: '',
      photos: kind === 'routine' ? [] : await takePhotos(2),
      findings: [],
      isCompleted: false,
      challenge: kind === 'routine' ? null : pick(CHALLENGES),
      answer: null,
    };
    if (kind === 'routine') {
      dispatch(routines.create({ name, routineDefinition: DEFINITION, selectedTeam: null }));
      item.id = state().appState.activeRoutineId;
    } else {
      const actions = kind === 'quickAction' ? quickActions : ideas;
      const { photos, challenge } = item;
      dispatch(actions.create({ name, images: paths(photos), challenge }));
      const { activeQuickActionId, activeImprovementIdeaId } = state().appState;
      item.id = kind === 'quickAction' ? activeQuickActionId : activeImprovementIdeaId;
    }
    entered.push(item);
  }

  async function edit(): Promise<void> {
    const item = pick(entered);
    const added = await takePhotos(1);
    const id = now(item.id);
    if (item.kind === 'routine') return editRoutine(item, id, added);
    if (item.kind === 'quickAction') {
      dispatch(setActiveQuickAction(id));
      const shown = quickActionById(state(), id)!.beforePhase.media;
      if (happens(0.7)) {
        item.text = words();
        dispatch(quickActions.updateSingle({ beforePhase: { situation: item.text } }));
      }
      if (added.length > 0) {
        const media = [...shown, ...paths(added)];
        dispatch(quickActions.updateSingle({ beforePhase: { media } }));
      }
      if (happens(0.2)) {
        item.challenge = pick(CHALLENGES);
        dispatch(quickActions.updateSingle({ challenge: item.challenge }));
      }
    } else {
      dispatch(setActiveImprovementIdea(id));
      const shown = improvementIdeaById(state(), id)!.cycle.relatePhotos;
      if (happens(0.7)) {
        item.text = words();
        dispatch(ideas.update(id, { cycle: { relateProblem: item.text } }));
      }
      if (added.length > 0) {
        dispatch(ideas.update(id, { cycle: { relatePhotos: [...shown, ...paths(added)] } }));
      }
      if (happens(0.2)) {
        item.challenge = pick(CHALLENGES);
        dispatch(ideas.update(id, { challenge: item.challenge }));
      }
    }
    item.photos.push(...added);
  }

  function editRoutine(item: Entered, id: Id, added: string[]): void {
    dispatch(setActiveRoutine(id));
    const routine = routineById(state(), id) as Given<Routine>;
    if (happens(0.5)) {
      const text = words();
      item.findings.push({ text, photos: added });
      const { organization, businessUnit, country, site } = routine;
      dispatch(
        createFinding({
          id: `local-${text}`,
          situation: text,
          dueDate: null,
          assignees: [],
          media: paths(added),
          routine: id,
          organization,
          businessUnit,
          country,
          site,
          siteAttributes: [],
          teskType: 'QuickAction',
        } as Given<Finding>),
      );
      return;
    }
    item.text = words();
    item.isCompleted ||= happens(0.2);
    item.photos.push(...added);
    if (happens(0.4)) item.answer = words();
    dispatch(
      routines.update({
        ...routine,
        notes: item.text,
        media: [...(routine.media ?? []), ...paths(added)],
        ...(item.isCompleted && { status: 'completed' }),
        ...(item.answer && { checklistResponse: answered(routine, item.answer) }),
      }),
    );
  }

  /** What the screens do when they open: they ask for fresh copies. */
  function look(): void {
    const item = pick(entered);
    const id = now(item.id);
    const tesksLocalFilters = { type: 'all', sites: 'all' } as const;
    dispatch(
      pick([
        fetchTeskStream({ resetCache: happens(0.5), tesksLocalFilters }),
        routines.fetchList(),
        { quickAction: quickActions, improvementIdea: ideas, routine: routines }[
          item.kind
        ].fetchSingle(id),
      ]),
    );
  }

  /** The system ends the app once all is saved, and the person opens it again. */
  async function restart(): Promise<void> {
    const wasOffline = world.isOffline;
    world.isOffline = true;
    do await world.pass(5_000);
    while (state().queue.currentJobId);
    await world.pass(3_000); // what came last is saved too
    await world.hangUp();
    store = configureStore().store;
    await world.pass(1000);
    world.isOffline = wasOffline;
  }

  const retry = () => {
    for (const job of Object.values(state().queue.jobs)) {
      if (job.error) dispatch(reenqueueJob(job.id));
    }
  };

  return {
    world,
    entered,
    async step() {
      const roll = below(12);
      if (roll < 3 || entered.length === 0) await create();
      else if (roll < 7) await edit();
      else if (roll > 9) look();
      else if (roll === 7) world.isOffline = !world.isOffline;
      else if (roll === 8) retry();
      else if (happens(0.3)) await restart();
      if (happens(0.25)) world.faults.push(pick(faults));
      await world.pass(below(8) * 1000);
    },
    statuses: () => {
      const ids = entered.flatMap(({ id }) => [id, now(id)]);
      return [...new Set(ids.map((id) => entitySyncStatus(state(), id)))];
    },
    async finish() {
      world.isOffline = false;
      world.faults.length = 0;
      for (let tries = 0; tries < 100 && hasPendingJobs(state()); tries++) {
        if (!state().queue.currentJobId) retry();
        await world.pass(5_000);
      }
      await world.pass(5_000); // until the last job is closed
      await world.hangUp();
    },
  };
}
