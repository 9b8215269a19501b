import { fireEvent, screen } from '@testing-library/react-native';

import { improvementIdeaKind, quickActionKind } from 'app/data/teskKinds';
import { fetchOrganizationTree } from 'app/state/appState/actions';
import { Reporter } from 'app/utils/reporter';
import { inDays, seedId, seedIds } from 'app/../backend/seed/ids';
import { alerts } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';

jest.mock('app/platform/files', () => jest.requireActual('../../../../tests/support/memoryFiles'));

const kinds = {
  idea: { kind: improvementIdeaKind, route: 'ImprovementIdeaSettings', table: 'ideas' },
  quickAction: { kind: quickActionKind, route: 'QuickActionSettings', table: 'quickActions' },
} as const;

interface Options {
  number?: number;
  readOnly?: boolean;
  change?: object; // of the item, before it is opened
  isTranslated?: boolean;
}

/** The second of either kind is Anna's, in Hamburg, with two tags, a priority and a due date. */
async function open(
  kindName: keyof typeof kinds,
  { number = 2, readOnly = false, change, isTranslated }: Options = {},
) {
  const { kind, route, table } = kinds[kindName];
  const id = seedId(kindName, number);
  const opened = await openScreen(
    route,
    { readOnly },
    {
      async first(app) {
        Object.assign(app.world.db[table].get(id), change);
        await app.run(fetchOrganizationTree());
        await app.run(kind.fetchSingle(id));
        app.store.dispatch(kind.setActive(id));
        if (isTranslated) app.store.dispatch(kind.updateLocal(id, { isTranslated }));
      },
    },
  );
  /** What the back end has once the queue has told it. */
  async function stored() {
    await opened.wait(60_000);
    const { ideas, quickActions } = opened.world.db;
    if (kindName === 'idea') return ideas.get(id);
    const { location, ...item } = quickActions.get(id);
    return { ...item, ...location, siteAttributes: location.tags };
  }
  return { ...opened, id, stored };
}

const press = (...texts: string[]) =>
  texts.forEach((text) => fireEvent.press(screen.getAllByText(text).at(-1)!));

describe.each(['idea', 'quickAction'] as const)('of an item: %s', (kind) => {
  it('renames it, and reports that', async () => {
    const track = jest.spyOn(Reporter, 'track').mockResolvedValue();
    const { id, shown, stored } = await open(kind);
    press('Tesk name');
    track.mockClear();
    fireEvent.changeText(screen.getByLabelText('Tesk name'), 'Dry floor');
    press('Save');
    expect(shown().routeName).toBe(kinds[kind].route);
    screen.getByText('Dry floor');
    const event = { change: 'name', isFirstInput: false, teskId: id };
    expect(track.mock.calls).toEqual([['tesk.Update', expect.objectContaining(event)]]);
    expect(await stored()).toMatchObject({ name: 'Dry floor' });
  });

  it('changes its tags and keeps its place; another site has none of them', async () => {
    const { stored } = await open(kind);
    press('Tags', 'Area', 'Paint shop north', 'Apply', 'Save');
    screen.getByText('Paint shop north');
    expect(await stored()).toMatchObject({
      site: seedId('site', 1),
      siteAttributes: seedIds('siteAttribute', 1, 2, 3),
    });
    press('Location', 'Site', 'Leipzig', 'Save');
    screen.getByText('Leipzig');
    expect(screen.queryByText('Paint shop north')).toBeNull();
    expect(await stored()).toMatchObject({ site: seedId('site', 2), siteAttributes: [] });
  });

  it('takes away its due date and priority, and links it to a challenge', async () => {
    const { stored, wait } = await open(kind);
    fireEvent.press(screen.getByLabelText('Clear due date'));
    press('Priority', 'No Priority', 'Save');
    expect(await stored()).toMatchObject({ dueDate: null, priority: null });
    press('Challenge');
    await wait();
    press('Zero accidents', 'Save');
    screen.getByText('Ends in 20 days');
    expect(await stored()).toMatchObject({ challenge: seedId('challenge', 2) });
  });

  it('asks for a connection before it offers challenges', async () => {
    const { setOffline, shown } = await open(kind);
    await setOffline(true);
    press('Challenge');
    expect(alerts()).toEqual([expect.stringContaining('Not available')]);
    expect(shown().routeName).toBe(kinds[kind].route);
  });

  it('opens nothing while it can only be read', async () => {
    const { shown } = await open(kind, {
      readOnly: true,
      change: { challenge: seedId('challenge', 2) },
    });
    press('Tesk name', 'Location', 'Tags', 'Challenge', 'Zero accidents', 'Priority');
    expect(shown().routeName).toBe(kinds[kind].route);
    expect(screen.queryByLabelText('Clear due date')).toBeNull();
  });

  it('says so when the item is removed meanwhile', async () => {
    const { id, run } = await open(kind);
    await run(kinds[kind].kind.deleteLocal(id));
    screen.getByText('There is no content to show');
  });
});

it.each([
  ['in 3 days', 'Starts in 3 days', 3, 33],
  ['that has just begun', 'Ends in 7 days', 0, 7],
  ['a week before its end', 'Ends in 7 days', -10, 7],
  ['two months after its end', 'Closed 2 months ago', -90, -61],
])('says when a challenge starts, ends or ended: %s', async (_, text, start, end) => {
  await openScreen(
    'QuickActionSettings',
    {},
    {
      async first(app) {
        const challenge = app.world.db.challenges.get(seedId('challenge', 2));
        Object.assign(challenge, { startAt: inDays(start), endAt: inDays(end + 0.01) });
        const id = seedId('quickAction', 4);
        await app.run(quickActionKind.fetchSingle(id));
        app.store.dispatch(quickActionKind.setActive(id));
      },
    },
  );
  screen.getByText(text);
});

it.each([
  ['asks for a challenge that only the back end knows', false, 1],
  ['leaves a translation as it is', true, 0],
])('a quick action without a challenge: %s', async (_, isTranslated, requests) => {
  const { id, sent } = await open('quickAction', { isTranslated });
  const asked = sent().filter(({ request }) => request === `GET {o}/quick-actions/${id}`);
  expect(asked).toHaveLength(requests);
});

it('says who validated an idea, and when', async () => {
  await open('idea', { number: 8 });
  screen.getByText(/^Completed on: /);
  screen.getByText(/^Validated by: /);
});
