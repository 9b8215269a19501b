/*
 * Sends several people through one round in seeded random walks, on five kinds of line, and fails
 * if a walk reports a fault.
 */
import { walkTogether } from '../../tests/support/story/together';

jest.mock('app/platform/alert');
jest.mock('app/platform/cipher', () => jest.requireActual('../../tests/support/plainCipher'));

// `WALKS=400 npx jest queue/together` walks a hundred hours on each line, `SYNC_SEED=17` one again with all requests.
const only = process.env.SYNC_SEED;
const count = Number(process.env.WALKS ?? 2);
const first = Number(process.env.WALKS_FROM ?? 1);

beforeEach(() => {
  for (const level of ['debug', 'warn', 'error'] as const) {
    jest.spyOn(console, level).mockImplementation();
  }
  // These three stay real, so that work that waits on them goes on while the test moves the clock.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
});

test.each([
  ['usual', { distance: 150 }],
  ['weak', { distance: 500, people: 3 }],
  ['bad', { distance: 500, troubles: 0.1 }],
  ['grudging', { distance: 150, isGrudging: true }],
  ['broken', { distance: 500, people: 3, breaks: 0.05 }],
])(
  'of those who walk one round together on a %s line nobody loses anything',
  async (_, line) => {
    const seeds = only ? [Number(only)] : Array.from({ length: count }, (_, i) => first + i);
    const faults: string[] = [];
    // All seeds run before the test fails, so that one fault doesn't hide the rest; the lines of a
    // walk are added only for a single seed.
    for (const seed of seeds) {
      const { lines, fault } = await walkTogether({ seed, minutes: 15, ...line });
      if (fault) faults.push(...(only ? lines : []), `SYNC_SEED=${seed}: ${fault}`);
    }
    if (faults.length > 0)
      throw new Error([`${faults.length} of ${seeds.length}`, ...faults].join('\n'));
  },
  7_200_000,
);
