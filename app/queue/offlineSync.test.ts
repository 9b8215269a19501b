import { tellStory, type Story } from '../../tests/support/story';
import type { Fault } from '../../tests/support/world';

jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));
jest.mock('app/platform/cipher', () => ({
  makeKey: async () => 'key',
  sealText: async (text: string | Uint8Array) =>
    typeof text === 'string' ? new TextEncoder().encode(text) : text,
  openText: async (bytes: Uint8Array) => new TextDecoder().decode(bytes),
}));

// `SYNC_STORIES=5000 npx jest offlineSync` tells more stories, `SYNC_SEED=17` tells one again.
const only = process.env.SYNC_SEED;
const count = Number(process.env.SYNC_STORIES ?? 150);

/** Requests that are refused or never arrive: the back end has not acted. */
const REFUSALS: Fault[] = [{ status: 400 }, { status: 500 }, { status: 503 }, 'silence'];
/** Answers that take their time: the world has changed when they arrive. */
const DELAYS: Fault[] = [{ late: 3_000 }, { late: 12_000 }, { late: 28_000 }];

beforeEach(() => {
  jest.spyOn(console, 'debug').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
});

async function play(seed: number, faults: Fault[]): Promise<Story> {
  const story = await tellStory(seed, faults);
  for (let steps = 15; steps > 0; steps--) await story.step();
  await story.finish();
  expect({ seed, statuses: story.statuses() }).toEqual({ seed, statuses: ['synced'] });
  return story;
}

/** What the back end holds of the story, as the person entered it. */
function held({ world: { db } }: Story, seed: number) {
  const photos = (ids: string[] | null) =>
    (ids ?? []).map((id) => db.media.get(id).originalFileName);
  const findingsOf = (id: string) =>
    db.findings
      .all()
      .filter((finding) => finding.routine === id)
      .map((finding) => ({ text: finding.situation, photos: photos(finding.media) }))
      .sort(byText);
  const answerOf = (id: string | null) => {
    const answers = id ? db.checklistResponses.get(id).items : [];
    return answers.find(({ type }) => type === 'text')?.response ?? null;
  };
  const items = [...db.ideas.all(), ...db.quickActions.all()].map((item) => ({
    name: item.name,
    ...(item.type === 'quickAction'
      ? { text: item.beforePhase.situation, photos: photos(item.beforePhase.media) }
      : { text: item.cycle.relateProblem, photos: photos(item.cycle.relatePhotos) }),
    findings: [],
    isCompleted: false,
    challenge: item.challenge,
    answer: null,
  }));
  const routines = db.routines.all().map((routine) => ({
    name: routine.name,
    text: routine.notes,
    photos: photos(routine.media),
    findings: findingsOf(routine.id),
    isCompleted: routine.status === 'completed',
    challenge: null,
    answer: answerOf(routine.checklistResponse),
  }));
  return [...items, ...routines].filter(({ name }) => name.includes(` ${seed}-`)).sort(byName);
}

const byName = (a: { name: string }, b: { name: string }) => a.name.localeCompare(b.name);
const byText = (a: { text: string }, b: { text: string }) => a.text.localeCompare(b.text);

const entered = (story: Story) =>
  story.entered
    .map(({ kind, id, findings, ...item }) => ({ ...item, findings: [...findings].sort(byText) }))
    .sort(byName);

test('what is entered on a bad line reaches the back end once, whole and in order', async () => {
  for (let seed = 1; seed <= count; seed++) {
    const told = only ? Number(only) : seed;
    const story = await play(told, [...REFUSALS, ...DELAYS]);
    expect({ seed: told, held: held(story, told) }).toEqual({ seed: told, held: entered(story) });
    if (only) return;
  }
}, 600_000);

test('nothing is lost when answers are lost after the server has acted', async () => {
  for (let seed = 1; seed <= count; seed++) {
    const told = only ? Number(only) : seed;
    const story = await play(told, [...REFUSALS, ...DELAYS, 'lostAnswer']);
    expect({ seed: told, held: held(story, told) }).toEqual({
      seed: told,
      held: expect.arrayContaining(
        entered(story).map(({ findings, ...item }) =>
          expect.objectContaining({ ...item, findings: expect.arrayContaining(findings) }),
        ),
      ),
    });
    if (only) return;
  }
}, 600_000);
