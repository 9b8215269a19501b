// What became of a comment that was on its way when the app ended.
import { draftTaken, sendLostComments } from 'app/data/comments/outbox';
import { fetchSingle as fetchIdea } from 'app/data/tesks/actions';
import { setActiveImprovementIdea } from 'app/state/appState/actions';
import { leaveExpiredSession, loginWithEmail } from 'app/state/session/actions';
import type { AppAction } from 'app/state/store';

import { seedId } from '../../backend/seed/ids';
import { alerts } from '../../tests/support/app';
import { newPhone, startProcess } from '../../tests/support/process';
import { createWorld, type Fault, type World } from '../../tests/support/world';
import { createImprovementIdeaComment, fetchImprovementIdeaComments } from './comments';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

const idea = seedId('idea', 14);
const draft = { content: 'Well done', accounts: [] };

let world: World;
/**
 * Replaced at each restart; the helpers read this variable when they are called, so they see the
 * process that runs now.
 */
let store: ReturnType<typeof startProcess>;

const written = () => world.db.comments.all().filter(({ content }) => content === draft.content);

/**
 * Time is simulated, so ms has to cover the answers and repeated attempts that a test waits for;
 * otherwise it checks too early.
 */
async function run(action: AppAction, ms = 1000) {
  store.dispatch(action);
  await world.pass(ms);
}

/**
 * The world, and with it the back end's records, outlives the process. newPhone isn't called
 * again, so what the old process saved is there for the new one. The active idea is set anew for
 * the steps that follow.
 */
async function restart() {
  await world.pass(3000);
  await world.end();
  store = startProcess();
  await world.pass(1000);
  await run(setActiveImprovementIdea(idea));
}

const stages = () => store.getState().outbox.map(({ stage }) => stage);

beforeEach(async () => {
  // These four stay real, so that work waiting on them goes on without the simulated clock being
  // moved.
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

// Each row gives the fault that meets the first sending, what changes before the next, how many
// such comments the back end then holds, and the stages left in the outbox. With 'lostAnswer' the
// comment is stored already, so sending it again must leave 1, not 2.
test.each<[string, Fault, () => void, number, string[]]>([
  ['is there once, if it had arrived', 'lostAnswer', () => {}, 1, []],
  ['goes out, if it had not', 'silence', () => {}, 1, []],
  [
    'goes out as soon as the back end is there',
    'silence',
    () => world.faults.push('silence', { status: 503, body: {} }),
    1,
    [],
  ],
  [
    'comes back to who wrote it, if it is refused by now',
    'silence',
    () => {
      // Undefined lets a request through, so reading still works while each POST is refused.
      world.rule = ({ request }) => (request.startsWith('POST') ? { status: 403 } : undefined);
    },
    0,
    ['returned'],
  ],
  ['goes with its idea', 'silence', () => world.db.ideas.remove(idea), 0, []],
])('it %s', async (_, fault, change, times, left) => {
  world.faults.push(fault);
  await run(createImprovementIdeaComment(draft));
  await restart();
  await restart(); // the first time without a session, say
  // Two starts alone neither lose the comment nor settle it.
  expect(stages()).toEqual(['sent']);
  change();
  await run(sendLostComments(), 200_000);
  expect(written()).toHaveLength(times);
  expect(stages()).toEqual(left);
  expect(alerts()).toEqual([]);
});

const isComment = /^POST.*comments/;

test('what was said twice is there twice', async () => {
  // Unlike a pushed fault, a rule stays until it is replaced, so both comments lose their answers.
  // Equal content must not make them count as one: 2 are expected.
  world.rule = ({ request }) => (isComment.test(request) ? 'lostAnswer' : undefined);
  for (const said of [draft, { ...draft }]) await run(createImprovementIdeaComment(said), 5000);
  await restart();
  world.rule = () => undefined;
  await run(sendLostComments(), 200_000);
  expect([written().length, stages()]).toEqual([2, []]);
});

test.each<Fault>(['lostAnswer', 'silence'])('its idea counts it once: %s', async (fault) => {
  world.faults.push(fault);
  await run(createImprovementIdeaComment(draft));
  await restart();
  // Dispatched without letting time pass, so that fetching the idea overlaps with the sending and
  // could count the comment twice.
  store.dispatch(sendLostComments());
  await run(fetchIdea(idea), 200_000);
  const count = world.db.comments.all().filter(({ commentable }) => commentable === idea).length;
  expect(store.getState().data.tesks[idea]!.commentsTotal).toBe(count);
});

test('it is there once, whoever signs in again while it waits', async () => {
  world.faults.push('silence');
  await run(createImprovementIdeaComment(draft));
  await restart();
  world.rule = ({ request }) => (request.includes('comments') ? { status: 401 } : undefined);
  await run(sendLostComments(), 20_000);
  // The waiting comment has to outlast the end of the session, or nothing would be left to send
  // after the login.
  await run(leaveExpiredSession());
  world.rule = () => undefined;
  await run(loginWithEmail('anna@example.com', world.password));
  await run(sendLostComments(), 200_000);
  expect([written().length, stages()]).toEqual([1, []]);
});

test('one that is still on its way when the session is renewed goes out once', async () => {
  // Only 100 of the 3000 ms pass before the outbox is told to send, so the first request is still
  // open.
  world.faults.push({ late: 3000 });
  await run(createImprovementIdeaComment(draft), 100);
  await run(sendLostComments(), 200_000);
  expect([written().length, stages()]).toEqual([1, []]);
});

test('one that the back end stumbles over holds up no other', async () => {
  const other = { ...draft, content: 'Thank you' };
  for (const said of [draft, other]) {
    world.faults.push('silence');
    await run(createImprovementIdeaComment(said));
  }
  await restart();
  // Object() turns a missing body into an empty object, so requests without one can be tested too.
  world.rule = ({ request, body }) =>
    isComment.test(request) && Object(body).content === draft.content ? { status: 500 } : undefined;
  await run(sendLostComments(), 200_000);
  expect(store.getState().outbox.map(({ draft: { content } }) => content)).toEqual([draft.content]);
});

test('it is not made twice when its writer, who had it back, sends it again', async () => {
  world.faults.push('brokenOff', 'silence', 'silence');
  await run(createImprovementIdeaComment(draft), 70_000);
  await run(draftTaken(draft));
  for (let starts = 0; starts < 2; starts++) {
    await restart();
    await run(sendLostComments());
  }
  await run(fetchImprovementIdeaComments());
  // This resend still leaves 1 comment, so it is taken for the one from before; the next with the
  // same words makes it 2.
  await run(createImprovementIdeaComment({ ...draft }), 20_000);
  expect([written().length, stages()]).toEqual([1, []]);
  // The same words need not mean the same thing.
  await run(createImprovementIdeaComment({ ...draft }), 20_000);
  expect(written()).toHaveLength(2);
});

test('what was written about an idea goes with it', async () => {
  await run(fetchIdea(idea));
  world.faults.push({ status: 403 });
  await run(createImprovementIdeaComment(draft));
  expect(stages()).toEqual(['returned']);
  // Even a returned draft leaves the outbox once fetching the comments shows that the idea is
  // gone.
  world.db.ideas.remove(idea);
  await run(fetchImprovementIdeaComments());
  expect(stages()).toEqual([]);
});
