import { dice } from '../../tests/support/story/dice';
import { tellOfSameWords } from '../../tests/support/story/sameWords';
import { STEPS, tellStory, type Plan } from '../../tests/support/story/story';
import { ALL, type Trouble } from '../../tests/support/story/troubles';

jest.mock('app/platform/alert');
jest.mock('app/platform/cipher', () => jest.requireActual('../../tests/support/plainCipher'));
jest.mock('app/state/persistence/constants', () => ({
  ...jest.requireActual('app/state/persistence/constants'),
  RECENT_LIMIT: 20_000, // stories are short, and all of the saved state is to be written again in them
}));
jest.mock('app/platform/secureStore', () => {
  const kept = new Map<string, string>();
  return {
    getSecret: async (name: string) => kept.get(name) ?? null,
    setSecret: async (name: string, value: string) => void kept.set(name, value),
    deleteSecret: async (name: string) => void kept.delete(name),
  };
});

// `SYNC_STORIES=5000 npx jest offlineSync` tells more stories, `SYNC_SEED=17` tells one again with all
// that goes over the line, and `SYNC_TROUBLES=ends,colleague` tells those in which only this goes wrong.
const only = process.env.SYNC_SEED;
const count = Number(process.env.SYNC_STORIES ?? 5);
const chosen = process.env.SYNC_TROUBLES?.split(',') as Trouble[] | undefined;

beforeEach(() => {
  for (const level of ['debug', 'warn', 'error'] as const) {
    jest.spyOn(console, level).mockImplementation();
  }
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
});

/** Leaves out every step that the fault doesn't need. */
async function shorten(plan: Plan, fault: string): Promise<Plan> {
  const without = new Set<number>();
  for (let step = STEPS - 1; step >= 0; step--) {
    without.add(step);
    const told = await tellStory({ ...plan, without });
    if (kindOf(told.fault) !== kindOf(fault)) without.delete(step);
  }
  return { ...plan, without };
}

const kindOf = (fault?: string) => fault?.replace(/[\da-f-]*\d[\da-f-]*/g, '');

async function tell(plan: Plan) {
  const { fault } = await tellStory(plan);
  if (!fault) return;
  const { lines, ...short } = await tellStory(await shorten(plan, fault));
  const again = `SYNC_TROUBLES=${plan.troubles.join()} SYNC_SEED=${plan.seed}`;
  throw new Error([again, ...lines, short.fault].join('\n'));
}

const seeds = (stories: number) =>
  only ? [Number(only)] : Array.from({ length: stories }, (_, i) => i + 1);

const STORIES = chosen ? [chosen] : [[], ...ALL.map((trouble) => [trouble])];

test.each(STORIES.map((troubles) => [troubles.join() || 'no trouble', troubles] as const))(
  'what is entered reaches the back end once, whole and in order: %s',
  async (_, troubles) => {
    for (const seed of seeds(count)) await tell({ seed, troubles });
  },
  3_600_000,
);

(chosen ? test.skip : test)(
  'and so it does when three troubles meet',
  async () => {
    for (const seed of seeds(5 * count)) {
      const { pick } = dice(-seed);
      await tell({ seed, troubles: [pick(ALL), pick(ALL), pick(ALL)] });
    }
  },
  3_600_000,
);

(chosen ? test.skip : test)(
  'things of the same name stay apart, and each is there once',
  async () => {
    for (const seed of seeds(2 * count)) {
      const { lines, fault } = await tellOfSameWords(seed);
      if (fault) throw new Error([`SYNC_SEED=${seed}`, ...lines, fault].join('\n'));
    }
  },
  3_600_000,
);
