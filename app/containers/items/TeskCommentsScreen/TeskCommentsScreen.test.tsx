import { act, fireEvent, screen } from '@testing-library/react-native';

import { fetchList } from 'app/data/accounts/actions';
import { saveList, type CommentDraft } from 'app/data/comments/actions';
import { commentsOn } from 'app/data/comments/selectors';
import { improvementIdeaKind } from 'app/data/teskKinds';
import { NavigationService } from 'app/services/navigation/navigationService';
import type { NavigationAction, RouteName } from 'app/services/navigation/types';
import { PushNotification } from 'app/services/pushNotification';
import { setActiveImprovementIdea, setActiveQuickAction } from 'app/state/appState/actions';
import type { AppAction } from 'app/state/store';
import { Reporter } from 'app/utils/reporter';

import { range, seedId } from 'app/../backend/seed/ids';
import { alerts, answerAlert } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';

const track = jest.spyOn(Reporter, 'track').mockResolvedValue();
const [anna, bernd, carla] = [1, 2, 3].map((person) => seedId('account', person));

async function open(as = 'anna@example.com', params = {}) {
  const app = await openScreen('ImprovementIdeaComments', params, {
    as,
    async first(app) {
      await app.loadItems();
      await app.run(fetchList({ accountLimit: 100 }));
      await app.run(setActiveImprovementIdea(seedId('idea', 14)));
    },
  });
  app.sent();
  track.mockClear();
  const field = () => screen.getByLabelText(/^Add a comment|^You can’t write/);
  return {
    ...app,
    field,
    type: (text: string) => fireEvent.changeText(field(), text),
    async press(name: string | RegExp) {
      fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
      await app.wait(400);
    },
    posted: () =>
      app.sent().flatMap(({ request, body }) => (request.startsWith('POST') ? [body] : [])),
    /** The text of the field, its mentions included. */
    written: () => textsIn(field().props.children),
  };
}

function textsIn(node: unknown): string {
  if (typeof node === 'string') return node;
  if (Array.isArray(node)) return node.map(textsIn).join('');
  return node ? textsIn((node as { props: { children: unknown } }).props.children) : '';
}

it('a comment shows at once, and the field is free for the next one', async () => {
  const { posted, press, type, wait, world, written } = await open();
  world.faults.push({ late: 2000 });
  type(' Good ');
  await press('Send');
  screen.getByText('Good');
  expect(written()).toBe('');
  expect(posted()).toEqual([{ content: 'Good', accounts: [] }]);
  expect(track).toHaveBeenCalledWith('element.Comment', {
    type: 'ImprovementIdea',
    stageOrStatus: expect.any(String),
    option: 'create',
    isOwner: expect.any(Boolean),
  });
  await wait(2000);
  expect(screen.getAllByText('Good')).toHaveLength(1);
});

it('a refused comment comes back into the field as soon as there is room, mentions included', async () => {
  const { posted, press, type, wait, world, written } = await open();
  await press('Reply');
  expect(written()).toBe('@Anna Albers ');
  world.faults.push({ status: 500 });
  await press('Send');
  expect(alerts()).toEqual([
    'Error: There was an error creating the comment for this tesk, please try again.',
  ]);
  expect(written()).toBe('@Anna Albers');

  world.rule = ({ body }) =>
    (body as CommentDraft | undefined)?.content === 'two' ? { status: 500 } : undefined;
  type('@Anna Albers, one');
  await press('Send');
  type('two');
  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  type('three');
  await wait();
  expect(written()).toBe('three');
  await press('Send');
  expect(written()).toBe('two');
  expect(posted().at(1)).toEqual({ content: `@${anna}, one`, accounts: [anna] });
});

it('a refused comment waits for its writer who has left', async () => {
  const { goBack, press, type, wait, world, written } = await open();
  world.faults.push({ slow: 1000, status: 500 });
  type('Not lost');
  await press('Send');
  goBack();
  await wait(1000);
  act(() => void NavigationService.navigate({ routeName: 'ImprovementIdeaComments' }));
  await wait();
  expect(written()).toBe('Not lost');
});

it('a half-written comment waits, whichever way its thread is left', async () => {
  const { goBack, press, run, type, wait, written } = await open();
  const thread = seedId('idea', 14);
  const comeBack = async () => {
    await run(setActiveImprovementIdea(thread));
    act(() => void NavigationService.navigate({ routeName: 'ImprovementIdeaComments' }));
    await wait();
  };
  type('Half a thought');
  // The first opens above the thread, the second takes it away.
  for (const [type, entity] of [
    ['assigned', { type: 'quickAction', id: seedId('quickAction', 1) }],
    ['commentCreated', { type: 'improvementIdea', id: seedId('idea', 1) }],
  ] as const) {
    act(() => PushNotification.handleNotification({ type, entities: [entity] }));
    await wait();
  }
  expect(written()).toBe('');
  for (const leave of [goBack, goBack]) {
    leave();
    await comeBack();
    expect(written()).toBe('Half a thought');
  }
  await press('Send');
  goBack();
  await comeBack();
  expect(written()).toBe('');
});

it('offline nothing can be written, and what was written stays', async () => {
  const { field, posted, press, setOffline, type, written } = await open();
  type('Almost done');
  await setOffline(true);
  expect(field().props).toMatchObject({ editable: false });
  screen.getByLabelText('You can’t write comments while you are offline.');
  await press('Send');
  expect(alerts()).toEqual([expect.stringContaining('Not available')]);
  expect(written()).toBe('Almost done');
  expect(posted()).toEqual([]);
});

it('offline an unknown thread is said to come with the network, and does', async () => {
  const { setOffline, wait } = await openScreen('ImprovementIdeaComments', undefined, {
    async first(app) {
      await app.loadItems();
      await app.run(setActiveImprovementIdea(seedId('idea', 14)));
      app.world.isOffline = true;
    },
  });
  const notice = 'Comments will show as soon as you are online.';
  screen.getByText('This could not be loaded');
  await setOffline(true);
  screen.getByText(notice);
  expect(alerts()).toEqual([]);
  await setOffline(false);
  await wait(3000);
  expect(screen.queryByText(notice)).toBeNull();
  screen.getByText('We had a corner like this before the move.');
});

it('the same person can be answered twice', async () => {
  const { press, type, written } = await open();
  await press('Reply');
  type('');
  await press('Reply');
  expect(written()).toBe('@Anna Albers ');
});

it('looks for colleagues once per pause, in the teams and at the site of the item', async () => {
  const { posted, press, sent, type, wait } = await open();
  type('Hello @b');
  await wait(300);
  type('Hello @be');
  await wait(499);
  expect(sent()).toEqual([]);
  await wait(1);
  const site = `filters[site]=${seedId('site', 1)}`;
  const searches = sent().flatMap(({ request }) => (/accounts/.test(request) ? request : []));
  expect(searches).toEqual([
    expect.stringContaining('filters[teams]='),
    expect.stringContaining(site),
  ]);
  for (const search of searches) expect(search).toMatch(/terms=be.*limit=6/);
  await press(/^Bernd Becker/);
  expect(screen.queryByText('Can’t find a person? Learn more')).toBeNull();
  await press('Send');
  expect(posted()).toEqual([{ content: `Hello @${bernd}`, accounts: [bernd] }]);
});

it('what no text may hold is named, and keeps the comment', async () => {
  const { posted, press, type } = await open();
  type('3 > 2 < 4');
  screen.getByText("Remove the '>' character to continue");
  await press('Send');
  type('   ');
  await press('Send');
  expect(posted()).toEqual([]);
});

it.each([
  ['anna@example.com', 3],
  ['carla@example.com', 7],
])('%s may delete %i comments of seven', async (email, count) => {
  await open(email);
  expect(screen.getAllByRole('button', { name: 'Options' })).toHaveLength(count);
});

it('a comment is deleted when that was confirmed, and stays until it is gone', async () => {
  const { press, sent, wait, world } = await open();
  const last = 'Still open:\n- chairs\n- a lamp\n- somebody who cleans';
  await press('Options');
  await press('Delete');
  answerAlert('Cancel');
  await press('Delete');
  world.faults.push({ late: 1000 });
  answerAlert('Delete');
  await wait();
  screen.getByText(last);
  expect(sent()).toEqual([{ request: `DELETE {o}/comments/${seedId('comment', 7)}` }]);
  expect(track).toHaveBeenCalledWith(
    'element.Comment',
    expect.objectContaining({ option: 'delete' }),
  );
  await wait(1000);
  expect(screen.queryByText(last)).toBeNull();
});

it('a mention opens the profile', async () => {
  const { shown, state, wait } = await open();
  fireEvent.press(screen.getAllByText('Carla Conti')[0]!);
  await wait();
  expect(shown().routeName).toBe('ProfileScreen');
  expect(state().appState.profileAccountId).toBe(carla);
});

it('an empty thread says so, once that is known', async () => {
  const { wait } = await openScreen('QuickActionComments', undefined, {
    async first(app) {
      await app.loadItems();
      await app.run(setActiveQuickAction(seedId('quickAction', 3)));
      app.world.faults.push({ late: 1000 });
    },
  });
  expect(screen.queryByText('Nothing to see here...')).toBeNull();
  await wait(1000);
  screen.getByText('Nothing to see here...');
});

it.each([true, false])('nobody writes about a deleted item; known here: %s', async (isKnown) => {
  const idea = seedId('idea', 14);
  await openScreen('ImprovementIdeaComments', undefined, {
    async first(app) {
      if (isKnown) await app.loadItems();
      app.world.db.ideas.remove(idea);
      await app.run(setActiveImprovementIdea(idea), 0);
      app.store.dispatch(improvementIdeaKind.fetchSingle(idea)); // as the item's own view below does
    },
  });
  screen.getByText('There is no content to show');
  expect(alerts()).toEqual([expect.stringMatching('^Tesk deleted')]);
});

it('shows the comments on another item when that was opened above', async () => {
  const { run, sent } = await open();
  const other = seedId('idea', 7);
  await run(setActiveImprovementIdea(other), 400);
  expect(sent()).toEqual([{ request: `GET {o}/tesks/${other}/comments/` }]);
});

it.each<[string, AppAction, RouteName]>([
  ['idea', setActiveImprovementIdea(seedId('idea', 7)), 'ImprovementIdeaComments'],
  ['quick action', setActiveQuickAction(seedId('quickAction', 3)), 'QuickActionComments'],
])('has its comments still after those on another %s were opened above', async (_, choose, to) => {
  const { goBack, run, state, wait } = await open();
  const shown = () => commentsOn(state(), seedId('idea', 14));
  const before = shown();
  expect(before.length).toBeGreaterThan(0);
  act(() => void NavigationService.dispatch({ type: 'push', routeName: to } as NavigationAction));
  await run(choose, 400);
  await goBack();
  await wait(400);
  expect(screen.queryByText('Nothing to see here...')).toBeNull();
  expect(shown()).toEqual(before);
});

/** A hundred comments, the newest of them "No. 199". */
async function openLongThread(params = {}) {
  const app = await open('anna@example.com', params);
  const [first] = commentsOn(app.state(), seedId('idea', 14));
  const one = app.state().data.comments[first!.id]!;
  const said = range(100, 199).map((i) => ({ ...one, _id: `c${i}`, content: `No. ${i}` }));
  await app.run(saveList(said), 0);
  return { ...app, shown: () => screen.getAllByText(/^No\. /).length };
}

it('a long thread begins with its end, and goes on as somebody reads up', async () => {
  const { shown, wait } = await openLongThread();
  expect(shown()).toBe(20);
  const size = { layoutMeasurement: { height: 600 }, contentSize: { height: 3000 } };
  const nativeEvent = { contentOffset: { y: 90 }, ...size };
  fireEvent.scroll(screen.getByText('No. 199'), { nativeEvent });
  await wait();
  expect(shown()).toBe(40);
});

it('a comment that somebody comes for is there with all that was said since', async () => {
  const { shown, wait } = await openLongThread({ highlightedCommentId: 'c110' });
  screen.getByText('No. 110');
  expect(shown()).toBeLessThan(40);
  for (let parts = 0; parts < 5; parts++) await wait();
  expect(shown()).toBe(93);
  screen.getByText('No. 199');
});
