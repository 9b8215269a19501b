import { act, fireEvent, screen } from '@testing-library/react-native';

import { create as createQuickAction } from 'app/data/quickActions/actions';
import { improvementIdeaKind, quickActionKind, type TeskKind } from 'app/data/teskKinds';
import { create as createIdea } from 'app/data/tesks/actions';
import { entitySyncStatus, presentId } from 'app/queue/selectors';
import { NavigationService } from 'app/services/navigation/navigationService';
import { seedId } from 'app/../backend/seed/ids';
import { alerts, answerAlert } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';

const GONE = 'There are no Tesks here';
const UNREACHABLE = "Can't load Tesk content";

const press = (name: string) => fireEvent.press(screen.getByText(name));
const isSelected = (name: string) => !!screen.queryByRole('tab', { name, selected: true });

interface Case {
  kind: TeskKind;
  ids: [string, string];
  names: [string, string];
  loading: string;
  tab: string;
  create: typeof createIdea;
}

describe.each<[string, Case]>([
  [
    'an improvement idea',
    {
      kind: improvementIdeaKind,
      ids: [seedId('idea', 1), seedId('idea', 2)],
      names: ['Label the tool cabinets', 'Screw trolley at the line'],
      loading: 'Loading Improvement Idea...',
      tab: 'Check',
      create: createIdea,
    },
  ],
  [
    'a quick action',
    {
      kind: quickActionKind,
      ids: [seedId('quickAction', 1), seedId('quickAction', 2)],
      names: ['Loose handrail at the stairs', 'Oil on the floor'],
      loading: 'Loading Quick Action...',
      tab: 'After',
      create: createQuickAction,
    },
  ],
])('the view of %s', (_, { kind, ids, names, loading, tab, create }) => {
  const open = (id = ids[0], first: Parameters<typeof openScreen>[2] = {}) =>
    openScreen(kind.view, undefined, {
      ...first,
      async first(app) {
        await first.first?.(app);
        await app.run(kind.setActive(id));
      },
    });

  it.each([
    ['leaves it', () => NavigationService.navigate({ routeName: 'Help' })],
    ['presses the cross', () => fireEvent.press(screen.getByTestId('loading-overlay__close'))],
  ])('is not translated any more for who %s meanwhile', async (_name, stop) => {
    const { world, wait, run, state } = await open();
    const isTranslating = () =>
      screen.queryByText(/^Translating/, { includeHiddenElements: true }) !== null;
    world.distance = 500;
    await run(kind.translate(ids[0]));
    expect(isTranslating()).toBe(true);
    act(() => void stop());
    await wait(500); // it fades away
    expect(isTranslating()).toBe(false);
    await wait(5000);
    expect(kind.byId(state(), ids[0])).toMatchObject({ name: names[0] });
  });

  it('fetches what is not on the device yet, and says so meanwhile', async () => {
    const { wait } = await open(ids[0], {
      first: async ({ world }) => void (world.distance = 500),
    });
    expect(screen.getByText(loading)).toBeOnTheScreen();
    await wait(3000);
    expect(screen.getByText(names[0])).toBeOnTheScreen();
  });

  it('opened offline, fetches it once there is a connection', async () => {
    const { setOffline } = await open(ids[0], {
      first: async (app) => {
        app.world.isOffline = true;
        await app.world.pass(30_000);
      },
    });
    expect(screen.getByText(UNREACHABLE)).toBeOnTheScreen();
    await setOffline(false);
    expect(screen.getByText(names[0])).toBeOnTheScreen();
  });

  it.each([
    [404, GONE],
    [500, UNREACHABLE],
  ])('answered with %i, says %s', async (status, text) => {
    await open(ids[0], {
      first: async ({ world }) => {
        world.rule = ({ request }) => (request.endsWith(ids[0]) ? { status, body: {} } : undefined);
      },
    });
    expect(screen.getByText(text)).toBeOnTheScreen();
  });

  it('starts anew with another item', async () => {
    const { run, sent } = await open();
    press(tab);
    expect(isSelected(tab)).toBe(true);
    sent();
    await run(kind.setActive(ids[1]), 500);
    expect(screen.getByText(names[1])).toBeOnTheScreen();
    expect(isSelected(tab)).toBe(false);
    expect(sent()[0]?.request).toBe(`GET {o}/${kind.path}/${ids[1]}`);
  });

  it('shows its own item again after another one was open above it', async () => {
    const { goBack, shown, state, store, wait } = await open(ids[0], {
      first: (app) => app.loadItems(),
    });
    press(tab);
    act(() => NavigationService.navigate({ routeName: kind.commentsView }));
    await wait(500);
    // As from the profile of somebody whom a comment mentions.
    act(() => {
      store.dispatch(kind.setActive(ids[1]));
      NavigationService.dispatch({ type: 'push', routeName: kind.view });
    });
    await wait(500);
    expect(screen.getByText(names[1])).toBeOnTheScreen();
    await goBack();
    expect(shown().routeName).toBe(kind.commentsView);
    expect(kind.activeId(state())).toBe(ids[0]);
    await goBack();
    expect(screen.getByText(names[0])).toBeOnTheScreen();
    expect(isSelected(tab)).toBe(true);
  });

  it('stays as it is when an item made here gets its id from the back end', async () => {
    const { run, state, setOffline, wait } = await open(ids[0]);
    await setOffline(true);
    await run(create({ name: 'Made here', challenge: null }), 500);
    const local = kind.activeId(state());
    press(tab);
    await setOffline(false);
    await wait(10_000);
    expect(kind.activeId(state())).not.toBe(local);
    expect(kind.activeId(state())).toBe(presentId(state(), local));
    expect(screen.getByText('Made here')).toBeOnTheScreen();
    expect(isSelected(tab)).toBe(true);
  });

  it('closes while a change is sent only if that takes long', async () => {
    const { run, state, wait, world } = await open();
    await run(create({ name: 'Made here', challenge: null }), 500);
    const id = kind.activeId(state());
    world.distance = 4000;
    while (entitySyncStatus(state(), id) !== 'syncing') await wait(100);
    screen.getByText('Add team');
    await wait(2000);
    expect(screen.queryByText('Add team')).toBeNull();
    while (entitySyncStatus(state(), id) === 'syncing') await wait(100);
    screen.getByText('Add team');
  });

  it.each([
    ['deletes it after a question', undefined, []],
    ['keeps it when that fails', { status: 500 }, [expect.stringMatching('deleting your')]],
  ])('%s', async (_name, answer, told) => {
    const { shown, state, wait, world } = await open();
    world.rule = ({ request }) => (request.startsWith('DELETE') ? answer : undefined);
    fireEvent.press(screen.getByTestId('item-header__menu'));
    await wait(1000);
    press('Delete');
    answerAlert('Delete');
    alerts();
    await wait(1000);
    expect(alerts()).toEqual(told);
    expect(kind.byId(state(), ids[0]) === undefined).toBe(!answer);
    if (answer) return;
    expect(kind.activeId(state())).toBe('');
    expect(shown().routeName).toBe('Main');
  });
});

it('a similar idea is only to be read, another one that opens in its place is not', async () => {
  const { run } = await openScreen(
    'TeskView',
    { isSimilarTesk: true },
    {
      async first(app) {
        await app.loadItems();
        await app.run(improvementIdeaKind.setActive(seedId('idea', 1)));
      },
    },
  );
  expect(screen.queryByText('Add team')).toBeNull();
  await run(improvementIdeaKind.setActive(seedId('idea', 2)), 500);
  screen.getByText('Add team');
});
