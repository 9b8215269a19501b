// Whatever fields of the answers are null, absent, empty or there twice: every screen opens, asks for no
// end of things, and tells nobody of a failure.
import { screen } from '@testing-library/react-native';

import type { RouteName } from 'app/services/navigation/types';
import { loginWithEmail } from 'app/state/session/actions';
import { isRecord } from 'app/utils/isRecord';

import { seedId } from '../backend/seed/ids';
import { alerts, logged } from './support/app';
import { openScreen } from './support/openScreen';
import { dice } from './support/story/dice';

jest.mock('app/platform/alert');
jest.mock('app/platform/browser');
jest.mock('app/components/Image/Image', () => ({ Image: () => null })); // the back end draws them slowly

// `STRANGE_ANSWERS=50 npx jest strangeAnswers` tries more of them, `STRANGE_SEED=17` one again.
const count = Number(process.env.STRANGE_ANSWERS ?? 1);
const only = process.env.STRANGE_SEED;
const seeds = only ? [Number(only)] : Array.from({ length: count }, (_, i) => i + 1);

const MAIL = 'gina@example.com';

/** Nobody could do without them: what a record is, and where somebody belongs. */
const ALWAYS_THERE = ['_id', 'id', 'results', 'account', 'organization'];

/** Changes some of the fields, each in all answers alike, and notes how. */
function estrange(value: unknown, seed: number, changed: Map<string, string>): unknown {
  if (Array.isArray(value)) return value.map((one) => estrange(one, seed, changed));
  if (!isRecord(value)) return value;
  const fields = Object.entries(value).map(([name, field]) => {
    const inner = estrange(field, seed, changed);
    const { happens, pick } = dice(
      [...name].reduce((sum, c) => Math.imul(sum, 31) + c.charCodeAt(0), seed * 7919),
    );
    if (ALWAYS_THERE.includes(name) || !happens(0.2)) return [name, inner];
    const ways: [string, unknown][] = [
      ['null', null],
      ['absent', undefined],
    ];
    if (typeof inner === 'string') ways.push(['empty', '']);
    if (isRecord(inner)) ways.push(['{}', {}], ['id', inner._id ?? inner.id ?? null]);
    if (Array.isArray(inner)) {
      ways.push(['[]', []], ['with a gap', [null, ...inner]], ['twice', [...inner, ...inner]]);
    }
    const [way, strange] = pick(ways);
    changed.set(name, way);
    return [name, strange];
  });
  return { unheardOf: [null], ...Object.fromEntries(fields) };
}

const choices = {
  'app/data/routines/FETCH_SINGLE': seedId('routine', 1),
  'app/state/SET_ACTIVE_ROUTINE': seedId('routine', 1),
  'app/state/SET_ACTIVE_QUICK_ACTION': seedId('quickAction', 4),
  'app/state/SET_ACTIVE_IMPROVEMENT_IDEA': seedId('idea', 14),
  'app/state/SET_ACTIVE_FINDING': seedId('finding', 1),
  'app/state/SET_CHALLENGE_ID': seedId('challenge', 2),
};

const definition = seedId('routineDefinition', 1);
const SCREENS: Partial<Record<RouteName, object>> = {
  Home: {},
  Explorer: {},
  Notifications: {},
  Routines: {},
  RoutineDefinitionDetail: { id: definition },
  RoutineDetail: {},
  RoutineEdit: { routineDefinitionId: definition },
  QuickActionView: {},
  QuickActionComments: {},
  QuickActionSettings: {},
  QuickActionEditSituationTypes: {},
  QuickActionValidation: {},
  AddQuickActionTeam: {},
  TeskView: {},
  ImprovementIdeaSettings: {},
  ImprovementIdeaShare: {},
  Validations: {},
  TeamList: {},
  TeamDetails: { team: { id: seedId('team', 1) } },
  FindingDetail: {},
  EditFinding: {},
  FindingAddress: {},
  FindingsToAddress: {},
  ChallengeView: {},
  UpdateChallenge: {},
  CreateQuickAction: {},
  ProfileScreen: {},
  EditProfileScreen: {},
};

test.each(Object.keys(SCREENS) as RouteName[])('%s', async (name) => {
  for (const seed of seeds) {
    const changed = new Map<string, string>();
    const faults: unknown[] = [];
    try {
      const { world, wait } = await openScreen(name, SCREENS[name] as never, {
        as: MAIL,
        async first({ run, world: { password } }) {
          const ask = global.fetch;
          global.fetch = async (...request) => {
            const answer = await ask(...request);
            if (!answer.headers.get('content-type')?.includes('json')) return answer;
            const body = estrange(await answer.json(), seed, changed);
            return new Response(JSON.stringify(body), answer);
          };
          await run(loginWithEmail(MAIL, password));
          for (const [type, id] of Object.entries(choices)) await run({ type, payload: { id } });
        },
      });
      await wait(5_000);
      world.sent.length = 0;
      await wait(60_000);
      if (world.sent.length > 20) faults.push(`asks ${world.sent.length} times a minute`);
      screen.unmount();
    } catch (error) {
      faults.push((error as Error).stack);
    }
    const crashes = [...logged(), ...logged('error')].filter((line) => /TypeError/.test(line));
    faults.push(...alerts(), ...crashes);
    if (faults.length > 0) {
      throw new Error([`STRANGE_SEED=${seed}`, ...faults, JSON.stringify([...changed])].join('\n'));
    }
  }
});
