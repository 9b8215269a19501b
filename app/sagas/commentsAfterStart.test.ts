// What became of a comment that was on its way when the app ended.
import { draftTaken } from 'app/data/comments/outbox';
import { setActiveImprovementIdea } from 'app/state/appState/actions';
import { loginWithEmail } from 'app/state/session/actions';
import type { AppAction } from 'app/state/store';

import { seedId } from '../../backend/seed/ids';
import { newPhone, startProcess } from '../../tests/support/process';
import { createWorld, type Fault, type World } from '../../tests/support/world';
import { createImprovementIdeaComment, fetchImprovementIdeaComments } from './comments';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

const idea = seedId('idea', 14);
const draft = { content: 'Well done', accounts: [] };

let world: World;
let store: ReturnType<typeof startProcess>;

const written = () => world.db.comments.all().filter(({ content }) => content === draft.content);

async function run(action: AppAction, ms = 1000) {
  store.dispatch(action);
  await world.pass(ms);
}

async function restart() {
  await world.pass(3000);
  await world.end();
  store = startProcess();
  await world.pass(1000);
  await run(setActiveImprovementIdea(idea));
}

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask', 'performance'] });
  jest.spyOn(console, 'warn').mockImplementation();
  world = createWorld();
  newPhone();
  store = startProcess();
  await world.pass(1000);
  await run(loginWithEmail('anna@example.com', world.password));
  await run(setActiveImprovementIdea(idea));
  await run(fetchImprovementIdeaComments());
});

test.each<[string, Fault, boolean]>([
  ['shows in its thread, if it has arrived', 'lostAnswer', true],
  ['comes back to who wrote it, if it has not', 'silence', false],
])('it %s', async (_, fault, hasArrived) => {
  world.faults.push(fault);
  await run(createImprovementIdeaComment(draft));
  await restart();
  const stages = () => store.getState().outbox.map(({ stage }) => stage);
  expect(stages()).toEqual(['sent']);
  await run(fetchImprovementIdeaComments());
  expect(stages()).toEqual(hasArrived ? [] : ['returned']);
  expect(written()).toHaveLength(hasArrived ? 1 : 0);
});

test('it is not made twice when its writer, who had it back, sends it again', async () => {
  world.faults.push('brokenOff', 'silence', 'silence');
  await run(createImprovementIdeaComment(draft), 70_000);
  await run(draftTaken(draft));
  await restart();
  expect(store.getState().outbox).toEqual([]);
  await run(fetchImprovementIdeaComments());
  await run(createImprovementIdeaComment({ ...draft }), 20_000);
  expect(written()).toHaveLength(1);
  // The same words need not mean the same thing.
  await run(createImprovementIdeaComment({ ...draft }), 20_000);
  expect(written()).toHaveLength(2);
});
