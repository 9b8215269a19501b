/*
 * Renames an item on its settings screen and follows the change from the editor to the back end's
 * table. The same test runs for ideas and quick actions; `kinds` holds what differs between them.
 * `open` stores the organization tree and the item before the screen shows, and `stored` reads the
 * item back after the queue has had time to send.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { improvementIdeaKind, quickActionKind } from 'app/data/teskKinds';
import { fetchOrganizationTree } from 'app/state/appState/actions';
import { Reporter } from 'app/utils/reporter';
import { seedId } from '../../../backend/seed/ids';
import { openScreen } from '../../../tests/support/openScreen';

jest.mock('app/platform/files', () => jest.requireActual('../../../tests/support/memoryFiles'));

const kinds = {
  idea: {
    kind: improvementIdeaKind,
    route: 'ImprovementIdeaSettings',
    table: 'ideas',
    place: (item: Item) => ({ site: item.site, tags: item.siteAttributes }),
  },
  quickAction: {
    kind: quickActionKind,
    route: 'QuickActionSettings',
    table: 'quickActions',
    // A quick action keeps its site and tags under `location`; both kinds are brought to the same
    // two names here, so that expectations can be shared.
    place: (item: Item) => ({ site: item.location!.site, tags: item.location!.tags }),
  },
} as const;

type Item = Record<'site' | 'siteAttributes' | 'tags', unknown> & { location?: Item };
type Kind = keyof typeof kinds;

const NUMBER = 2; // of either kind: Anna's, in Hamburg, with two tags, a priority and a due date

async function open(
  kindName: Kind,
  { number = NUMBER, as = 'anna@example.com', readOnly = false } = {},
) {
  const { kind, route, table, place } = kinds[kindName];
  const id = seedId(kindName, number);
  const opened = await openScreen(
    route,
    { readOnly },
    {
      as,
      // The order counts: the item has to be in the store before it is made the active one.
      async first(app) {
        await app.run(fetchOrganizationTree());
        await app.run(kind.fetchSingle(id));
        app.store.dispatch(kind.setActive(id));
      },
    },
  );
  const { db } = opened.world;
  return {
    ...opened,
    id,
    /** What the back end knows once the queue has told it. */
    async stored() {
      await opened.wait(60_000);
      const item = db[table].get(id) as unknown as Item;
      return { ...item, ...place(item) };
    },
  };
}

/**
 * Presses the texts one after another. Where one is there several times, the last match is taken.
 */
const press = (...texts: string[]) =>
  texts.forEach((text) => fireEvent.press(screen.getAllByText(text).at(-1)!));

describe.each(['idea', 'quickAction'] as const)('of an item: %s', (kind) => {
  it('renames it, and reports that', async () => {
    const track = jest.spyOn(Reporter, 'track').mockResolvedValue();
    const { id, shown, stored } = await open(kind);
    press('Tesk name');
    // Forgets what was tracked while the screen and the editor opened, so that exactly one event
    // is left to expect.
    track.mockClear();
    fireEvent.changeText(screen.getByLabelText('Tesk name'), 'Dry floor');
    press('Save');
    expect(shown().routeName).toBe(kinds[kind].route);
    screen.getByText('Dry floor');
    expect(track.mock.calls).toEqual([
      ['tesk.Update', expect.objectContaining({ change: 'name', isFirstInput: false, teskId: id })],
    ]);
    expect(await stored()).toMatchObject({ name: 'Dry floor' });
  });
});
